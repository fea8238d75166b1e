import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { ModalHeader } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import { QuarvelActionSheet, SheetManager } from "@quarvel/ui/library/sheet";
import { StyleSheet, View } from "react-native";
import { AddressForm } from "./AddressForm";
import type { ServiceAddress } from "./address";
import { text } from "./texts";

export const ADDRESS_EDIT_SECTION_ACTION_SHEET = "ADDRESS_EDIT_SECTION_ACTION_SHEET";

export const changeShippingAddressSheetTestId = getGeneratedTestID(
  "changeShippingAddressSheet",
  "changeShippingAddressSheet",
  "Action sheet",
);

const close = () => SheetManager.hide(ADDRESS_EDIT_SECTION_ACTION_SHEET);

export function ChangeShippingAddressSheet({ onChosen }: { onChosen: (address: ServiceAddress) => void }) {
  // A new address draws the page anew, and this sheet with it: it slides away first.
  async function choose(address: ServiceAddress) {
    await close();
    onChosen(address);
  }

  return (
    <QuarvelActionSheet
      id={ADDRESS_EDIT_SECTION_ACTION_SHEET}
      gestureEnabled
      testID={changeShippingAddressSheetTestId}
      accessibilityLabel={text("shopAddress.another")}
    >
      <View style={styles.body}>
        <ModalHeader title={text("shopAddress.another")} onClose={close} />
        <AddressForm onChosen={choose} />
      </View>
    </QuarvelActionSheet>
  );
}

// As high as with its suggestions, so that the field stays put when they come.
const styles = StyleSheet.create({
  body: { minHeight: 540, gap: Space.lg, paddingHorizontal: Space.lg, paddingBottom: Space.lg },
});
