/**
 * Names the screens of the notification settings and types their params. The params may be missing
 * altogether, and so may each level inside them, so readers need `?.` down to the title.
 */
export const NotificationSettingsScreensName = {
  NotificationSettingsStackScreen: "NotificationSettingsStackScreen",
  NotificationPreferencesScreen: "NotificationPreferencesScreen",
} as const;

/** The stack's name for native flows and the linking hub. */
export const NOTIFICATION_SETTINGS_SCREEN = "NotificationSettings";

export type NotificationSettingsParams = { headerTitle?: { title?: string } } | undefined;

/**
 * Adds these screens to the frame's own `Screens` interface, by which `ScreenProps` knows their
 * params.
 */
declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    NotificationSettings: NotificationSettingsParams;
    NotificationSettingsStackScreen: NotificationSettingsParams;
    NotificationPreferencesScreen: NotificationSettingsParams;
  }
}
