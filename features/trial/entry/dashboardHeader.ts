/*
 * Builds the dashboard's header from two answers: whether the newer trial is enabled and whether
 * somebody is signed in.
 */
import { isTryQuarvelV2Enabled } from "@quarvel/features/trial/state";
import { flatBackground } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { title } from "./titles";

const hidden = { hideButton: true };

/** The profile stays: where the dashboard greets in the place of the sign-in, it alone leads there. */
const SIGNED_OUT_BUTTONS: HeaderOptions["headerButtonsOptions"] = {
  search: hidden,
  chat: hidden,
  kindrel: hidden,
  messageCenter: hidden,
  settings: hidden,
};

export function tryQuarvelDashboardOptionsBuilder(isLoggedIn: boolean): HeaderOptions {
  const common: HeaderOptions = {
    headerShown: true,
    headerBackground: flatBackground("FLOATING_CARD", { elevation: 0 }),
    headerBackButtonOptions: { labelVisible: false },
  };
  // The older header is the same signed in or out. The empty chat entry comes after the spread and
  // so replaces the hidden one; before it, chat would stay hidden.
  if (!isTryQuarvelV2Enabled())
    return { ...common, title: "", headerButtonsOptions: { ...SIGNED_OUT_BUTTONS, chat: {}, cart: {} } };
  // Signed in, the header has a way back and no buttons; signed out, it is the other way round,
  // with the profile left among the buttons.
  return {
    ...common,
    title: title("trialDashboard.trialHeader"),
    headerBackButtonShown: isLoggedIn,
    headerButtonsOptions: isLoggedIn ? { hideAllButtons: true } : SIGNED_OUT_BUTTONS,
  };
}
