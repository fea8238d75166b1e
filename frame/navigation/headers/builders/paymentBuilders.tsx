/*
 * Builds header options for bill pages: one has a flat header with a padded back arrow and no
 * right side.
 */
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { Spacing } from "@quarvel/ui/theme";
import { FLAT } from "./common";
import { text } from "./texts";

export const billAndPaymentInfoPageOptionsBuilder = (): HeaderOptions => ({
  headerShown: true,
  headerRightShown: false,
  headerStyle: FLAT,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false, style: { paddingLeft: Spacing.S } },
});

/**
 * Keeps the header and its title but hides the features' buttons.
 */
export const billBreakdownOptionsBuilder = (): HeaderOptions => ({
  title: text("headerTitles.BillBreakdown"),
  headerShown: true,
  headerButtonsOptions: { hideAllButtons: true },
});
