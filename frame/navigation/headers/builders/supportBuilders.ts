/*
 * Builds the detail page's header: a back button, no right side and a background of its own.
 */
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { DetailPageHeaderBackground } from "./headerBackgrounds";

export const detailPageOptionsBuilder = (): HeaderOptions => ({
  title: "",
  headerShown: true,
  headerBackButtonShown: true,
  headerRightShown: false,
  headerBackground: DetailPageHeaderBackground,
});
