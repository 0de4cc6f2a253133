import react from "@vitejs/plugin-react";
import { defineConfig } from "vite";

export default defineConfig({
  plugins: [react()],
  // The page is opened from a folder, not from a server's root.
  base: "./",
  server: { host: "127.0.0.1", port: 5173, strictPort: true },
});
