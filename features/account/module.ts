import { registerTexts, translate } from "@quarvel/core/i18n";
import { HeaderButtonsMap, headerModule } from "@quarvel/frame/navigation/headers/buttons";
import { registerRootScreens } from "@quarvel/frame/navigation/root";
import { ACCOUNT_SCREEN } from "./accountScreenName";
import { ProfileButton } from "./ProfileButton";
import { en } from "./texts.en";
import { es } from "./texts.es";

export default {
  init() {
    registerTexts({ en, es });
    headerModule.registerButtonToHeader(HeaderButtonsMap.PROFILE, ProfileButton);
    registerRootScreens({
      name: ACCOUNT_SCREEN,
      options: () => ({
        title: translate("account.title"),
        headerButtonsOptions: { [HeaderButtonsMap.PROFILE]: { hideButton: true } },
      }),
      getComponent: () => import("./screens/AccountScreen").then((file) => file.AccountScreen),
    });
  },
};
