import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { Spacing } from "@quarvel/ui/theme";
import { cancelGoingBack } from "./cancelButtons";
import { FLAT } from "./common";
import { text } from "./texts";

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
