/**
 * Arrow keys move the focus to the nearest control in their direction, across the whole page, as on a
 * console. Where no control lies that way the key scrolls as always.
 */
export function moveWithArrowKeys(page: Document): () => void {
  const onKey = (event: KeyboardEvent) => {
    const direction = directions.get(event.key);
    if (
      !direction ||
      event.defaultPrevented ||
      event.ctrlKey ||
      event.altKey ||
      event.metaKey ||
      event.shiftKey
    )
      return;
    const from = page.activeElement;
    if (needsArrows(from, direction)) return;
    const next = nearest(from, direction, page);
    if (!next || (from && scrollsBefore(from, next, direction))) return;
    event.preventDefault();
    next.focus({ preventScroll: true });
    next.scrollIntoView({ block: "nearest", inline: "nearest" });
  };
  page.addEventListener("keydown", onKey);
  return () => page.removeEventListener("keydown", onKey);
}

interface Direction {
  axis: "x" | "y";
  sign: 1 | -1;
}

const directions = new Map<string, Direction>([
  ["ArrowUp", { axis: "y", sign: -1 }],
  ["ArrowDown", { axis: "y", sign: 1 }],
  ["ArrowLeft", { axis: "x", sign: -1 }],
  ["ArrowRight", { axis: "x", sign: 1 }],
]);

/** A box as the moves see it; `across` are its borders at right angles to the move. */
interface Box {
  start: number;
  end: number;
  across: [number, number];
}

/**
 * The box to move to: it begins beyond the one that the move starts from, and of those the nearest is taken,
 * where a step aside counts more than the way ahead.
 */
export function nearestBox<T extends { box: Box }>(from: Box, candidates: readonly T[]): T | undefined {
  let best: { candidate: T; distance: number } | undefined;
  for (const candidate of candidates) {
    const { box } = candidate;
    const ahead = box.start - from.end;
    // Neighbours may touch or overlap by the width of a border.
    if (ahead < -2 || box.end <= from.end) continue;
    const aside = Math.max(0, box.across[0] - from.across[1], from.across[0] - box.across[1]);
    const offCentre = Math.abs(middle(box.across) - middle(from.across));
    const distance = Math.max(0, ahead) + aside * 3 + offCentre * 0.05;
    if (!best || distance < best.distance) best = { candidate, distance };
  }
  return best?.candidate;
}

function nearest(from: Element | null, direction: Direction, page: Document): HTMLElement | undefined {
  const controls = [
    ...page.querySelectorAll<HTMLElement>("button, a[href], input, select, textarea, summary"),
  ]
    .filter(control => control !== from && isReachable(control))
    .map(control => ({ control, box: boxOf(control, direction) }));
  if (!from || from === page.body) return controls[0]?.control;
  for (let left = controls; ; ) {
    const next = nearestBox(boxOf(from, direction), left);
    if (!next || !isScrolledAway(next.control, from)) return next?.control;
    left = left.filter(other => other !== next);
  }
}

/** Whether what surrounds the focus still has something to show before the move leads out of it. */
function scrollsBefore(from: Element, next: Element, { axis, sign }: Direction): boolean {
  if (axis === "x") return false;
  for (let box = from.parentElement; box && !box.contains(next); box = box.parentElement) {
    const left = sign === 1 ? box.scrollHeight - box.clientHeight - box.scrollTop : box.scrollTop;
    if (left > 1 && getComputedStyle(box).overflowY !== "hidden") return true;
  }
  return false;
}

/** Whether a control has been scrolled out of a list that the move does not start in. */
function isScrolledAway(control: HTMLElement, from: Element): boolean {
  const { top, bottom, left, right } = control.getBoundingClientRect();
  for (let list = control.parentElement; list && !list.contains(from); list = list.parentElement) {
    if (getComputedStyle(list).overflowY === "visible") continue;
    const seen = list.getBoundingClientRect();
    if (bottom <= seen.top || top >= seen.bottom || right <= seen.left || left >= seen.right) return true;
  }
  return false;
}

function isReachable(control: HTMLElement): boolean {
  return (
    !control.matches(":disabled") &&
    control.checkVisibility({ visibilityProperty: true }) &&
    !control.closest("[inert]")
  );
}

/** Seen along the direction, so that every move goes from smaller to larger numbers. */
function boxOf(element: Element, { axis, sign }: Direction): Box {
  const { left, right, top, bottom } = element.getBoundingClientRect();
  const [low, high] = axis === "x" ? [left, right] : [top, bottom];
  return {
    start: sign === 1 ? low : -high,
    end: sign === 1 ? high : -low,
    across: axis === "x" ? [top, bottom] : [left, right],
  };
}

/** Text fields move their caret, and sliders, lists and radio buttons their value. */
function needsArrows(element: Element | null, { axis }: Direction): boolean {
  if (element instanceof HTMLSelectElement || element instanceof HTMLTextAreaElement) return true;
  if (!(element instanceof HTMLInputElement)) return false;
  if (element.type === "checkbox" || element.type === "button") return false;
  return axis === "x" || element.type === "radio" || element.type === "range" || element.type === "number";
}

function middle([low, high]: [number, number]): number {
  return (low + high) / 2;
}
