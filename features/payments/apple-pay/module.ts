/*
 * Registers a loader for the web messages of Apple Pay, which imports their handler when it is
 * called and not at start-up.
 */
import { register } from "@quarvel/frame/register";
import { WebModules } from "@quarvel/frame/web/types";

export const ApplePayModule = {
  init() {
    register.webMessage(WebModules.APPLE_PAY, () =>
      import("./webFlow").then((file) => file.handleApplePayWebFlow),
    );
  },
};
