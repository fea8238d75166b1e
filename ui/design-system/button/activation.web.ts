import type { KeyboardEvent, MouseEvent } from "react";

/** Lets a screen reader or a keyboard act where everybody else has to drag; a plain click does nothing. */
export function assistiveActivation(onActivate: () => void): object {
  return {
    tabIndex: 0,
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== "Enter" && event.key !== " ") return;
      event.preventDefault();
      onActivate();
    },
    // A click that no pointer made comes from a screen reader.
    onClick: (event: MouseEvent) => event.detail === 0 && onActivate(),
  };
}
