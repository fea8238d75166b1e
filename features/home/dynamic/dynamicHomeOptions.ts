/*
 * Builds the header options of the dynamic home in two forms, chosen by the global header's flag.
 * The plain form shows the usual buttons in white; the other starts from the same options and
 * hands the drawing to AppHeader.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { AppHeader } from "@quarvel/frame/navigation/headers/app-header";
import type { HeaderButtonOptions, HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { Spacing } from "@quarvel/ui/theme";
import { createElement } from "react";

/** Below the status bar. */
export const HEADER_HEIGHT = Spacing["4XL"];

const white: HeaderButtonOptions = {
  // Takes the color from the palette passed in, so no hook is needed here.
  styleBuilder: ({ ALWAYS_WHITE }) => ({ icon: { color: ALWAYS_WHITE } }),
};

/** White buttons on the page's own dark ground, and no title: the greeting is one. */
export function dynamicHomeOptionsBuilder(): HeaderOptions {
  // Read on each call and not subscribed to: a changed flag shows once the options are built
  // again.
  const hasGlobalHeader = featureFlagsManager.getFeatureFlag("SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER");
  const header: HeaderOptions = {
    title: "",
    headerShown: true,
    headerTransparent: true,
    headerMode: "float",
    headerBackButtonShown: false,
    headerRightShown: true,
    headerButtonsOptions: {
      search: { ...white, hideButton: hasGlobalHeader },
      chat: { ...white, hideButton: hasGlobalHeader },
      cart: white,
      profile: white,
      messageCenter: white,
      settings: white,
      kindrel: { hideButton: true },
    },
  };
  if (!hasGlobalHeader) return header;
  return {
    ...header,
    // Transparency and float mode carry over from the spread; what follows it overrides. This file
    // is plain .ts, hence createElement in place of JSX.
    header: (props) => createElement(AppHeader, props),
    headerRightShown: false,
    headerStyle: { backgroundColor: "transparent", elevation: 0, shadowOpacity: 0 },
  };
}
