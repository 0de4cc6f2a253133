import react from "@vitejs/plugin-react";
import { defineConfig } from "vite";
import * as builtIn from "./catalogue/built-in.ts";

const catalogue = {
  name: "catalogue",
  load(id: string) {
    if (!id.endsWith("/catalogue/built-in.ts")) return null;
    const constants = Object.entries(builtIn).map(([name, value]) => `${name} = ${JSON.stringify(value)}`);
    return `export const ${constants.join(", ")};`;
  },
};

export default defineConfig({
  plugins: [react(), catalogue],
  // The page is opened from a folder, not from a server's root.
  base: "./",
  server: { host: "127.0.0.1", port: 5173, strictPort: true },
});
