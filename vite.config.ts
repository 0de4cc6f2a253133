import react from "@vitejs/plugin-react";
import { defineConfig, type Plugin } from "vite";
import * as builtIn from "./catalogue/built-in.ts";

const catalogue = {
  name: "catalogue",
  load(id: string) {
    if (!id.endsWith("/catalogue/built-in.ts")) return null;
    const constants = Object.entries(builtIn).map(([name, value]) => `${name} = ${JSON.stringify(value)}`);
    return `export const ${constants.join(", ")};`;
  },
};

/** With `npm start dev` the page gets edits from a local server. The built page connects to nothing. */
const edits: Plugin = {
  name: "edits",
  apply: "serve",
  transformIndexHtml: page =>
    page.replace("default-src", "connect-src 'self' ws://127.0.0.1:5173; default-src"),
};

export default defineConfig({
  plugins: [react(), catalogue, edits],
  // The page is opened from a folder, not from a server's root.
  base: "./",
  server: { host: "127.0.0.1", port: 5173, strictPort: true },
});
