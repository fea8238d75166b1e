/*
 * Draws the header's profile button and chooses its destination from the login state on each
 * render. The given options go to the base button beside the defaults set here.
 */
import { HeaderAnalyticsKey } from "@quarvel/core/analytics";
import { translate } from "@quarvel/core/tab-titles";
import { AccountLanderScreens, AccountSettingsScreens } from "@quarvel/features/account/names";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import {
  BaseHeaderButton,
  generateHeaderButtonTestID,
  type HeaderButtonOptions,
  HeaderButtonsMap,
} from "@quarvel/frame/navigation/headers/buttons";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { PersonCircleSvg } from "@quarvel/ui/icons/ds";

/** Leads a customer to their account, and everybody else to the settings, where they can sign in. */
export default function ProfileButton(options: HeaderButtonOptions) {
  // One state alone, LOGGED_IN, opens the account lander. The others go to the settings page,
  // whose footer offers the sign-in.
  const screen =
    loginModule.useLoginState() === LoginState.LOGGED_IN
      ? AccountLanderScreens.ACCOUNT_LANDER_STACK_SCREEN
      : AccountSettingsScreens.ACCOUNT_SETTINGS_PAGE;
  return (
    <BaseHeaderButton
      options={options}
      defaultOptions={{
        Icon: PersonCircleSvg,
        headerButtonKey: HeaderButtonsMap.PROFILE,
        analyticsProps: { headerAnalyticsKey: HeaderAnalyticsKey.PROFILE },
        testID: generateHeaderButtonTestID(HeaderButtonsMap.PROFILE),
        accessibilityLabel: translate("tabsAccessibilityLabels.Profile"),
        // The handler closes over the screen chosen in this render, so a press follows the login
        // state that was last drawn.
        pressHandler: () => rootNavigation.navigate(screen),
      }}
    />
  );
}
