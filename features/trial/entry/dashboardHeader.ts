import { featureFlagsManager } from "@quarvel/core/flags";
import { isTryQuarvelV2Enabled } from "@quarvel/features/trial/state";
import { flatBackground } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { title } from "./titles";

const hidden = { hideButton: true };

/** Where the dashboard greets in the place of the sign-in, only this button leads to it. */
const signedOutButtons = (): HeaderOptions["headerButtonsOptions"] => ({
  ...{ search: hidden, chat: hidden, kindrel: hidden, messageCenter: hidden, cart: hidden },
  // The gear stays away by itself where the profile leads to the settings.
  ...(!featureFlagsManager.getFeatureFlag("SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER") && { profile: hidden }),
});

export function tryQuarvelDashboardOptionsBuilder(isLoggedIn: boolean): HeaderOptions {
  const common: HeaderOptions = {
    headerShown: true,
    headerBackground: flatBackground("FLOATING_CARD", { elevation: 0 }),
    headerBackButtonOptions: { labelVisible: false },
  };
  if (!isTryQuarvelV2Enabled())
    return { ...common, title: "", headerButtonsOptions: { search: hidden, cart: {}, chat: {} } };
  return {
    ...common,
    title: title("trialDashboard.trialHeader"),
    headerBackButtonShown: isLoggedIn,
    headerButtonsOptions: isLoggedIn ? { hideAllButtons: true } : signedOutButtons(),
  };
}
