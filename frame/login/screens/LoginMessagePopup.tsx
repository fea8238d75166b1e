import { sendAutomaticLogoutAnalyticsEvent } from "@quarvel/frame/login/analytics";
import { type LoginMessage, loginMessages, loginModule } from "@quarvel/frame/login/module";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import { Modal, View } from "react-native";
import { translate } from "./texts";

const close = () => {
  loginMessages.value = undefined;
};

/** Tells the customer why they are not signed in, and offers the way back. */
export function LoginMessagePopup() {
  const message = loginMessages.useValue();

  useEffect(() => {
    if (message?.kind === "sessionExpired") sendAutomaticLogoutAnalyticsEvent();
  }, [message]);

  const styles = useStyles();
  if (!message) return null;
  const { primaryButton, secondaryButton } = buttonsOf(message);
  return (
    <Modal transparent animationType="fade" onRequestClose={close}>
      <View style={styles.scrim}>
        <View style={styles.popup} accessibilityViewIsModal>
          <Text
            styleName="headingLgBold"
            accessibilityRole="header"
            text={translate(`loginMessage.${message.kind}.title`)}
          />
          <Text styleName="bodyBaseRegular" text={translate(`loginMessage.${message.kind}.text`)} />
          <Button label={primaryButton.text} onPress={primaryButton.onPress} />
          {secondaryButton && (
            <Button variant="secondary" label={secondaryButton.text} onPress={secondaryButton.onPress} />
          )}
        </View>
      </View>
    </Modal>
  );
}

function buttonsOf(message: LoginMessage) {
  if (message.kind === "redButton") {
    const end = () => {
      close();
      message.onEnd();
    };
    return { primaryButton: { text: translate("loginMessage.redButton.end"), onPress: end } };
  }
  const signIn = () => {
    close();
    loginModule.startLoginSequence();
  };
  return {
    primaryButton: { text: translate("loginMessage.signIn"), onPress: signIn },
    secondaryButton: { text: translate("loginMessage.close"), onPress: close },
  };
}

const useStyles = getStylesWithColorsHook((colors) => ({
  scrim: { flex: 1, justifyContent: "center", padding: Space.lg, backgroundColor: colors.uiGenericScrim },
  popup: {
    gap: Space.sm,
    padding: Space.lg,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.uiContainersNested,
  },
}));
