/*
 * Explains why signing in helps and offers a button that starts the login sequence. It takes no
 * props and keeps no state, and the button's handler is wrapped so that the press event is not
 * passed on as an argument.
 */
import { doorwayTestIds } from "@quarvel/features/assistant/bubbles";
import { loginModule } from "@quarvel/frame/login/module";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";

export function SignInInvitation() {
  return (
    <View style={styles.invitation}>
      <Text styleName="bodySmRegular" text={text("assistantScreens.signIn.message")} />
      <Button
        testID={doorwayTestIds.SignInButton}
        label={text("assistantScreens.signIn.button")}
        onPress={() => loginModule.startLoginSequence()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ invitation: { gap: Space.md } });
