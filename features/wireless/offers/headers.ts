import { FLAT } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Spacing } from "@quarvel/ui/theme";
import type { OffersParams } from "./names";

function goBack() {
  if (rootNavigation.canGoBack()) rootNavigation.goBack();
}

export const wirelessPlanDetailsOptionsBuilder = (title: string): HeaderOptions => ({
  title,
  // The header's buttons reach to its middle.
  headerTitleAlign: "left",
  headerTitleStyle: { paddingLeft: Spacing.S },
  headerShown: true,
  headerRightShown: true,
  // With all of a member's buttons, and larger text, the title would have no room.
  headerButtonsOptions: { settings: { hideButton: true }, kindrel: { hideButton: true } },
  headerStyle: FLAT,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false, onPress: goBack },
});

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
