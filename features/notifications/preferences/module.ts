/*
 * Connects the notification settings to the app. `init` registers one screen under two names, with
 * the same loader and header, ties the native link to the first name, and gives the login module
 * its way to sync the device token.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { loginModule } from "@quarvel/frame/login/module";
import { NativeUrl } from "@quarvel/frame/navigation/links";
import { register } from "@quarvel/frame/register";
import { notificationScreenOptionsBuilder as header } from "./header";
import { NOTIFICATION_SETTINGS_SCREEN, NotificationSettingsScreensName } from "./names";

const { NotificationSettingsStackScreen } = NotificationSettingsScreensName;

export default {
  init() {
    // Imported on demand: the screen's code is asked for when `load` is called, not at start.
    const load = () => import("./screens/NotificationSettingsStackScreen");
    register.screen(NotificationSettingsStackScreen, { at: "root", load, header });
    register.screen(NOTIFICATION_SETTINGS_SCREEN, { at: ["root", "tabs"], load, header });
    register.screenLink(NativeUrl.NOTIFICATION_SETTINGS, NotificationSettingsStackScreen);

    loginModule.setConfig({
      async syncDeviceTokenWithNorvo() {
        // The push micro-service learns of a new token by the push registration.
        if (featureFlagsManager.getFeatureFlag("SVC_ENABLE_NOTIFICATION_PREFERENCES_WITH_PUSH_MS")) return;
        // The caller waits for the import but not for the sync itself, as `void` drops its result.
        void (await import("./services/syncDeviceToken")).syncDeviceToken();
      },
    });
  },
};
