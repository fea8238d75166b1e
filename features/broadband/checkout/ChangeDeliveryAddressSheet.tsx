/*
 * Asks for a delivery address in an action sheet and sends it through `useChangeDeliveryAddress`.
 * The form hands its address to `changeAddress`, and the hook's state then locks the sheet, puts a
 * message above the form or, on success, closes the sheet. Closing runs the hook's `reset`, so the
 * next opening starts without the last message.
 */
import { setTestID } from "@quarvel/core/utils/pure";
import { AddressForm, AddressType } from "@quarvel/features/shop/address";
import type { Reason } from "@quarvel/frame/failure-words";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { ModalHeader } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import { QuarvelActionSheet, SheetManager } from "@quarvel/ui/library/sheet";
import { StyleSheet, View } from "react-native";
import type { DeliveredCart, DeliveryAddressRecord } from "./records";
import { text } from "./texts";
import { ChangeDeliveryAddressTransactionState, useChangeDeliveryAddress } from "./useChangeDeliveryAddress";

export const changeDeliveryAddressModalActionSheetTestId = setTestID(
  "changeDeliveryAddress",
  "modal",
  "actionSheet",
);

/**
 * The sheet is mounted under this id, and `show` and `hide` find it by the same one.
 */
export const CHANGE_DELIVERY_ADDRESS_SHEET = "CHANGE_DELIVERY_ADDRESS_SHEET";

const close = () => SheetManager.hide(CHANGE_DELIVERY_ADDRESS_SHEET);

interface ChangeDeliveryAddressSheetProps extends DeliveredCart {
  /** Without an address nobody knows where the order goes, until the customer has said it again. */
  onChanged: (address: DeliveryAddressRecord | undefined) => void;
}

/** Asks for another place to deliver to. What was typed stays until it has been accepted. */
export function ChangeDeliveryAddressSheet({ onChanged, ...cart }: ChangeDeliveryAddressSheetProps) {
  // `cart` is what remains of the props: the ids that go into the request beside the address.
  const { changeAddress, state, isOpen, reason, reset } = useChangeDeliveryAddress(cart, onChanged, close);
  // While this holds, the header has no close handler and the form is busy, so that the sheet is
  // still there to tell how the request ended.
  const isSaving = state === PENDING;
  return (
    <QuarvelActionSheet
      id={CHANGE_DELIVERY_ADDRESS_SHEET}
      gestureEnabled
      isSaving={isSaving}
      onClose={reset}
      testID={changeDeliveryAddressModalActionSheetTestId}
      accessibilityLabel={text("broadbandCheckout.sheetTitle")}
    >
      <View style={styles.body}>
        <ModalHeader
          title={text("broadbandCheckout.sheetTitle")}
          onClose={isSaving ? undefined : () => void close()}
        />
        <Problem state={state} isOpen={isOpen} reason={reason} />
        <AddressForm
          addressType={AddressType.SHIPPING_ADDRESS}
          buttonLabel={text("broadbandCheckout.save")}
          isBusy={isSaving}
          onChosen={changeAddress}
        />
      </View>
    </QuarvelActionSheet>
  );
}

/**
 * Stands below the component that uses it, which works because components read it when they
 * render, after the module has run.
 */
const { PENDING, FAILURE, FAILURE_INVALID_ADDRESS } = ChangeDeliveryAddressTransactionState;

interface ProblemProps {
  state: ChangeDeliveryAddressTransactionState;
  /**
   * It is the outcome that is open, not the sheet: the service may have taken the address although
   * no success came back.
   */
  isOpen: boolean;
  reason?: Reason;
}

/**
 * Words in `reason` win over our own, title and text each for itself: a reason with only a text
 * keeps our header.
 */
function Problem({ state, isOpen, reason }: ProblemProps) {
  if (state !== FAILURE && state !== FAILURE_INVALID_ADDRESS) return null;
  const failure = isOpen ? "unsure" : "failed";
  // A refusal as invalid wins over an open outcome. The result is also a key: `unsure` reads
  // `broadbandCheckout.unsure` and `broadbandCheckout.unsureText`.
  const problem = state === FAILURE_INVALID_ADDRESS ? "invalid" : failure;
  return (
    <InlineMessage
      isSpoken
      preset="urgent"
      showBackplate
      header={reason?.title || text(`broadbandCheckout.${problem}`)}
      message={reason?.text || text(`broadbandCheckout.${problem}Text`)}
    />
  );
}

// As high as with its suggestions, so that the field stays put when they come.
const styles = StyleSheet.create({
  body: { minHeight: 540, gap: Space.lg, paddingHorizontal: Space.lg, paddingBottom: Space.lg },
});
