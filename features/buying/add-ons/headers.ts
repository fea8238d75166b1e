import { translate } from "@quarvel/core/tab-titles";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";

/** The page begins below it: its first words would else stand behind the header's colours. */
export const wirelessAddOnsFSOptionsBuilder = (): HeaderOptions => ({
  title: translate("headerTitles.WirelessAddOnsFS"),
  headerShown: true,
  canGoBack: true,
  headerBackButtonOptions: { labelVisible: false },
  headerButtonsOptions: { hideAllButtons: true },
});
