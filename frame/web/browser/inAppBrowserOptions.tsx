/*
 * Builds the header options for the browser's screen: no app header in the older look or where the
 * route hides it, else a transparent one with a title and a close button. The button runs
 * `closeInFront`, so a window over the page closes first, and the browser is left only when none
 * is open.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { translate } from "@quarvel/core/i18n";
import type { HeaderOptions, ScreenOptionsArgs } from "@quarvel/frame/navigation/headers/registry";
import { View } from "react-native";
import { webviewRibbonHeaderTestId } from "./browserLayout";
import { closeInFront } from "./closeInFront";
import "./texts";
import { WebviewCloseButton } from "./WebviewCloseButton";

const CloseButton = () => (
  <View testID={webviewRibbonHeaderTestId}>
    <WebviewCloseButton onClickCloseButton={closeInFront} />
  </View>
);

/** The newer look stands under the app's ribbon; the older one draws a header of its own. */
export function InAppBrowserOptionsBuilder({ route }: Pick<ScreenOptionsArgs, "route">): HeaderOptions {
  // The flag is read once per call and not watched, so a later change shows only when the options
  // are built again.
  const isOnRibbon = featureFlagsManager.getFeatureFlag("SVC_ENABLE_ZIDARUDU_WEBVIEW");
  if (!isOnRibbon || route.params?.isHeaderHidden) {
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
