/*
 * Registers the account screen and a profile button that leads the headers, with both loaded on
 * demand. The screen hides that button in its own header, where the customer has already arrived.
 */
import { HeaderButtonsMap } from "@quarvel/frame/navigation/headers/registry";
import { register } from "@quarvel/frame/register";
import { ACCOUNT_SCREEN } from "./names";
import { title } from "./titles";

export default {
  init() {
    register.headerButton(HeaderButtonsMap.PROFILE, () => import("./ProfileButton"));
    register.screen(ACCOUNT_SCREEN, {
      at: "root",
      load: () => import("./screens/AccountScreen"),
      header: () => ({
        title: title("accountTitles.account"),
        headerButtonsOptions: { [HeaderButtonsMap.PROFILE]: { hideButton: true } },
      }),
    });
  },
};
