/*
 * Registers the older home tab and its cards under the names by which they are looked up. The
 * screens and cards are imported lazily, while the welcome card's placeholder comes with this
 * module.
 */
import { IS_IOS } from "@quarvel/core/utils/pure";
import { WELCOME_CENTER_CARD_NAME } from "@quarvel/frame/pages/skeleton-page/account-overview";
import { register } from "@quarvel/frame/register";
import { WELCOME_CARD_REGISTRATION_KEY } from "./names";
import { WelcomeCenterPlaceholder } from "./welcome-center/WelcomeCenterGround";

const WirelessDeviceModule = {
  init() {
    register.skeletonCard("SMR_FOR_YOU_CARD", () => import("./for-you/ForYouCarouselCard"));
    // Only iOS announces the wireless sign-in; elsewhere nothing is registered for it.
    if (IS_IOS) register.atSignIn(() => import("./announceWirelessLogin"));
  },
};

export default {
  init() {
    register.tabStack("homeClassic", () => import("./HomeTabStackScreen"));
    // One component and one placeholder serve both names: the card's own and the template's.
    for (const name of [WELCOME_CENTER_CARD_NAME, WELCOME_CARD_REGISTRATION_KEY]) {
      register.skeletonCard(name, () => import("./welcome-center/WelcomeCenter"), WelcomeCenterPlaceholder);
    }
    register.skeletonCard("SLIM_ONBOARDING_CARD", () => import("./OnboardingCard"));
    WirelessDeviceModule.init();
  },
};
