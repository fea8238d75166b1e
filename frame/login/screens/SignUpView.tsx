/*
 * Shows the sign-in screen's buttons and starts what they stand for. The login state locks the
 * sign-in button, while the trial's hooks and a feature flag decide which trial button appears, if
 * one does. Except for the trial's start, a press first reports the click with the translated
 * label and then acts.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import {
  sendGotoDashboardLinkClick,
  sendSignInLinkClick,
  sendSignUpLinkClick,
} from "@quarvel/frame/login/analytics";
import { loginModule } from "@quarvel/frame/login/module";
import { trial } from "@quarvel/frame/login/trial";
import { LoginState } from "@quarvel/frame/login/types";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { NavigationTabs } from "@quarvel/frame/navigation/screen-names";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { btnTextsTestIds, loginTestids } from "./testIds";
import { translate } from "./texts";

/**
 * Can be taken out of its object because the function doesn't use `this`.
 */
const { getBtnTextTestId } = btnTextsTestIds;

/** The ways in: as a customer, into a trial, or to become a customer. */
export function SignUpView() {
  const loginState = loginModule.useLoginState();
  const isTrialOffered = useFeatureFlagEnabled("SVC_ACCR_TRYQUARVEL_ENABLED");
  const { useHasTrialActivated, useIsOffered, openDashboard, start } = trial();
  const isTrialActivated = useHasTrialActivated();
  const canBeginTrial = useIsOffered();
  // The automatic login at the start counts too, so the button spins and can't begin a second
  // sequence beside it. The other buttons stay usable meanwhile.
  const isSigningIn = loginState === LoginState.LOGGING_IN || loginState === LoginState.CHECK_AUTO_LOGIN;

  // A running trial gets the dashboard button whatever the flag says. The offer to try needs the
  // flag, useIsOffered and no running trial, so the two trial buttons never stand together.
  return (
    <View style={styles.buttons} testID={loginTestids.signUpWrapper}>
      <Button
        label={translate("signIn.signIn")}
        disabled={isSigningIn}
        showSpinner={isSigningIn}
        testID={loginTestids.signInBtn}
        labelTestID={getBtnTextTestId("signIn")}
        onPress={() => {
          // The label is sent as the customer sees it, so the reported text changes with the app's
          // language.
          sendSignInLinkClick(translate("signIn.signIn"));
          loginModule.startLoginSequence();
        }}
      />
      {isTrialActivated && (
        <Button
          variant="secondary"
          label={translate("signIn.dashboard")}
          testID={loginTestids.gotoDashboardBtn}
          labelTestID={getBtnTextTestId("dashboard")}
          onPress={() => {
            sendGotoDashboardLinkClick(translate("signIn.dashboard"));
            openDashboard();
          }}
        />
      )}
      {isTrialOffered && canBeginTrial && !isTrialActivated && (
        <Button
          label={translate("signIn.tryQuarvel")}
          testID={loginTestids.signInBtn}
          labelTestID={getBtnTextTestId("tryQuarvel")}
          onPress={start}
        />
      )}
      <Button
        variant="secondary"
        label={translate("signIn.signUp")}
        testID={loginTestids.signUpBtn}
        labelTestID={getBtnTextTestId("signUp")}
        onPress={() => {
          // Becoming a customer leads to a shop tab and starts no login.
          sendSignUpLinkClick(translate("signIn.signUp"));
          rootNavigation.navigate(NavigationTabs.SHOP_MAKEOVER);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { minHeight: 145, gap: Space.sm, justifyContent: "center" },
});
