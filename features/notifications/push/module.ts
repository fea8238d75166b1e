/*
 * Puts off loading and running the push registration until the main screen has been presented and
 * interactions are over. `init` and `sendTokens` each subscribe for themselves, and a failure to
 * load or run is logged.
 */
import { appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { afterInteractions } from "@quarvel/platform/app-state";

/** Nobody looks at a registration, so its code waits until the first page shows. */
function later(step: "init" | "sendTokens"): void {
  // The subscription stays open, so this flag keeps a later `true` from running the step again.
  // Each call of `later` has its own.
  let isDue = true;
  appConfig.mainScreenPresentedAfterLaunch$.subscribe((isPresented) => {
    if (!isPresented || !isDue) return;
    isDue = false;
    afterInteractions(() =>
      import("./PushNotificationRegistrationHandler")
        .then((file) => file.pushNotificationRegistrationHandler[step]())
        .catch((error) => logger.error("The push registration could not be loaded", error)),
    );
  });
}

export const pushModule = { init: () => later("init"), sendTokens: () => later("sendTokens") };
