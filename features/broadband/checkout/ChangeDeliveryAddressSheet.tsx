import { setTestID } from "@quarvel/core/utils/pure";
import { AddressForm, AddressType } from "@quarvel/features/shop/address";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { ModalHeader } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import { QuarvelActionSheet, SheetManager } from "@quarvel/ui/library/sheet";
import { StyleSheet, View } from "react-native";
import type { DeliveryAddressRecord } from "./records";
import { text } from "./texts";
import { ChangeDeliveryAddressTransactionState, useChangeDeliveryAddress } from "./useChangeDeliveryAddress";

export const changeDeliveryAddressModalActionSheetTestId = setTestID(
  "changeDeliveryAddress",
  "modal",
  "actionSheet",
);

export const CHANGE_DELIVERY_ADDRESS_SHEET = "CHANGE_DELIVERY_ADDRESS_SHEET";

const close = () => SheetManager.hide(CHANGE_DELIVERY_ADDRESS_SHEET);

interface ChangeDeliveryAddressSheetProps {
  cartId: string | undefined;
  onChanged: (address: DeliveryAddressRecord) => void;
}

/** Asks for another place to deliver to. What was typed stays until it has been accepted. */
export const ChangeDeliveryAddressSheet = (props: ChangeDeliveryAddressSheetProps) => (
  <QuarvelActionSheet
    id={CHANGE_DELIVERY_ADDRESS_SHEET}
    gestureEnabled
    testID={changeDeliveryAddressModalActionSheetTestId}
    accessibilityLabel={text("broadbandCheckout.sheetTitle")}
  >
    <Content {...props} />
  </QuarvelActionSheet>
);

function Content({ cartId, onChanged }: ChangeDeliveryAddressSheetProps) {
  const { changeAddress, state } = useChangeDeliveryAddress(cartId, (address) => {
    onChanged(address);
    void close();
  });
  return (
    <View style={styles.body}>
      <ModalHeader title={text("broadbandCheckout.sheetTitle")} onClose={close} />
      <Problem state={state} />
      <AddressForm
        addressType={AddressType.SHIPPING_ADDRESS}
        buttonLabel={text("broadbandCheckout.save")}
        isBusy={state === ChangeDeliveryAddressTransactionState.PENDING}
        onChosen={changeAddress}
      />
    </View>
  );
}

function Problem({ state }: { state: ChangeDeliveryAddressTransactionState }) {
  const isInvalid = state === ChangeDeliveryAddressTransactionState.FAILURE_INVALID_ADDRESS;
  if (!isInvalid && state !== ChangeDeliveryAddressTransactionState.FAILURE) return null;
  return (
    <View role="alert">
      <InlineMessage
        preset="urgent"
        showBackplate
        header={text(isInvalid ? "broadbandCheckout.invalid" : "broadbandCheckout.failed")}
        message={text(isInvalid ? "broadbandCheckout.checkIt" : "broadbandCheckout.tryAgain")}
      />
    </View>
  );
}

// As high as with its suggestions, so that the field stays put when they come.
const styles = StyleSheet.create({
  body: { minHeight: 540, gap: Space.lg, paddingHorizontal: Space.lg, paddingBottom: Space.lg },
});
