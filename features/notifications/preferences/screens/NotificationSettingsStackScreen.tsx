/*
 * Chooses between three generations of the notification settings by two feature flags, inside a
 * stack with a single screen. The push service flag decides first: while it is off the legacy
 * screen shows, whatever the other flag says. The stack hides its own header, as the options
 * registered for the outer screen already bring one. It is the default export because the module
 * loads it by a dynamic import.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { NotificationSettingsScreensName } from "../names";
import { NotificationScreen as LegacyNotificationScreen } from "./legacy/NotificationScreen";
import { NewNotificationScreen } from "./newest/NewNotificationScreen";
import { NotificationScreen as OlderNotificationScreen } from "./older/NotificationScreen";

const Stack = createAppStackNavigator();

type Props = Pick<ScreenProps<"NotificationSettings" | "NotificationSettingsStackScreen">, "route">;

export default function NotificationSettingsStackScreen({ route }: Props) {
  return (
    <Stack.Navigator
      initialRouteName={NotificationSettingsScreensName.NotificationPreferencesScreen}
      screenOptions={{ headerShown: false }}
    >
      <Stack.Screen
        name={NotificationSettingsScreensName.NotificationPreferencesScreen}
        component={NotificationPreferencesScreen}
        initialParams={route.params}
      />
    </Stack.Navigator>
  );
}

function NotificationPreferencesScreen() {
  const hasPushService = useFeatureFlagEnabled("SVC_ENABLE_NOTIFICATION_PREFERENCES_WITH_PUSH_MS");
  return hasPushService ? <NotificationScreenNavigator /> : <LegacyNotificationScreen />;
}

/**
 * A component of its own, so that the second flag is read just when it matters without calling a
 * hook conditionally.
 */
function NotificationScreenNavigator() {
  const isNew = useFeatureFlagEnabled("SVC_NEW_NOTIFICATIONS_SCREEN");
  return isNew ? <NewNotificationScreen /> : <OlderNotificationScreen />;
}
