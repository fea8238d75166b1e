/*
 * Draws the closing block of a purchase page: an optional price row, the legal text, then one
 * button. The caller supplies the wording apart from the per-month suffix, which comes from the
 * shared texts. A press goes to the click report first and to the caller second. The component
 * keeps no state of its own, and its colours come from the theme through the style hook at the
 * bottom.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { formatMoney } from "@quarvel/core/utils/pure";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { totalBillTestIds } from "./testIds";
import { text } from "./texts";

export interface TotalBillProps {
  btnLabel: string;
  legals: string;
  /** The price is in dollars. */
  monthlyPayment?: { title: string; price: number };
  onPress: () => void;
  linkClickAnalytics?: LinkClick;
  /**
   * Drives only the button's spinner; the price and the legal text stay as they are.
   */
  isLoading?: boolean;
  customStyle?: StyleProp<ViewStyle>;
}

/** The foot of a buy flow's page: what it all costs, and the way on. */
export function TotalBill(props: TotalBillProps) {
  const { btnLabel, legals, monthlyPayment, onPress, linkClickAnalytics, isLoading, customStyle } = props;
  const styles = useStyles();

  // Reports before calling onPress, so the click is handed over even if the caller's handler
  // navigates away or throws.
  function onPressBtn() {
    reportClick(linkClickAnalytics);
    onPress();
  }

  // The price row hangs on the object, not on the number, so a price of 0 still draws it.
  return (
    <View testID={totalBillTestIds.containerView} style={[styles.bill, customStyle]}>
      {monthlyPayment && (
        <View testID={totalBillTestIds.priceContainerView} accessible style={styles.price}>
          <Text styleName="headingXsMedium" text={monthlyPayment.title} customStyle={styles.heading} />
          <Text
            styleName="headingLgBold"
            text={formatMoney(monthlyPayment.price) + text("shopPieces.perMonth")}
            customStyle={styles.heading}
          />
        </View>
      )}
      <Text styleName="legalRegular" text={legals} customStyle={styles.legal} />
      <Button
        testID={totalBillTestIds.button}
        label={btnLabel}
        showSpinner={isLoading}
        onPress={onPressBtn}
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  bill: { gap: Space._2Xs },
  price: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "baseline",
    justifyContent: "space-between",
    columnGap: Space.md,
  },
  heading: { color: colors.textHeading },
  legal: { marginBottom: Space.sm, color: colors.textLegal },
}));
