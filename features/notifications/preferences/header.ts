/*
 * Builds the header options of the notification settings from the route and one feature flag. With
 * the flag on, a title from the route wins unless it is missing or blank; with it off, the
 * registered title is used and the route is not read.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { DarkColor, isDarkMode, LightColor } from "@quarvel/ui/design-system/tokens";
import type { NotificationSettingsParams } from "./names";
import { title } from "./titles";

export function notificationScreenOptionsBuilder({
  route,
}: {
  route: { params?: NotificationSettingsParams };
}): HeaderOptions {
  const header = {
    title: title("notificationSettingsTitles.settings"),
    headerShown: true,
    headerBackButtonShown: true,
  };
  if (!featureFlagsManager.getFeatureFlag("SVC_NEW_NOTIFICATIONS_SCREEN")) {
    return {
      ...header,
      headerBackButtonOptions: { labelVisible: false },
      headerButtonsOptions: { hideAllButtons: true },
    };
  }
  // This is a plain function and not a component, so the colour is picked without a hook, at the
  // moment the options are built.
  const { iconInverseNeutral } = isDarkMode() ? DarkColor : LightColor;
  return {
    ...header,
    title: route.params?.headerTitle?.title?.trim() || header.title,
    headerTransparent: false,
    headerBackButtonOptions: { labelVisible: false, tintColor: iconInverseNeutral },
    headerRightShown: false,
  };
}
