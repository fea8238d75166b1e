import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import type { OrderProblem } from "./useOrder";

interface OrderFooterProps {
  problem?: OrderProblem;
  /** It no longer comes to what the page said at first. */
  hasNewTotal: boolean;
  priceMonthly?: string;
  /** Nothing where nothing is due. */
  priceToday?: string;
  isBusy: boolean;
  onOrder: () => void;
}

/** What it comes to, beside the button that orders it. */
export function OrderFooter(props: OrderFooterProps) {
  const { problem, hasNewTotal, priceMonthly, priceToday, isBusy, onOrder } = props;
  return (
    <>
      {problem && <InlineMessage isSpoken preset="urgent" {...problem} />}
      {hasNewTotal && <InlineMessage isSpoken preset="warning" message={text("wbbCheckout.newTotal")} />}
      <View style={styles.price}>
        <View>
          <Words styleName="legalRegular" color="textBodySubtle" text={text("wbbCheckout.monthly")} />
          <Words styleName="headingMdBold" text={priceMonthly} />
        </View>
        <Words
          styleName="bodySmRegular"
          color="textBodySubtle"
          text={text("wbbCheckout.dueToday", { price: priceToday || "$0.00" })}
        />
      </View>
      <Button label={text("wbbCheckout.placeOrder")} showSpinner={isBusy} onPress={onOrder} />
    </>
  );
}

const styles = StyleSheet.create({
  price: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    alignItems: "flex-end",
    gap: Space.xs,
  },
});
