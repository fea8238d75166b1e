/*
 * Builds the navigation options of two screens: a titled header with a back button for the product
 * page, and a modal without a header for the trade-in.
 */
import type { HeaderBuilder, HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { title } from "./titles";

export const upgradePageHeader: HeaderBuilder<"NativeUpgradePdp"> = ({ route }): HeaderOptions => {
  // The params may be missing altogether, and an empty nickname counts as none: both give the
  // plain title.
  const name = route.params?.selectedDeviceParams?.nickName;
  return {
    title: name ? title("upgradePageTitles.ofLine", { name }) : title("upgradePageTitles.page"),
    headerShown: true,
    canGoBack: true,
    headerBackButtonOptions: { labelVisible: false },
    headerButtonsOptions: { hideAllButtons: true },
  };
};

/** No swipe ends it: what was answered would be lost. */
export const tradeInFlowOptionsBuilder = (): HeaderOptions => ({
  presentation: "modal",
  headerShown: false,
  gestureEnabled: false,
});
