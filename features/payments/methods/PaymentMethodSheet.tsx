/*
 * Puts the list of payment methods and the button for adding one into a bottom sheet. The parent
 * owns the visibility: closing the sheet by hand and finishing a choice both end in the same
 * onClose, which has to set isVisible to false.
 */
import { PAYMENT_METHOD_SELECTION_ACTION_SHEET } from "@quarvel/features/payments/model";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { AddMethodButton } from "./AddMethodButton";
import type { OnStepAside } from "./click-to-pay/useClickToPay";
import { type MethodOffer, PaymentMethods } from "./PaymentMethods";
import { listTestIds } from "./testIds";
import { text } from "./texts";

interface PaymentMethodSheetProps {
  offer: MethodOffer;
  isVisible: boolean;
  onClose: () => void;
  /**
   * Called when click-to-pay is about to open a web page that the sheet would cover. The promise
   * it passes settles when that visit is over and the card, if there is one, has been fetched.
   */
  onStepAside: OnStepAside;
  onAdd: () => void;
}

/** Where the older pages choose. */
export function PaymentMethodSheet({
  offer,
  isVisible,
  onClose,
  onStepAside,
  onAdd,
}: PaymentMethodSheetProps) {
  return (
    <Modal
      headerText={text("methodChoice.title")}
      isVisible={isVisible}
      modalCloseButtonTestId={listTestIds.paymentMethodCloseButtonTestId}
      onCloseModal={onClose}
      testID={PAYMENT_METHOD_SELECTION_ACTION_SHEET}
      variation="bottomSheet"
    >
      <PaymentMethods {...offer} onDone={onClose} onStepAside={onStepAside} />
      <View style={styles.add}>
        <AddMethodButton onPress={onAdd} />
      </View>
    </Modal>
  );
}

/**
 * The padding belongs to the button alone, because the full-width rows of the list bring their own
 * and draw their lines from edge to edge.
 */
const styles = StyleSheet.create({ add: { paddingHorizontal: Space.lg, paddingTop: Space.lg } });
