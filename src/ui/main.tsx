import { createRoot } from "react-dom/client";
import "./tokens.css";
import "./app/controls.css";
import { App } from "./app/App.tsx";
import { followWindow } from "./app/scale.ts";

followWindow(document.documentElement);
const root = document.getElementById("root");
if (root) createRoot(root).render(<App />);
