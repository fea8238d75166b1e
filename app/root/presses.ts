/** Further away the pointer has left the button on purpose. */
const TREMBLE = 10;

/**
 * Browsers give a click to whatever lies under the pointer when it is lifted, and to nothing at all when what lay under
 * it at first has been replaced, as by a picture that came. Here, as on phones, a press belongs to the button that it
 * began on.
 */
export function keepPresses() {
  let start: PointerEvent | undefined;
  let pressed: Element | null = null;
  const takePress = (end: MouseEvent) => {
    const isNear = start && Math.hypot(end.clientX - start.clientX, end.clientY - start.clientY) <= TREMBLE;
    start = undefined;
    return isNear && pressed?.isConnected ? pressed : null;
  };
  addEventListener(
    "pointerdown",
    (event) => {
      start = event;
      pressed = pressableAt(event.target);
    },
    true,
  );
  addEventListener(
    "click",
    (click) => {
      const button = takePress(click);
      const isByKeyboard = click.detail === 0;
      if (isByKeyboard || !button || button === pressableAt(click.target)) return;
      click.stopImmediatePropagation();
      click.preventDefault();
      button.dispatchEvent(new MouseEvent("click", click));
    },
    true,
  );
  addEventListener(
    "mouseup",
    (up) => {
      const isReplaced = start?.target instanceof Element && !start.target.isConnected;
      if (up.button !== 0 || !isReplaced) return;
      // The browser's own click, if there is one, comes first.
      setTimeout(() => start && takePress(up)?.dispatchEvent(new MouseEvent("click", up)));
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
      // A sheet that the link opens takes the focus at once: the same key would press its first button, "Close".
      event.preventDefault();
      if (!repeat) target.click();
    },
    true,
  );
}

const pressableAt = (target: EventTarget | null) =>
  target instanceof Element ? target.closest("[tabindex], a, button, input, select, textarea") : null;
