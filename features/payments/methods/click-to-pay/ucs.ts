/*
 * Builds the web page that UCSModal shows, from settings chosen for production or sandbox. The
 * page loads the network's script, starts a checkout for the amount in US dollars and posts the
 * result under the module and function names that UCSModal checks for.
 */
import { appConfig, settings } from "@quarvel/core/config";
import { getCurrentLanguage } from "@quarvel/core/i18n";
import { asScriptValue, escapeHtml } from "@quarvel/core/utils/pure";
import { WebFuncName, WebModules } from "@quarvel/frame/web/types";

export function ucsConfig() {
  const { dpaId, scriptUrl } = settings.clickToPay[appConfig.isProd ? "production" : "sandbox"];
  return {
    dpaId,
    ucsUrl: `${scriptUrl}?dpaId=${dpaId}&locale=en_US`,
    ucsBgColor: "#F7F7F7",
    ucsCancelText: "Cancel",
  };
}

/** A page that lets the card network's script draw its checkout, and passes the outcome on to the app. */
export function ucsHtml(amount: string): string {
  const { dpaId, ucsUrl, ucsBgColor } = ucsConfig();
  // The order of the two scripts matters: the first has neither async nor defer, so it has run or
  // failed by the time the second looks for window.ClickToPay.
  return `<!doctype html>
<html lang="${escapeHtml(getCurrentLanguage())}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<body style="margin: 0; background: ${ucsBgColor}">
<script src="${escapeHtml(ucsUrl)}"></script>
<script>
function tell(data) {
  var message = { module: "${WebModules.MASTER_CARD}", functionName: "${WebFuncName.CLICK_2_PAY}", data: data };
  window.ReactNativeWebView.postMessage(JSON.stringify(message));
}
if (window.ClickToPay) ClickToPay.checkout(${asScriptValue({ dpaId, amount, currency: "USD" })}, tell);
else tell({ failed: true });
</script>
</body>
</html>`;
}
