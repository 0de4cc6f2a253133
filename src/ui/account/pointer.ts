import type { PointerEvent } from "react";

/**
 * Tells the stylesheet where the pointer is over an element, so that its light and depth can follow. If the
 * user prefers reduced motion, the stylesheet only moves the light.
 */
function follow(measure: (x: number, y: number) => Record<string, string>, away: Record<string, string>) {
  const apply = (element: HTMLElement, values: Record<string, string>) => {
    for (const [name, value] of Object.entries(values)) element.style.setProperty(name, value);
  };
  return {
    onPointerMove({ currentTarget, clientX, clientY }: PointerEvent<HTMLElement>) {
      const { left, top, width, height } = currentTarget.getBoundingClientRect();
      if (width && height) apply(currentTarget, measure((clientX - left) / width, (clientY - top) / height));
    },
    onPointerLeave({ currentTarget }: PointerEvent<HTMLElement>) {
      apply(currentTarget, away);
    },
  };
}

export const followPointer = {
  screen: follow(
    (x, y) => ({
      "--nebrix-parallax-x": (x - 0.5).toFixed(3),
      "--nebrix-parallax-y": (y - 0.5).toFixed(3),
    }),
    { "--nebrix-parallax-x": "0", "--nebrix-parallax-y": "0" },
  ),
  card: follow(
    (x, y) => ({
      "--nebrix-card-x": `${(x * 100).toFixed(2)}%`,
      "--nebrix-card-y": `${(y * 100).toFixed(2)}%`,
      "--nebrix-card-rx": `${((1 - 2 * y) * 0.75).toFixed(3)}deg`,
      "--nebrix-card-ry": `${((2 * x - 1) * 0.75).toFixed(3)}deg`,
    }),
    {
      "--nebrix-card-x": "50%",
      "--nebrix-card-y": "50%",
      "--nebrix-card-rx": "0deg",
      "--nebrix-card-ry": "0deg",
    },
  ),
};
