/*
 * Runs the card network's checkout in a web view that fills the screen and reports how it ended.
 * The page that ucsHtml builds posts one kind of message, which onMessage checks and turns into
 * onEnd with a transaction ID or into onFailed. The modal doesn't close itself: it is visible for
 * as long as it is mounted, so the owner has to remove it after either call.
 */
import { logger } from "@quarvel/core/logger";
import { getNativeMessageFromEvent, maySend } from "@quarvel/frame/web/messages";
import { WebFuncName, WebModules } from "@quarvel/frame/web/types";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { WebView, type WebViewMessage } from "@quarvel/platform/web-view";
import { ModalWindow } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { LightColor, Space } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { Pressable, StatusBar, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { text } from "../texts";
import { ucsConfig, ucsHtml } from "./ucs";
import { type OnCheckoutEnd, transactionOf } from "./webCheckout";

interface UCSModalProps {
  amount: string;
  onEnd: OnCheckoutEnd;
  onFailed: () => void;
}

/** The card network's checkout over the whole screen. Its page is light in both schemes. */
export function UCSModal({ amount, onEnd, onFailed }: UCSModalProps) {
  const { top, bottom } = useSafeAreaInsets();
  // Keeps the same source object between renders. A new one each time could make the web view load
  // the page again and lose a checkout in progress.
  const source = useMemo(() => ({ html: ucsHtml(amount) }), [amount]);
  const { ucsBgColor, ucsCancelText } = ucsConfig();
  const title = text("methodChoice.clickToPay");
  // Shared by the cancel button and the system's request to close, such as Android's back button.
  // Ending with undefined means that no card is asked for and no failure is shown.
  const cancel = () => onEnd(undefined);

  function onMessage(event: WebViewMessage) {
    // The sender's address is checked before the message is parsed, so content from a page that
    // may not send isn't read at all.
    if (!maySend(event.url, WebModules.MASTER_CARD, true)) return;
    try {
      const message = getNativeMessageFromEvent(event);
      // Messages for other modules or functions are ignored without ending the checkout, and so is
      // an event that yields no message.
      if (message?.module !== WebModules.MASTER_CARD || message.functionName !== WebFuncName.CLICK_2_PAY)
        return;
      // The page sends failed when the network's script didn't define ClickToPay. Any other answer
      // ends the checkout, and one without a transactionId string counts as leaving, since
      // transactionOf gives undefined for it.
      if (message.data?.failed) onFailed();
      else onEnd(transactionOf(message));
    } catch {
      logger.warn("The click-to-pay page sent something that is no message");
    }
  }

  // The insets are applied by hand because the modal covers the whole screen, including the areas
  // under the status bar and the home indicator. The dark status bar content and the light link
  // colour are fixed to suit the page, whatever the app's scheme.
  return (
    <ModalWindow accessibilityLabel={title} animationType="slide" isVisible onRequestClose={cancel}>
      <View style={[styles.page, { backgroundColor: ucsBgColor, paddingTop: top, paddingBottom: bottom }]}>
        <StatusBar barStyle="dark-content" />
        <Pressable accessibilityRole="button" onPress={cancel} style={styles.cancel}>
          <Text
            customStyle={{ color: LightColor.textLink }}
            styleName="bodyBaseMedium"
            text={ucsCancelText}
          />
        </Pressable>
        <HiddenFromReplay style={styles.page}>
          <WebView accessibilityLabel={title} onError={onFailed} onMessage={onMessage} source={source} />
        </HiddenFromReplay>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cancel: { minHeight: 56, alignSelf: "flex-start", justifyContent: "center", paddingHorizontal: Space.lg },
});
