/**
 * Objects that live as long as the process and that other features look up by name when they need them:
 * the platform runtimes and the scanners. Whoever asks before, or without, their feature gets undefined.
 */
export function publish(name: `__nebrix${string}`, value: unknown): void {
  globals[name] = value;
}

export function published(name: `__nebrix${string}`): unknown {
  return globals[name];
}

/**
 * State shared by all scripts of a process. Each is built as a file of its own, with its own copy of the
 * modules that it uses, so a module's variable would exist once per script.
 */
export function processState<State extends object>(name: string, initial: State): State {
  const key = `__nebrixState:${name}`;
  globals[key] ??= initial;
  return globals[key] as State;
}

const globals = globalThis as Record<string, unknown>;
