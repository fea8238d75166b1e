import { getAppDispatch } from "@quarvel/core/store";
import {
  CHANGE_DELIVERY_ADDRESS_SHEET,
  ChangeDeliveryAddressSheet,
} from "@quarvel/features/broadband/checkout";
import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import { setDeliveryLines } from "@quarvel/features/wbb/feed";
import { Button } from "@quarvel/ui/design-system/button";
import { useUnlessHeld } from "@quarvel/ui/design-system/press";
import { Space } from "@quarvel/ui/design-system/tokens";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { createEditShippingAddressLinkClickAnalyticIDs } from "../analyticsIds";
import type { WbbCartName } from "../records";
import { text } from "../texts";

const LINE_IDS = ["addressLineOneTestId", "addressLineTwoTestId"];

interface DeliveryAddressProps {
  cartName: WbbCartName;
  lines: string[];
}

/** Where the gateway goes, and the way to change it. */
export function DeliveryAddress({ cartName, lines }: DeliveryAddressProps) {
  const { linkClick } = useWbbAnalytics();

  const change = useUnlessHeld(() => {
    linkClick(createEditShippingAddressLinkClickAnalyticIDs());
    void SheetManager.show(CHANGE_DELIVERY_ADDRESS_SHEET);
  });

  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Words isTitle styleName="headingSmBold" text={text("wbbCheckout.delivery")} />
        {(lines.length ? lines : [text("wbbCheckout.noDelivery")]).map((line, index) => (
          <Words
            testID={LINE_IDS[index]}
            key={line}
            styleName="bodyBaseRegular"
            color="textBodySubtle"
            text={line}
          />
        ))}
      </View>
      <Button
        variant="frameless"
        size="small"
        label={text("wbbCheckout.change")}
        style={styles.change}
        onPress={change}
      />
      <ChangeDeliveryAddressSheet
        {...cartName}
        onChanged={(address) =>
          getAppDispatch()(setDeliveryLines(address ? [address.street, address.cityStateZipCode] : []))
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", gap: Space.sm },
  words: { flex: 1, gap: Space._3Xs },
  change: { paddingHorizontal: 0 },
});
