import { type MouseEvent, type ReactNode, useEffect, useId, useRef } from "react";
import { createPortal } from "react-dom";
import { classes } from "./classes.ts";
import { useClickBeside } from "./click-beside.ts";
import { Icon } from "./Icon.tsx";
import { openLayer } from "./layers.ts";
import "./modal.css";

interface ModalProps {
  title: ReactNode;
  /** The small line above the title. */
  kicker?: ReactNode;
  /** The accessible name where it is not the title. */
  name?: string;
  onClose?: () => void;
  /** The accessible name of the × button; without it there is none. */
  closeButton?: string;
  /** Whether a click beside the dialog closes it, and when: as soon as the button is pressed or when it is let go. */
  outside?: "press" | "click";
  /** Whether Escape closes it. */
  escapable?: boolean;
  wide?: boolean;
  layerId?: string;
  /** Further classes of the layer behind the dialog and of the dialog. */
  layerClass?: string;
  className?: string;
  children?: ReactNode;
}

/**
 * A dialog above the page. It takes the focus when it opens, to the control marked `data-first` if there is
 * one, keeps it, and gives it back when it goes. What closes it is said by its properties.
 */
export function Modal(props: ModalProps) {
  const {
    title,
    kicker,
    name,
    onClose,
    closeButton,
    outside,
    escapable,
    wide,
    layerId,
    layerClass,
    className,
    children,
  } = props;
  const layer = useRef<HTMLDivElement>(null);
  const id = useId();

  useEffect(() => {
    if (layer.current) return openLayer(layer.current);
  }, []);

  useEffect(() => {
    if (!escapable || !onClose) return;
    const onKey = (event: KeyboardEvent) => {
      if (event.key !== "Escape" || event.defaultPrevented || layer.current?.inert) return;
      event.preventDefault();
      onClose();
    };
    // Before the page's own keys: there Escape also leaves the full screen.
    window.addEventListener("keydown", onKey, true);
    return () => window.removeEventListener("keydown", onKey, true);
  }, [escapable, onClose]);

  const closeByClick = useClickBeside(onClose);
  const closeByPress = {
    onMouseDown({ target, currentTarget }: MouseEvent) {
      if (target === currentTarget) onClose?.();
    },
  };

  return createPortal(
    <div
      ref={layer}
      id={layerId}
      className={classes("modal-layer", layerClass)}
      {...(outside === "press" && closeByPress)}
      {...(outside === "click" && closeByClick)}
    >
      <div
        role="dialog"
        aria-modal="true"
        aria-label={name}
        aria-labelledby={name ? undefined : id}
        className={classes("modal", wide && "wide", closeButton && "closable", className)}
      >
        <header className="modal-head">
          {kicker && <p className="kicker">{kicker}</p>}
          <h2 id={id}>{title}</h2>
        </header>
        {/* Takes the focus where there is nothing to press, so that the keys scroll it. */}
        <div className="modal-body" tabIndex={-1}>
          {children}
        </div>
        {closeButton && (
          <button
            type="button"
            className="button ghost icon-only modal-close"
            aria-label={closeButton}
            onClick={onClose}
          >
            <Icon name="close" />
          </button>
        )}
      </div>
    </div>,
    document.body,
  );
}
