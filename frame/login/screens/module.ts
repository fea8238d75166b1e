import {
  startUnsupportedCustomerHandOffFlow,
  unsupportedCustomerHandOffScreen,
} from "@quarvel/frame/login/handoff";
import { loginModule } from "@quarvel/frame/login/module";
import { registerRootScreens } from "@quarvel/frame/navigation/root";
import { loginAnimationManager } from "./loginAnimationManager";

/** Starts the login with all its screens; the app starts it once, when links and web pages can be followed. */
export const loginScreensModule = {
  init(): void {
    registerRootScreens(unsupportedCustomerHandOffScreen);
    loginModule.setConfig({ startUnsupportedCustomerHandOffFlow });
    void loginAnimationManager.init();
    loginModule.init();
  },
};
