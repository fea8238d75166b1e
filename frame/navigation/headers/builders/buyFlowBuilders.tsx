/*
 * Builds header options for screens of buying flows and product pages. The builders that need a
 * title take it from params() as they run, and the flow's cancel button hands its press to
 * leaveFlow, which closes the flow as a whole.
 */
import { translate } from "@quarvel/core/tab-titles";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { CardStyleInterpolators } from "@react-navigation/stack";
import { HeaderCloseButton, leaveFlow } from "./cancelButtons";
import { params } from "./common";
import { WbbHeaderBackground } from "./headerBackgrounds";
import { PdpHeaderTitle } from "./headerTitles";

export const wbbCheckoutOptionsBuilder = (): HeaderOptions => ({
  cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
  headerRightShown: true,
  headerButtonsOptions: {
    hideAllButtons: true,
    customButton: { text: translate("headerRightButton.cancel"), onPress: leaveFlow },
  },
});

export const wbbConfirmationOptionsBuilder = (): HeaderOptions => ({
  cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS,
  headerShown: false,
});

export function veloraBuyflowOptionsBuilder(): HeaderOptions {
  // Without titleOpacity the title shows at full strength, 1. The headerTitle closure keeps the
  // values read here, so a fade that follows scrolling needs this builder to run again with the
  // new parameters.
  const { title = "", titleOpacity = 1 } = params();
  return {
    headerShown: true,
    headerTitle: () => <PdpHeaderTitle title={title} titleOpacity={titleOpacity} />,
    headerBackground: WbbHeaderBackground,
    headerRightShown: false,
    headerBackTitleVisible: true,
    headerBackButtonOptions: { labelVisible: false },
  };
}

export const pdpInfoOptionsBuilder = (): HeaderOptions => ({ title: params().title });

export const specificationsOptionsBuilder = (): HeaderOptions => ({
  title: params().title,
  headerLeft: () => <HeaderCloseButton onPress={rootNavigation.pop} />,
});
