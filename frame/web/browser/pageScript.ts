import { ScrollDirection } from "@quarvel/core/utils/hooks";
import { WebModules } from "@quarvel/frame/web/types";

/** Tells the browser which way the page is scrolled, so that its bars make room and come back. */
export const pageScript = `
(function () {
  if (window.quarvelScrollWatch) return;
  window.quarvelScrollWatch = true;
  var last = window.scrollY, told = "${ScrollDirection.Initial}";
  window.addEventListener("scroll", function () {
    var now = Math.max(window.scrollY, 0), moved = now - last;
    if (now > 0 && Math.abs(moved) < 12) return;
    last = now;
    var direction = now === 0 ? "${ScrollDirection.Initial}" : moved > 0 ? "${ScrollDirection.Down}" : "${ScrollDirection.Up}";
    if (direction === told || !window.ReactNativeWebView) return;
    told = direction;
    window.ReactNativeWebView.postMessage(JSON.stringify({
      module: "${WebModules.WEBVIEW_SCROLL_ANIMATION}", data: { scrollDirection: direction }
    }));
  }, { passive: true });
})();
true;
`;
