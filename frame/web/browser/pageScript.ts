import { ScrollDirection } from "@quarvel/core/utils/hooks";
import { WebModules } from "@quarvel/frame/web/types";

/** The floating bar's edges and its middle, from its lower end. */
const HEIGHTS_IN_BAR = [2, 29, 56];

const heightsToSpare = (barBottom: number | undefined) =>
  barBottom === undefined ? [] : HEIGHTS_IN_BAR.map((height) => barBottom + height);

/**
 * A page that has just opened is drawn, and the browser has shown its bars for it. So it has for a step that only changes
 * the address.
 */
const SETTLE_MS = 400;

/**
 * Tells the browser which way the page is scrolled, so that its bars make room and come back. At the top a floating bar
 * makes room, too, if it would lie on something to press.
 */
export const pageScript = (floatingBarBottom: number | undefined) => `
(function () {
  if (window.quarvelScrollWatch) return;
  window.quarvelScrollWatch = true;
  var last = window.scrollY, told = "${ScrollDirection.Initial}";
  function atTop() {
    var isInTheWay = ${JSON.stringify(heightsToSpare(floatingBarBottom))}.some(function (fromEnd) {
      var beneath = document.elementFromPoint(window.innerWidth / 2, window.innerHeight - fromEnd);
      return beneath && beneath.closest("a, button, input, select, textarea");
    });
    return isInTheWay ? "${ScrollDirection.Down}" : "${ScrollDirection.Initial}";
  }
  function tell(direction) {
    if (direction === told || !window.ReactNativeWebView) return;
    told = direction;
    window.ReactNativeWebView.postMessage(JSON.stringify({
      module: "${WebModules.WEBVIEW_SCROLL_ANIMATION}", data: { scrollDirection: direction }
    }));
  }
  var address = location.href;
  setInterval(function () {
    if (document.hidden) return;
    if (location.href !== address) {
      address = location.href;
      told = "${ScrollDirection.Initial}";
    } else if (window.scrollY <= 0) tell(atTop());
  }, ${SETTLE_MS});
  window.addEventListener("scroll", function () {
    var now = Math.max(window.scrollY, 0), moved = now - last;
    if (now > 0 && Math.abs(moved) < 12) return;
    last = now;
    tell(now === 0 ? atTop() : moved > 0 ? "${ScrollDirection.Down}" : "${ScrollDirection.Up}");
  }, { passive: true });
})();
true;
`;
