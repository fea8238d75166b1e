/*
 * Builds the header that the newer stack's screens share, with the title looked up on each call, a
 * back button without a label and no other buttons.
 */
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { title } from "./titles";

export const byodHeader = (): HeaderOptions => ({
  title: title("byodTitles.bringYourDevice"),
  headerShown: true,
  canGoBack: true,
  headerBackButtonOptions: { labelVisible: false },
  headerButtonsOptions: { hideAllButtons: true },
});
