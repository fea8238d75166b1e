/*
 * Builds the header options for the plan and device pages and for the offers page; both builders
 * share one handler for the back button.
 */
import { FLAT } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { OffersParams } from "./names";

/**
 * Does nothing when there is no page to go back to.
 */
function goBack() {
  if (rootNavigation.canGoBack()) rootNavigation.goBack();
}

export const wirelessPlanDetailsOptionsBuilder = (title: string): HeaderOptions => ({
  title,
  headerShown: true,
  headerRightShown: true,
  headerStyle: FLAT,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false, onPress: goBack },
});

/**
 * Whoever opens the page supplies its title through `modalHeader`, so the builder reads it from
 * the route.
 */
export const trevantOffersHeaderBuilder = ({
  route,
}: {
  route: { params?: OffersParams };
}): HeaderOptions => ({
  headerShown: true,
  headerTitle: route.params?.modalHeader ?? "",
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false, onPress: goBack },
  headerButtonsOptions: { hideAllButtons: true },
  headerMode: "float",
});
