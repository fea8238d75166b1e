/*
 * Draws the popup for the message that stands in loginMessages, and nothing while that value is
 * undefined. The kind of message picks the title and text by key, while buttonsOf picks the
 * buttons and what they do. The buttons and the ways of dismissing go through close, which empties
 * the shared value and so takes the popup away.
 */
import { settings } from "@quarvel/core/config";
import { getFormattedUSSubscriberPhoneNumber } from "@quarvel/core/utils/pure";
import { sendAutomaticLogoutAnalyticsEvent } from "@quarvel/frame/login/analytics";
import { type LoginMessage, loginMessages, loginModule } from "@quarvel/frame/login/module";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { translate } from "./texts";

/**
 * A function, so the settings are read when the number is shown and not once at module load.
 */
const careNumber = () => getFormattedUSSubscriberPhoneNumber(settings.careNumber);

const close = () => {
  loginMessages.value = undefined;
};

/** Tells the customer why they are not signed in, and offers the way back. */
export function LoginMessagePopup() {
  const message = loginMessages.useValue();

  // Depends on the message object, so drawing again with the same message sends no second event.
  // It must stay above the early return, since React needs the hooks in the same order at every
  // rendering.
  useEffect(() => {
    if (message?.kind === "sessionExpired") sendAutomaticLogoutAnalyticsEvent();
  }, [message]);

  if (!message) return null;
  // With the red button the session ends in any case, by its one button.
  const turnAway = message.kind === "redButton" ? undefined : close;
  // A loginFailed message with the code "L356-403" shows the code and the care number; without a
  // code it shows the hint about the clock instead.
  return (
    <Modal
      variation="popup"
      visible
      size="small"
      onClose={turnAway}
      onBackdropPress={turnAway}
      showActionButtons
      {...buttonsOf(message)}
    >
      <View style={styles.texts}>
        <Text
          styleName="headingLgBold"
          accessibilityRole="header"
          text={translate(`loginMessage.${message.kind}.title`)}
        />
        <Text styleName="bodyBaseRegular" text={translate(`loginMessage.${message.kind}.text`)} />
        {isPerhapsTheClock(message) && (
          <Text styleName="bodyBaseRegular" text={translate("loginMessage.checkClock")} />
        )}
        {message.kind === "loginFailed" && message.code && (
          <>
            <Text styleName="bodyXsRegular" text={translate("loginMessage.code", { code: message.code })} />
            <Text
              styleName="bodyXsRegular"
              text={translate("loginMessage.callUs", { phone: careNumber() })}
            />
          </>
        )}
      </View>
    </Modal>
  );
}

/** A phone whose date is a year off takes every certificate for invalid, and the carrier never answers. */
const isPerhapsTheClock = (message: LoginMessage) =>
  message.kind === "unreachable" || (message.kind === "loginFailed" && !message.code);

/** Offline nobody gets in by a password either: pressed there, it would only cost the saved sign-in. */
const hasWayPast = (message: LoginMessage) =>
  message.kind !== "redButton" && message.kind !== "offline" && message.isSaved;

function buttonsOf(message: LoginMessage) {
  if (message.kind === "redButton") {
    // The message is cleared before onEnd runs. The other way round, a message set by onEnd would
    // be wiped out at once.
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
  const primaryButton = { text: translate("loginMessage.signIn"), onPress: signIn };
  // An unreachable message with isSaved true goes past this line and gets the password button; an
  // offline one stops here with "Close". The close icon below stands in for that missing button.
  if (!hasWayPast(message))
    return { primaryButton, secondaryButton: { text: translate("loginMessage.close"), onPress: close } };
  // The logout is awaited first, so that the new sequence doesn't start while the old sign-in is
  // still being given up.
  const signInAnew = async () => {
    close();
    await loginModule.logout();
    await loginModule.startLoginSequence();
  };
  return {
    primaryButton,
    secondaryButton: { text: translate("loginMessage.usePassword"), onPress: signInAnew },
    showCloseIcon: true,
  };
}

const styles = StyleSheet.create({
  texts: { gap: Space.xs, paddingBottom: Space.lg },
});
