/*
 * Asks whether the user really wants to leave the chat. Exit runs leaveChat through useSend, which
 * supplies the sending state and gets onRequestClose as its onSent callback. The caller owns
 * visible, so the dialog closes only when the caller acts on onRequestClose.
 */
import { useSend } from "@quarvel/core/sending";
import { until } from "@quarvel/core/utils/pure";
import { leaveChat } from "@quarvel/features/chat/conversation";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { text } from "./texts";

export function LeaveDialog({ visible, onRequestClose }: { visible: boolean; onRequestClose: () => void }) {
  const { send, isSending } = useSend(() => until(leaveChat()), { onSent: onRequestClose });
  // Close, backdrop and the stay button share this handler. While leaving is under way it is
  // undefined, so none of them can dismiss the dialog halfway through the request.
  const stay = isSending ? undefined : onRequestClose;
  return (
    <Modal
      variation="popup"
      visible={visible}
      accessibilityLabel={text("chatPage.leave.title")}
      onClose={stay}
      onBackdropPress={stay}
      showActionButtons
      primaryButton={{ text: text("chatPage.leave.exit"), onPress: send, showSpinner: isSending }}
      secondaryButton={{ text: text("chatPage.leave.stay"), onPress: stay, disabled: isSending }}
    >
      <View style={styles.words}>
        <Text
          role="heading"
          styleName="headingLgBold"
          text={text("chatPage.leave.title")}
          customStyle={styles.centred}
        />
        <Text
          styleName="bodyBaseRegular"
          text={text("chatPage.leave.message")}
          customStyle={styles.centred}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ words: { gap: Space.xs }, centred: { textAlign: "center" } });
