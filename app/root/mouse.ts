/**
 * Gives a mouse two abilities in the browser: pulling sideways turns a page, and the wheel scrolls
 * the column from beside it. Both climb from an element to the nearest ancestor that really
 * overflows in the wanted direction. A pull lasts from the press until release, cancel or the
 * first move of 30 pixels, and the click after it is swallowed.
 */
const PULL = 30;

/** In a wide browser window: a mouse pulls what lies side by side, and its wheel also works beside the app's column. */
export function helpMouse() {
  // Calling this twice does no harm, since the browser ignores a listener that it already has.
  addEventListener("pointerdown", pullSideways);
  addEventListener("wheel", scrollFromBeside, { passive: true });
}

function pullSideways({ pointerType, button, target, clientX: start }: PointerEvent) {
  // Only the main button of a mouse counts; touch scrolls by itself.
  const scroller = pointerType === "mouse" && button === 0 && closestThat(scrollsSideways, target as Element);
  if (!scroller) return;

  const pull = new AbortController();
  const { signal } = pull;
  addEventListener("pointerup", () => pull.abort(), { signal });
  addEventListener("pointercancel", () => pull.abort(), { signal });
  addEventListener(
    "pointermove",
    ({ clientX }) => {
      if (Math.abs(clientX - start) < PULL) return;
      // Ends the pull before scrolling, so that one press turns one page however far the mouse
      // goes on.
      pull.abort();
      // Pages stop by themselves at the next one.
      const left = Math.sign(start - clientX) * scroller.clientWidth * 0.8;
      // From 150 to 100 in a scroller 200 wide gives +160: the content follows the mouse to the
      // left.
      scroller.scrollBy({ left, behavior: "smooth" });
      ignoreNextClick();
    },
    { signal },
  );
}

/** The button under the mouse was held, not pressed. */
function ignoreNextClick() {
  const wait = new AbortController();
  const options = { capture: true, signal: wait.signal };
  // If no click follows the pull, the next press ends the waiting, so that its own click gets
  // through.
  addEventListener("pointerdown", () => wait.abort(), options);
  addEventListener(
    "click",
    (event) => {
      wait.abort();
      // Caught on the way down from the window, the click is stopped before it reaches the button.
      event.stopPropagation();
      event.preventDefault();
    },
    options,
  );
}

function scrollFromBeside({ target, clientY, deltaY }: WheelEvent) {
  // Over the column the browser scrolls by itself; only the bare page around it needs help.
  if (target !== document.documentElement && target !== document.body) return;
  // Looks in the middle of the window, at the mouse's height, for something that scrolls. Where
  // nothing does, the wheel has no effect.
  closestThat(scrollsDown, document.elementFromPoint(innerWidth / 2, clientY))?.scrollBy(0, deltaY);
}

function closestThat(fits: (element: Element) => boolean, element: Element | null): Element | undefined {
  if (!element) return undefined;
  return fits(element) ? element : closestThat(fits, element.parentElement);
}

const isScrolled = (overflow: string) => overflow === "auto" || overflow === "scroll";
const scrollsSideways = (element: Element) =>
  element.scrollWidth > element.clientWidth && isScrolled(getComputedStyle(element).overflowX);
const scrollsDown = (element: Element) =>
  element.scrollHeight > element.clientHeight && isScrolled(getComputedStyle(element).overflowY);
