/*
 * Builds the header options for the dashboard's screens. The overview takes them from its route or
 * from a flag, the score and phone pages share a transparent header drawn by ClearHeader, and the
 * last builder makes a transparent header without buttons.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { nonDifferingColors } from "@quarvel/ui/theme";
import { createElement } from "react";
import { ClearHeader } from "./ClearHeader";
import { title } from "./titles";

const { ALWAYS_WHITE } = nonDifferingColors;

let fixedHeader: HeaderOptions | undefined;

/** Built once, at its first use: texts come later than this file. */
const fixedDashboardHeader = () =>
  (fixedHeader ??= {
    title: title("msdbHeader.title"),
    headerStyle: { backgroundColor: "#008fc8" },
    headerTitleStyle: { color: ALWAYS_WHITE },
    headerBackButtonOptions: { tintColor: ALWAYS_WHITE },
    headerRightShown: false,
    headerShadowVisible: false,
    cardShadowEnabled: false,
  });

export function msdbDashboardNavigatorOptionsBuilder(): HeaderOptions {
  // Options carried by the current route come first, whatever the flag says; they replace the
  // fixed header as a whole and are not merged with it.
  const headerOptions = rootNavigation.getCurrentRouteParams()?.headerOptions;
  if (headerOptions) return headerOptions;
  return featureFlagsManager.getFeatureFlag("SVC_MSDB_OVERVIEW_GRAPH_CARD") ? fixedDashboardHeader() : {};
}

/**
 * Shared by two builders, which spread it into a new object and add their own title, so neither
 * changes the other's options.
 */
const overTheBand: HeaderOptions = {
  header: (props) => createElement(ClearHeader, props),
  headerShown: true,
  headerTransparent: true,
  headerMode: "float",
  headerBackButtonOptions: { tintColor: ALWAYS_WHITE, labelVisible: false },
  headerRightShown: false,
};

export const mobileSecurityScoreOptionsBuilder = (): HeaderOptions => ({
  ...overTheBand,
  headerTitle: "",
  headerBackButtonShown: true,
});

export const mobileSecurityDeviceDetailsOptionsBuilder = (): HeaderOptions => ({ ...overTheBand, title: "" });

/**
 * Does not build on the shared options, so it has no header component of its own and hides the
 * buttons instead.
 */
export const mobileSecurityDeviceDetailsFsOptionsBuilder = (): HeaderOptions => ({
  title: title("msdbHeader.fsTitle"),
  headerShown: true,
  headerTransparent: true,
  headerButtonsOptions: { hideAllButtons: true },
});
