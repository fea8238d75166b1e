/** Further away the pointer has left the button on purpose. */
const TREMBLE = 10;

/**
 * Browsers give a click to whatever lies under the pointer when it is lifted. Here, as on phones, a press belongs to
 * what it began on, also when the page has moved meanwhile.
 */
export function keepPresses() {
  let start: PointerEvent | undefined;
  addEventListener(
    "pointerdown",
    (event) => {
      start = event;
    },
    true,
  );
  addEventListener(
    "click",
    (click) => {
      const pressed = start && pressableAt(start.target);
      const isNear =
        start && Math.hypot(click.clientX - start.clientX, click.clientY - start.clientY) <= TREMBLE;
      start = undefined;
      const isByKeyboard = click.detail === 0;
      if (isByKeyboard || !pressed?.isConnected || !isNear || pressed === pressableAt(click.target)) return;
      click.stopImmediatePropagation();
      click.preventDefault();
      pressed.dispatchEvent(new MouseEvent("click", click));
    },
    true,
  );
}

/** Browsers let the Enter key press only links with an address. Ours lead on by themselves, and most have none. */
export function pressLinksByKeyboard() {
  addEventListener(
    "keydown",
    (event) => {
      const { key, repeat, target } = event;
      if (key !== "Enter" || !(target instanceof HTMLElement) || !target.matches("[role=link]:not([href])"))
        return;
      // A link that listens to the key itself would be pressed twice.
      event.stopImmediatePropagation();
      if (!repeat) target.click();
    },
    true,
  );
}

const pressableAt = (target: EventTarget | null) =>
  target instanceof Element ? target.closest("[tabindex], a, button, input, select, textarea") : null;
