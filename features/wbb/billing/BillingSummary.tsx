/*
 * Lays out the monthly bill from texts that are already formatted: nothing is calculated here, and
 * a deduction arrives with its sign.
 */
import type { WbbBillingSummary } from "@quarvel/features/wbb/feed";
import { Hairline } from "@quarvel/ui/design-system/card";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { BillingDetailLine, MultiDiscountDetailLines, TotalBilling } from "./lines";
import { text } from "./texts";

/** What Velora costs each month, line by line. */
export function BillingSummary({ summary }: { summary: WbbBillingSummary }) {
  const { subTotal, taxes, discounts, detailedDiscounts, finalPrice } = summary;
  // An empty discounts text hides its line, and the double negation keeps a bare string out of the
  // View, as React Native wants strings inside Text. Subtotal and taxes keep their lines even when
  // empty. The detailed discounts depend on their own list, not on the sum above them.
  return (
    <View style={styles.bill}>
      <Words isTitle styleName="headingSmBold" text={text("wbbBilling.title")} />
      <BillingDetailLine text={text("wbbBilling.subtotal")} value={subTotal} />
      <BillingDetailLine text={text("wbbBilling.taxes")} value={taxes} />
      {!!discounts && (
        <BillingDetailLine text={text("wbbBilling.discounts")} value={discounts} valueColor="textSuccess" />
      )}
      <MultiDiscountDetailLines discounts={detailedDiscounts} />
      <Hairline />
      <TotalBilling
        title={text("wbbBilling.total")}
        price={finalPrice}
        perMonth={text("wbbBilling.perMonth")}
        perMonthVoice={text("wbbBilling.perMonthVoice")}
      />
    </View>
  );
}

const styles = StyleSheet.create({ bill: { gap: Space.sm } });
