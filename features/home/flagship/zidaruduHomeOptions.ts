/*
 * Builds the header options of the home page: a greeting as the title over a transparent header,
 * with five of the buttons hidden.
 */
import { translate } from "@quarvel/core/i18n";
import { capitalize } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";
import type { HeaderButtonOptions, HeaderOptions } from "@quarvel/frame/navigation/headers/registry";

const hidden: HeaderButtonOptions = { hideButton: true };

/** The header greets the customer; only the account and the messages stay beside the greeting. */
export function zidaruduHomeOptionsBuilder(): HeaderOptions {
  const greeting = translate("headerTitles.WelcomeMessage");
  // If the accounts, the profile or the first name is missing, the greeting stands alone; "jane"
  // adds ", Jane" to it.
  const firstName = loginModule.getUserProfileAccounts()?.profile?.firstName;
  return {
    title: firstName ? `${greeting}, ${capitalize(firstName)}` : greeting,
    headerShown: true,
    headerRightShown: true,
    headerTransparent: true,
    headerButtonsOptions: { search: hidden, chat: hidden, kindrel: hidden, settings: hidden, cart: hidden },
  };
}
