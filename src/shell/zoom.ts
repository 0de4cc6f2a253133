import type { BrowserWindow } from "electron";

const REFERENCE = { width: 1400, height: 820 };
const FALLBACK = { width: 1400, height: 850 };

/** The zoom that fits the page, laid out for the reference size, into a content area. */
export function zoomFor({ width, height }: { width: number; height: number }): number {
  const scale = Math.min(
    1,
    (width || FALLBACK.width) / REFERENCE.width,
    (height || FALLBACK.height) / REFERENCE.height,
  );
  return Math.round(Math.max(0.45, scale) * 1000) / 1000;
}

/** Keeps a window's page fitted to its size. A failure leaves the zoom as it is. */
export function fitPage(window: BrowserWindow): void {
  let timer: NodeJS.Timeout | undefined;

  const applyScale = (): void => {
    try {
      if (window.isDestroyed() || window.webContents.isDestroyed()) return;
      const factor = zoomFor(window.getContentBounds() ?? FALLBACK);
      if (Math.abs(window.webContents.getZoomFactor() - factor) > 0.005)
        window.webContents.setZoomFactor(factor);
    } catch {
      // The window is closing.
    }
  };
  const scheduleScale = (): void => {
    clearTimeout(timer);
    timer = setTimeout(applyScale, 60);
  };

  window.webContents.once("did-finish-load", applyScale);
  window.on("resize", scheduleScale);
  window.on("move", scheduleScale);
  window.on("maximize", scheduleScale);
  window.on("unmaximize", scheduleScale);
  window.on("enter-full-screen", scheduleScale);
  window.on("leave-full-screen", scheduleScale);
}
