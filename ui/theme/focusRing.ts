import { DarkColor, LightColor } from "@quarvel/ui/design-system/tokens";

/** How far the ring and its outer edge reach beyond what has the focus. */
const REACH = 5;

/** Pages scroll beneath their header and the tabs: the browser must not take a button there for one in sight. */
const CLEAR_OF = { header: 96, tabs: 72 };

// An edge on both sides lets the ring be seen on ribbons, offers and usage cards too. Fields draw their own ring.
export const FOCUS_RING_STYLE = `
:root { --ring: ${LightColor.uiBorderActive}; --ring-edge: ${LightColor.uiRibbonBackgroundWhite}; }
@media (prefers-color-scheme: dark) {
  :root { --ring: ${DarkColor.uiBorderActive}; --ring-edge: ${DarkColor.uiRibbonBackgroundWhite}; }
}
:where(:focus-visible) {
  outline: 2px solid var(--ring);
  outline-offset: 2px;
  scroll-margin-block: ${CLEAR_OF.header}px ${CLEAR_OF.tabs}px;
}
:where(:focus-visible:not(input, textarea)) { box-shadow: 0 0 0 ${REACH}px var(--ring-edge); }
:where([data-ring="inside"] :focus-visible:not(input, textarea)) {
  outline-offset: -4px;
  box-shadow: inset 0 0 0 ${REACH}px var(--ring-edge);
}
/* Only code can focus these, as the title of a window for screen readers. */
:where([tabindex="-1"]:focus-visible) { outline: none; box-shadow: none; }`;

/** Cards, rows that swipe and the window itself cut off what stands over their edge: there the ring is drawn inside. */
export function keepFocusRingInSight() {
  document.addEventListener("focusin", ({ target }) =>
    // By then the browser has scrolled to it.
    requestAnimationFrame(() => {
      document.documentElement.dataset.ring = isRingCutOff(target as Element) ? "inside" : "outside";
    }),
  );
}

function isRingCutOff(focused: Element) {
  const { left, top, right, bottom } = focused.getBoundingClientRect();
  const isBeyond = (edge: Pick<DOMRect, "left" | "top" | "right" | "bottom">) =>
    left - REACH < edge.left ||
    top - REACH < edge.top ||
    right + REACH > edge.right ||
    bottom + REACH > edge.bottom;

  for (
    let parent = focused.parentElement;
    parent && parent !== document.body;
    parent = parent.parentElement
  ) {
    if (getComputedStyle(parent).overflow !== "visible" && isBeyond(parent.getBoundingClientRect()))
      return true;
  }
  return isBeyond({ left: 0, top: 0, right: innerWidth, bottom: innerHeight });
}
