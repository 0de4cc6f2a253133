import { useState } from "react";
import { AccessScreen } from "../account/AccessScreen.tsx";
import { App } from "./App.tsx";

/** Nothing of the window's frame is shown to someone without an account session. */
export function LoginGate() {
  const [entered, setEntered] = useState(false);
  return entered ? (
    <App onLoggedOut={() => setEntered(false)} />
  ) : (
    <AccessScreen onEnter={() => setEntered(true)} />
  );
}
