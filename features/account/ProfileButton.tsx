/*
 * Shows the profile button in the header and lets the login state choose what it does. The state
 * is read through a hook while rendering, and the label and the press handler both follow from
 * that one value, so they cannot disagree.
 */
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import {
  BaseHeaderButton,
  generateHeaderButtonTestID,
  type HeaderButtonOptions,
  HeaderButtonsMap,
} from "@quarvel/frame/navigation/headers/buttons";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ACCOUNT_SCREEN } from "./names";
import { text } from "./texts";
import { title } from "./titles";

const openAccount = () => rootNavigation.navigate(ACCOUNT_SCREEN);
const signIn = () => loginModule.startLoginSequence();

/** Opens the customer's account from the header, for visitors after they signed in. */
export default function ProfileButton(options: HeaderButtonOptions) {
  // Any state other than LOGGED_IN counts as signed out here, so during such a state the button
  // offers the sign-in.
  const isSignedIn = loginModule.useLoginState() === LoginState.LOGGED_IN;
  return (
    <BaseHeaderButton
      options={options}
      defaultOptions={{
        Icon: MyQuarvelIcons.PersonalCircleSM,
        headerButtonKey: HeaderButtonsMap.PROFILE,
        testID: generateHeaderButtonTestID("profile"),
        accessibilityLabel: isSignedIn ? title("accountTitles.account") : text("account.signIn"),
        pressHandler: isSignedIn ? openAccount : signIn,
      }}
    />
  );
}
