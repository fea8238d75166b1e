/*
 * Builds, as one string, the page that runs the provider's script in a web view. Its callbacks
 * post messages under the function names that trustly tells apart. Text in attributes goes through
 * escapeHtml and values in the script through asScriptValue, since each place has its own
 * characters that would end it early.
 */
import { appConfig, settings } from "@quarvel/core/config";
import { getCurrentLanguage } from "@quarvel/core/i18n";
import { asScriptValue, escapeHtml } from "@quarvel/core/utils/pure";
import type { FlowID } from "@quarvel/features/payments/model";
import { WebFuncName, WebModules } from "@quarvel/frame/web/types";
import { text } from "../texts";

/**
 * A page that lets the provider's script draw its choice of banks, and passes on what that reports. The provider gets
 * the back end's signed request as it came.
 */
export function trustlyHtml(request: { flowID: FlowID }, isNewerLook: boolean): string {
  const { scriptUrl, sandboxScriptUrl } = settings.bankLink;
  // tell makes one callback for each event and posts JSON text, as the web view's postMessage
  // takes a string. If the provider's script did not load, BankLink is missing and the page says
  // so instead of staying blank.
  return `<!doctype html>
<html lang="${escapeHtml(getCurrentLanguage())}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<meta name="color-scheme" content="light dark">
<body style="font-family: system-ui, sans-serif; margin: 24px">
<script src="${escapeHtml(appConfig.loadTrustlySandBoxEnvEnabled ? sandboxScriptUrl : scriptUrl)}"></script>
<script>
function tell(functionName) {
  return function (data) {
    var message = { module: "${WebModules.TRUSTLY}", functionName: functionName, data: data };
    window.ReactNativeWebView.postMessage(JSON.stringify(message));
  };
}
if (window.BankLink) {
  BankLink.establish(${asScriptValue(request)}, {
    isRounded: ${asScriptValue(isNewerLook)},
    onSignIn: tell("${WebFuncName.TRUSTLY}"),
    onSuccess: tell("${WebFuncName.TRUSTLY_SUCCESS}"),
    onClose: tell("${WebFuncName.TRUSTLY_CLOSE}")
  });
} else {
  document.body.textContent = ${asScriptValue(text("addMethod.providerMissing"))};
}
</script>
</body>
</html>`;
}
