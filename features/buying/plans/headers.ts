/*
 * Builds the header options of the two plan looks. Both are functions, so the titles are looked up
 * when a header is built and not at load. The full-screen header is transparent, so the page runs
 * on beneath it.
 */
import { getHeaderLeftButton } from "@quarvel/frame/navigation/headers/app-header";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { title } from "./titles";

export const wirelessPlanPageFSOptionsBuilder = (): HeaderOptions => ({
  title: title("buyingPlansTitles.wireless"),
  headerLeft: getHeaderLeftButton(),
  headerTransparent: true,
  canGoBack: true,
  headerShown: true,
  headerButtonsOptions: { hideAllButtons: true },
});

export const classicPlanHeader = (): HeaderOptions => ({
  title: title("buyingPlansTitles.plan"),
  headerShown: true,
  headerBackButtonOptions: { labelVisible: false },
  headerButtonsOptions: { hideAllButtons: true },
});
