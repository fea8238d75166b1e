/*
 * Renders the pop-up that asks whether to leave or stay, worded by the arrangement's labels. It
 * holds no state: visible comes from the owner, and the answer goes back through a callback.
 */
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { useLabel } from "../labels";
import { paymentArrangementPopUpModalTestIds as ids } from "../testIds";

/**
 * Neither callback hides the pop-up by itself. The owner has to set visible to false in response,
 * as PaymentArrangementConfirmation does by clearing its held step.
 */
interface PopUpProps {
  visible: boolean;
  onLeave: () => void;
  onStay: () => void;
}

/** Asks before a date that is not confirmed gets lost. */
export function PaymentArrangementPopUpModal({ visible, onLeave, onStay }: PopUpProps) {
  const label = useLabel();
  // Closing the pop-up without an answer counts as staying, so dismissing it doesn't lose the
  // date.
  return (
    <Modal
      variation="popup"
      size="medium"
      visible={visible}
      accessibilityLabel={label("leaveTitle")}
      onClose={onStay}
      showActionButtons
      primaryButton={{ text: label("leaveCTA"), onPress: onLeave }}
      secondaryButton={{ text: label("stayCTA"), onPress: onStay }}
    >
      <View testID={ids.popUpModal} style={styles.words}>
        <Text
          testID={ids.popUpTitle}
          role="heading"
          styleName="headingMdBold"
          text={label("leaveTitle")}
          customStyle={styles.centred}
        />
        <Text
          testID={ids.bodyText}
          styleName="bodyBaseRegular"
          text={label("leaveBody")}
          customStyle={styles.centred}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ words: { gap: Space.xs }, centred: { textAlign: "center" } });
