/*
 * Shows how much higher or lower a bill is than the one before, as an icon with a short text. The
 * exported `hasChanged` decides whether there is anything to show; the component asks it too, so
 * callers need not check first.
 */
import { useIconPaddingTop } from "@quarvel/core/utils/hooks";
import { type BillChange, BillHistoryDelta } from "@quarvel/features/bills/model";
import { fill } from "@quarvel/features/bills/wording";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { text } from "./texts";

const ICON_SIZE = 20;

interface BillChangeLineProps {
  change: BillChange;
  iconTestID?: string;
  textTestID?: string;
}

/**
 * Needs a text to show, a direction and an amount above zero; a missing amount counts as 0. The
 * direction comes from the indicator and not from the sign, so a negative amount counts as no
 * change.
 */
export const hasChanged = ({
  billVariance = 0,
  billVarianceDisplay,
  billVarianceIndicator,
}: BillChange): boolean => Boolean(billVarianceDisplay && billVarianceIndicator) && billVariance > 0;

/** How a bill compares with the one before; nothing where they are the same. */
export function BillChangeLine({ change, iconTestID, textTestID }: BillChangeLineProps) {
  // Both hooks have to stay above the early return, since React needs the same hooks in the same
  // order on each render.
  const color = useColors("textBodySubtle");
  const paddingTop = useIconPaddingTop(ICON_SIZE, ICON_SIZE);
  if (!hasChanged(change)) return null;

  // Any indicator other than INCREASED is shown as a decrease.
  const isMore = change.billVarianceIndicator === BillHistoryDelta.INCREASED;
  const Icon = isMore ? MyQuarvelIcons.TrendingUp : MyQuarvelIcons.TrendingDown;
  return (
    <View style={styles.row}>
      <View style={{ paddingTop }}>
        <Icon size={ICON_SIZE} colorKey={isMore ? "iconUrgent" : "iconSuccess"} testID={iconTestID} />
      </View>
      <Text
        testID={textTestID}
        styleName="bodySmRegular"
        customStyle={[styles.words, { color }]}
        text={fill(text(isMore ? "billHistory.more" : "billHistory.less"), {
          amount: change.billVarianceDisplay,
        })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: Space._2Xs },
  words: { flexShrink: 1 },
});
