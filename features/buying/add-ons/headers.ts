import { translate } from "@quarvel/core/tab-titles";
import { getHeaderLeftButton } from "@quarvel/frame/navigation/headers/app-header";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";

export const wirelessAddOnsFSOptionsBuilder = (): HeaderOptions => ({
  title: translate("headerTitles.WirelessAddOnsFS"),
  headerLeft: getHeaderLeftButton(),
  headerTransparent: true,
  canGoBack: true,
  headerShown: true,
  headerButtonsOptions: { hideAllButtons: true },
});

export const classicAddOnsHeader = (): HeaderOptions => ({
  title: translate("headerTitles.WirelessAddOnsFS"),
  headerShown: true,
  headerBackButtonOptions: { labelVisible: false },
  headerButtonsOptions: { hideAllButtons: true },
});
