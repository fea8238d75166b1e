import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { isCarrierAddress } from "@quarvel/frame/web/address";
import { isAndroid } from "@quarvel/platform/device";
import { permission } from "@quarvel/platform/permissions";

const CAMERA_FIELD = "WebviewCameraField";

/**
 * Until the app may use the camera, Android's web view opens nothing for a field that takes a photo, and afterwards no
 * other field for files either. So the page tells of such a field as soon as it has one.
 */
export const cameraFieldScript = !isAndroid
  ? ""
  : `
(function () {
  if (window.quarvelCameraWatch) return;
  window.quarvelCameraWatch = true;
  function tell() {
    if (!document.querySelector('input[type="file"][capture]') || !window.ReactNativeWebView) return false;
    window.ReactNativeWebView.postMessage(JSON.stringify({ module: "${CAMERA_FIELD}" }));
    return true;
  }
  if (tell()) return;
  new MutationObserver(function (_, watch) { if (tell()) watch.disconnect(); })
    .observe(document.documentElement, { childList: true, subtree: true, attributeFilter: ["capture"] });
})();
true;
`;

/** True for the script's message. Only the carrier's own pages have the camera asked for. */
export function asksForCamera({ module }: { module?: string }, pageUrl: string): boolean {
  if (module !== CAMERA_FIELD) return false;
  if (isCarrierAddress(pageUrl))
    permission
      .request("camera")
      .catch((error) => logger.warn("Camera not asked for", getErrorMessage(error)));
  return true;
}
