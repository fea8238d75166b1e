import { LinkPosition, PageName, PageUrl } from "@quarvel/core/analytics";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { Spacing } from "@quarvel/ui/theme";
import { CardStyleInterpolators } from "@react-navigation/stack";
import { cancelGoingBack } from "./cancelButtons";
import { FLAT, params } from "./common";
import { flagAtFirstUse } from "./flagAtFirstUse";
import { PaymentHistoryHeaderBackground } from "./headerBackgrounds";
import { text } from "./texts";

const isAccountLanderOn = flagAtFirstUse("SVC_ENABLE_ACCOUNT_LANDER");

export const paymentArrangementConfirmationOptionsBuilder = (): HeaderOptions => ({
  title: " ",
  headerShown: true,
  headerTransparent: true,
  headerBackButtonShown: true,
  headerRightShown: false,
});

export const paymentArrangementDeclinedOptionsBuilder = (): HeaderOptions => ({
  title: " ",
  headerShown: true,
  headerTransparent: false,
  headerLeft: cancelGoingBack(),
  headerRightShown: false,
});

export const manageAutopayOptionsBuilderZidarudu = (): HeaderOptions => ({
  title: params().title ?? "",
  headerShown: true,
  headerTransparent: true,
  headerLeft: cancelGoingBack({
    linkPosition: LinkPosition.BODY,
    linkName: "Cancel",
    linkDestinationUrl: PageUrl[PageName.ACCOUNT],
  }),
  headerButtonsOptions: { hideAllButtons: true },
});

export const manageAutopayOptionsBuilderLegacy = (): HeaderOptions => ({
  cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS,
  cardStyle: { backgroundColor: "rgba(0, 0, 0, 0.4)" },
});

export const manageAutopayOptionsBuilder = (): HeaderOptions =>
  isAccountLanderOn() ? manageAutopayOptionsBuilderZidarudu() : manageAutopayOptionsBuilderLegacy();

export const paymentHistoryOptionsBuilder = (): HeaderOptions => ({
  title: params().headerTitle,
  headerShown: true,
  headerBackButtonShown: true,
  headerBackButtonOptions: { linkClickData: params().linkClickData },
  headerRightShown: false,
  headerBackground: PaymentHistoryHeaderBackground,
});

export const billAndPaymentInfoPageOptionsBuilder = (): HeaderOptions => ({
  headerShown: true,
  headerRightShown: false,
  headerStyle: FLAT,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false, style: { paddingLeft: Spacing.S } },
});

export const billBreakdownOptionsBuilder = (): HeaderOptions => ({
  title: text("headerTitles.BillBreakdown"),
  headerShown: true,
  headerButtonsOptions: { hideAllButtons: true },
});
