import { StrictMode } from "react";
import { createRoot } from "react-dom/client";
import "./tokens.css";
import "./app/controls.css";
import { LoginGate } from "./app/LoginGate.tsx";
import { followWindow } from "./app/scale.ts";

followWindow(document.documentElement);
const root = document.getElementById("root");
if (root) {
  createRoot(root).render(
    <StrictMode>
      <LoginGate />
    </StrictMode>,
  );
}
