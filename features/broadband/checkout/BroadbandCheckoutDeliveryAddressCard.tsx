/*
 * Shows where an order's equipment goes, or a row that asks for an address, and mounts the sheet
 * that both rows open. The logic hook decides which address is in force and tells the page; the
 * card draws that state. What the customer chooses in the sheet comes back through
 * `onAddressChange`, after which the hook decides again.
 */
import { SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { DeliveryAddress, NoDeliveryAddress } from "./addressRows";
import { CHANGE_DELIVERY_ADDRESS_SHEET, ChangeDeliveryAddressSheet } from "./ChangeDeliveryAddressSheet";
import type { BroadbandCheckoutDeliveryAddressCardProps } from "./records";
import { text } from "./texts";
import { useBroadbandCheckoutDeliveryAddressCardLogic } from "./useBroadbandCheckoutDeliveryAddressCardLogic";

/**
 * Adding and changing go through the same sheet, so one opener serves both rows.
 */
const openSheet = () => void SheetManager.show(CHANGE_DELIVERY_ADDRESS_SHEET);

/** Where the equipment will be shipped. */
export function BroadbandCheckoutDeliveryAddressCard(record: BroadbandCheckoutDeliveryAddressCardProps) {
  const { state, actions } = useBroadbandCheckoutDeliveryAddressCardLogic(record);
  // `withAddress.data` is the hook's choice, not the raw record: an address without an id has
  // become undefined here, so `{}` leads to the row that asks for one.
  const { withAddress, withoutAddress, cartId, serviceAddressId } = state;
  const styles = useStyles();
  // In both buttons `onPress` follows the spread, so a record can set labels and analytics but not
  // what a press does.
  return (
    <View style={styles.card}>
      <TextWithStyle
        styleName="headingSmBold"
        accessibilityRole="header"
        text={state.title || text("broadbandCheckout.title")}
        customStyle={styles.title}
      />
      {withAddress.data ? (
        <DeliveryAddress
          {...withAddress.data}
          button={
            withAddress.isFixed
              ? undefined
              : { text: text("broadbandCheckout.change"), ...withAddress.editButton, onPress: openSheet }
          }
        />
      ) : (
        <NoDeliveryAddress
          text={withoutAddress?.text || text("broadbandCheckout.add")}
          isErrorMode={state.emphasizeMissingData}
          button={{
            accessibilityLabel: text("broadbandCheckout.add"),
            ...withoutAddress?.addButton,
            onPress: openSheet,
          }}
        />
      )}
      <ChangeDeliveryAddressSheet {...{ cartId, serviceAddressId }} onChanged={actions.onAddressChange} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Spacing.XS, padding: Spacing.M, backgroundColor: colors.FULL_WIDTH_CARD },
  title: { color: colors.HIGH_EMPHASIS },
}));
