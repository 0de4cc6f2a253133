/**
 * Whether a pattern fits a whole text: "*" stands for any signs, none included, and "?" for exactly one. The
 * letter case counts. Written as a loop, since an expression made of several "*" can take for ever.
 */
export function fitsPattern(text: string, pattern: string): boolean {
  let at = 0;
  let place = 0;
  // Where to go on when the rest does not fit: behind the last "*", which then takes one sign more.
  let star = -1;
  let taken = 0;
  while (at < text.length) {
    if (pattern[place] === "*") {
      star = place++;
      taken = at;
    } else if (place < pattern.length && (pattern[place] === "?" || pattern[place] === text[at])) {
      place++;
      at++;
    } else if (star >= 0) {
      place = star + 1;
      at = ++taken;
    } else return false;
  }
  while (pattern[place] === "*") place++;
  return place === pattern.length;
}

export function isPattern(text: string): boolean {
  return /[*?]/.test(text);
}

/** Finds the texts that a pattern fits. Most patterns begin with a title, so few texts need a closer look. */
export function patternSearch(texts: readonly string[]): (pattern: string) => readonly string[] {
  const byStart = new Map<string, string[]>();
  for (const text of texts) {
    const start = text.slice(0, START);
    const known = byStart.get(start);
    if (known) known.push(text);
    else byStart.set(start, [text]);
  }
  return pattern => {
    const start = pattern.slice(0, START);
    const possible = isPattern(start) ? texts : (byStart.get(start) ?? []);
    return possible.filter(text => fitsPattern(text, pattern));
  };
}

const START = 3;
