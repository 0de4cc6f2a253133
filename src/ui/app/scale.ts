/** What the page can see of its window. The program zooms it out where the window is small. */
interface WindowSizes {
  outerWidth: number;
  innerWidth: number;
  innerHeight: number;
}

/**
 * How large text and spaces are drawn. A page at half its size would have text at half its size; growing it
 * again against a part of the zoom keeps it readable. In a window larger than the usual one everything
 * grows a little, as it is probably seen from afar.
 */
export function textScale({ outerWidth, innerWidth, innerHeight }: WindowSizes): {
  zoom: number;
  scale: number;
} {
  const seen = outerWidth / innerWidth;
  const zoom = seen >= 0.4 && seen < 0.98 ? seen : 1;
  const room = Math.min(innerWidth / 1400, innerHeight / 820);
  const scale = zoom < 1 ? 0.45 + 0.55 / zoom : Math.min(1.6, Math.max(1, Math.sqrt(room)));
  return { zoom: round(zoom), scale: round(scale) };
}

/** Keeps the size of the root, which everything is measured in, fitted to the window. */
export function followWindow(root: HTMLElement): void {
  let drawn = 1;
  const apply = () => {
    const { zoom, scale } = textScale(window);
    const scrolled = [...root.querySelectorAll("*")].filter(({ scrollTop }) => scrollTop > 0);
    const places = scrolled.map(({ scrollTop }) => (scrollTop * scale) / drawn);
    drawn = scale;
    root.style.fontSize = `${scale * 100}%`;
    root.style.setProperty("--zoom", String(zoom));
    // What stood at the top of a list stays there.
    scrolled.forEach((list, index) => {
      list.scrollTop = places[index] ?? 0;
    });
  };
  apply();
  window.addEventListener("resize", apply);
}

function round(value: number): number {
  return Math.round(value * 1000) / 1000;
}
