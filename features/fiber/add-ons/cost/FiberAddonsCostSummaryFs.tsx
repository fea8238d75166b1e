import { TotalBill, type TotalBillProps } from "@quarvel/features/shop/pieces";
import {
  BorderRadius,
  BorderWidth,
  BoxShadow,
  getStylesWithColorsHook,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";

type FiberAddonsCostSummaryFsProps = Pick<
  TotalBillProps,
  "btnLabel" | "legals" | "monthlyPayment" | "onPress" | "isLoading"
>;

/** The total in the newer design. Without a price there is none to show. */
export function FiberAddonsCostSummaryFs({ monthlyPayment, ...bill }: FiberAddonsCostSummaryFsProps) {
  const styles = useStyles();
  const hasPrice = !!monthlyPayment && monthlyPayment.price > 0;
  return (
    <View aria-live="polite" style={styles.bar}>
      <TotalBill {...bill} monthlyPayment={hasPrice ? monthlyPayment : undefined} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  bar: {
    paddingHorizontal: Space.lg,
    paddingVertical: Space.md,
    borderTopLeftRadius: BorderRadius._24,
    borderTopRightRadius: BorderRadius._24,
    borderTopWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersFullWidth,
    ...BoxShadow.shadowOmni,
  },
}));
