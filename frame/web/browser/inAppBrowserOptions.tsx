import { featureFlagsManager } from "@quarvel/core/flags";
import { translate } from "@quarvel/core/i18n";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import "./texts";
import { WebviewCloseButton } from "./WebviewCloseButton";

const CloseButton = () => <WebviewCloseButton onClickCloseButton={() => rootNavigation.goBack()} />;

/** The newer look stands under the app's ribbon; the older one draws a header of its own. */
export function InAppBrowserOptionsBuilder(): HeaderOptions {
  if (!featureFlagsManager.getFeatureFlag("SVC_ENABLE_ZIDARUDU_WEBVIEW")) {
    return { headerShown: false, headerTransparent: false, shouldReplaceHeader: true };
  }
  return {
    headerShown: true,
    headerTransparent: true,
    title: translate("inAppBrowser.title"),
    headerButtonsOptions: { hideAllButtons: true },
    headerLeft: CloseButton,
    shouldUseTapthroughFix: true,
    shouldHideBlurView: true,
    cardStyle: { backgroundColor: "transparent" },
  };
}
