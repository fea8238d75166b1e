/*
 * Draws the heading for push notifications with the title from the page content, or with the app's
 * own text when that is missing or empty.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import type { NotificationSettingsPage } from "../services/settingsPage";
import { text } from "../texts";

export function PushTitle({ title }: NonNullable<NotificationSettingsPage["pushNotificationTitle"]>) {
  const { textHeading } = useColors();
  return (
    <Text
      styleName="headingSmBold"
      text={title || text("notificationSettings.push")}
      accessibilityRole="header"
      customStyle={{ color: textHeading }}
    />
  );
}
