/*
 * Draws the footer of the settings page: a sign-out button for a signed-in customer, a sign-in
 * button otherwise. The login module supplies both the state and the two actions, so a press
 * changes the state that decides which button is drawn.
 */
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState, LogOutReason } from "@quarvel/frame/login/types";
import type { PageFooterProps } from "@quarvel/frame/pages/page-builder/page";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { AccountSettingsTestIds } from "./testIds";
import { text } from "./texts";

/** A customer's way out, and a guest's way in. Where it stood before the rows come, they would be pressed in its place. */
export function SignOutButton({ isLoading }: Partial<PageFooterProps>) {
  // Both hooks stand before the early return, because React needs the same hooks in the same order
  // on each render.
  const state = loginModule.useLoginState();
  const isSigningOut = loginModule.useIsSigningOut();
  // A state that is neither LOGGED_IN nor LOGGED_OUT keeps the sign-in button and sets its spinner
  // going.
  if (isLoading) return null;
  return (
    <View style={styles.place}>
      {state === LoginState.LOGGED_IN ? (
        <Button
          variant="secondary"
          label={text("accountSettings.signOut")}
          testID={AccountSettingsTestIds.SignOutButton}
          showSpinner={isSigningOut}
          onPress={() => loginModule.logout(LogOutReason.LOGOUT_MORE_TAB)}
        />
      ) : (
        <Button
          label={text("accountSettings.signIn")}
          testID={AccountSettingsTestIds.SignInButton}
          showSpinner={state !== LoginState.LOGGED_OUT}
          onPress={() => loginModule.startLoginSequence()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginHorizontal: Space.lg, marginTop: Space.xl, marginBottom: Space._3Xl },
});
