/**
 * Arrow keys move the focus to the nearest control in their direction, across the whole page, as on a
 * console. Where no control lies that way the key scrolls as always.
 */
export function moveWithArrowKeys(page: Document): () => void {
  const onKey = (event: KeyboardEvent) => {
    const direction = directions.get(event.key);
    const withOthers = event.ctrlKey || event.altKey || event.metaKey || event.shiftKey;
    if (!direction || withOthers || event.defaultPrevented) return;
    const next = nextControl(page, direction);
    if (!next) return;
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

/** The window's own small buttons would only stand in the way; Tab reaches them. */
const CONTROLS = ":is(button, a[href], input, select, textarea, summary):not([data-arrows='none'])";

/** A box as a move sees it: from its start to its end along the way, and its borders across. */
export interface Box {
  start: number;
  end: number;
  across: readonly [number, number];
}

export interface Candidate {
  box: Box;
  /** The part of the page that the control is in, when the move does not start there. */
  part?: Box;
}

/**
 * The nearest box that begins beyond the one where the move starts. A step aside counts more than the way
 * ahead; into another part of the page it is the part that should lie straight ahead, not the control.
 */
export function nearestBox<T extends Candidate>(from: Box, candidates: readonly T[]): T | undefined {
  let best: T | undefined;
  let shortest = Number.POSITIVE_INFINITY;
  for (const candidate of candidates) {
    const { box, part } = candidate;
    // Neighbours may touch or overlap by the width of a border.
    if (box.start < from.end - 2 || box.end <= from.end) continue;
    const aside = part ? stepAside(from, part) * 3 + stepAside(from, box) * 0.3 : stepAside(from, box) * 3;
    const distance = Math.max(0, box.start - from.end) + aside + Math.abs(middle(box) - middle(from)) * 0.05;
    if (distance < shortest) [best, shortest] = [candidate, distance];
  }
  return best;
}

function stepAside(from: Box, to: Box): number {
  return Math.max(0, to.across[0] - from.across[1], from.across[0] - to.across[1]);
}

function middle({ across: [low, high] }: Box): number {
  return (low + high) / 2;
}

function nextControl(page: Document, direction: Direction): HTMLElement | undefined {
  const from = page.activeElement;
  if (!from || from === page.body)
    return page.querySelector<HTMLElement>("[aria-current='page']") ?? undefined;
  if (needsArrows(from, direction)) return undefined;
  const start = boxOf(from, direction);
  let candidates = [...page.querySelectorAll<HTMLElement>(CONTROLS)]
    .filter(control => control !== from && isReachable(control))
    .map(control => {
      const part = partOf(control, from);
      return { control, box: boxOf(control, direction), part: part && boxOf(part, direction) };
    })
    // Up and down never lead into the column beside.
    .filter(({ part }) => direction.axis === "x" || !part || stepAside(start, part) === 0);
  for (;;) {
    const next = nearestBox(start, candidates);
    if (!next || scrollsBefore(from, next.control, direction)) return undefined;
    if (!isScrolledAway(next.control, from)) return entryOf(next.control, from);
    candidates = candidates.filter(other => other !== next);
  }
}

/** A list that Tab enters at one place is entered there by the arrows too. */
function entryOf(control: HTMLElement, from: Element): HTMLElement {
  const list = control.parentElement;
  if (control.tabIndex >= 0 || !list || list.contains(from)) return control;
  return list.querySelector<HTMLElement>(":scope > [tabindex='0']") ?? control;
}

function isReachable(control: HTMLElement): boolean {
  return (
    !control.matches(":disabled") &&
    control.checkVisibility({ visibilityProperty: true }) &&
    !control.closest("[inert]")
  );
}

/** The largest part of the page that holds the control and not the place where the move starts. */
function partOf(control: Element, from: Element): Element | undefined {
  let part: Element | undefined;
  for (let box = control.parentElement; box && !box.contains(from); box = box.parentElement) {
    if (box.matches("section, aside")) part = box;
  }
  return part;
}

/** Turned so that every move goes from smaller to larger numbers. */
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
function needsArrows(element: Element, { axis }: Direction): boolean {
  if (element instanceof HTMLSelectElement || element instanceof HTMLTextAreaElement) return true;
  if (!(element instanceof HTMLInputElement) || element.type === "checkbox") return false;
  return axis === "x" || ["radio", "range", "number"].includes(element.type);
}

/** Whether what surrounds the focus still has something to show before the move leads out of it. */
function scrollsBefore(from: Element, next: Element, { axis, sign }: Direction): boolean {
  if (axis === "x") return false;
  for (let box = from.parentElement; box && !box.contains(next); box = box.parentElement) {
    const left = sign === 1 ? box.scrollHeight - box.clientHeight - box.scrollTop : box.scrollTop;
    if (left > 1 && scrolls(box)) return true;
  }
  return false;
}

/** Whether a control has been scrolled out of a list that the move does not start in. */
function isScrolledAway(control: Element, from: Element): boolean {
  const { top, bottom } = control.getBoundingClientRect();
  for (let list = control.parentElement; list && !list.contains(from); list = list.parentElement) {
    const seen = list.getBoundingClientRect();
    if ((bottom <= seen.top || top >= seen.bottom) && scrolls(list)) return true;
  }
  return false;
}

function scrolls(box: Element): boolean {
  return ["auto", "scroll"].includes(getComputedStyle(box).overflowY);
}
