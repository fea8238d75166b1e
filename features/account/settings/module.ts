/*
 * Registers the settings page with the frame: the link that opens it, the screen with its header,
 * and its cards. The page and the link's handler are imported on demand. The header is
 * transparent, so the screen starts with a parameter that asks for padding of the header's height.
 */
import { NativeUrl } from "@quarvel/core/types";
import { AccountSettingsScreens, APPLICATION_SETTINGS_CARDS } from "@quarvel/features/account/names";
import { flatBackground } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { register } from "@quarvel/frame/register";
import { title } from "./titles";

const accountSettingsOptionsBuilder = (): HeaderOptions => ({
  title: title("accountSettingsTitles.Settings"),
  headerShown: true,
  headerTransparent: true,
  headerBackground: flatBackground("FLOATING_CARD", {}),
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false },
  headerRightShown: false,
});

export const AccountSettingsModule = {
  init() {
    register.nativeUrl(NativeUrl.ACCOUNT_SETTINGS, () =>
      import("@quarvel/features/account/links").then((links) => links.openAccountSettings),
    );
    register.screen(AccountSettingsScreens.ACCOUNT_SETTINGS_PAGE, {
      at: "root",
      load: () => import("./AccountSettingsPage"),
      header: accountSettingsOptionsBuilder,
      initialParams: { addHeaderHeightPadding: true },
    });
    // One component serves the three card names. They differ in the items they are given, so a
    // further section needs just its name in that list.
    for (const name of APPLICATION_SETTINGS_CARDS)
      register.pageBuilderCard(name, () => import("./AccountSettingsAndOptionsSectionCard"));
  },
};
