/*
 * Offers the buttons that start signing in and out, with a spinner while the session changes.
 */
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { Button } from "@quarvel/ui/design-system/button";
import { startLogin, startLogout } from "../links";
import { MoreTabLazyTestIds } from "../testIds";
import { text } from "../texts";

export function SignInButton({ testID = MoreTabLazyTestIds.SignInButton }: { testID?: string }) {
  // Every state but `LOGGED_OUT` counts as under way, so the spinner also shows if the button is
  // drawn for a signed-in customer.
  const isUnderWay = loginModule.useLoginState() !== LoginState.LOGGED_OUT;
  return <Button label={text("more.signIn")} testID={testID} showSpinner={isUnderWay} onPress={startLogin} />;
}

export const SignOutButton = () => (
  <Button
    variant="secondary"
    label={text("more.signOut")}
    testID={MoreTabLazyTestIds.SignOutButton}
    showSpinner={loginModule.useIsSigningOut()}
    onPress={startLogout}
  />
);
