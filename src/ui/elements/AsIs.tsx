import type { HTMLAttributes } from "react";

interface AsIsProps extends HTMLAttributes<HTMLElement> {
  as?: "span" | "div" | "strong" | "h1" | "h2" | "h3" | "article";
}

/** A name, a path or what somebody wrote: it reads the same in every language of the window. */
export function AsIs({ as: Element = "span", ...props }: AsIsProps) {
  return <Element data-nebrix-no-global-translate="true" {...props} />;
}
