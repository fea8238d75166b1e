/*
 * Draws one pressable row of the list: status icon, date and method, amount and status wording,
 * chevron. The texts arrive ready from formatButtonData, so the row decides only layout and
 * colour, and a press is handed to the caller. With large text the two groups of words stand one
 * above the other instead of side by side.
 */
import { ServiceIcons } from "@quarvel/features/payments/model";
import { BillAndPaymentImages } from "@quarvel/features/payments/parts";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  Opacity,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Pressable, View } from "react-native";
import { paymentsTestIds as ids } from "./testIds";
import type { formatButtonData } from "./wording";

interface PaymentHistoryButtonProps {
  paymentInfo: ReturnType<typeof formatButtonData>;
  onPress: () => void;
}

/**
 * A minimum for real rows, which may grow with their text, and the fixed height of the loading
 * placeholders in PaymentList. Sharing the constant lets a payment of minimum height take exactly
 * the room of its placeholder.
 */
export const ROW_HEIGHT = 72;

/** One payment of the list. */
export function PaymentHistoryButton({ paymentInfo, onPress }: PaymentHistoryButtonProps) {
  const styles = useStyles();
  // When stacked, the conditional styles below become false, which React Native ignores, and the
  // views fall back to its default column direction.
  const isStacked = useIsTextLarge();
  // status is an icon, not a word: it picks the picture and, when it is EXCLAMATION_CIRCLE, turns
  // the status text urgent.
  const { date, dollarAmount, paymentMethod, status, statusText } = paymentInfo;
  return (
    <Pressable
      testID={ids.paymentButton}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <BillAndPaymentImages icon={status} />
      <View style={[styles.words, !isStacked && styles.sideBySide]}>
        <View style={!isStacked && styles.words}>
          <Text testID={ids.paymentDate} styleName="headingXsMedium" text={date} />
          <Text
            testID={ids.paymentMethod}
            styleName="bodySmRegular"
            text={paymentMethod}
            customStyle={styles.subtle}
          />
        </View>
        <View style={!isStacked && styles.atEnd}>
          <Text
            testID={ids.paymentAmount}
            styleName="bodyBaseMedium"
            text={dollarAmount}
            customStyle={styles.figures}
          />
          <Text
            styleName="bodyXsRegular"
            text={statusText}
            customStyle={status === ServiceIcons.EXCLAMATION_CIRCLE ? styles.urgent : styles.subtle}
          />
        </View>
      </View>
      <MyQuarvelIcons.ChevronRight size={20} colorKey="iconLink" />
    </Pressable>
  );
}

/**
 * Tabular figures give every digit one width, so right-aligned amounts line up from row to row.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    minHeight: ROW_HEIGHT,
    paddingVertical: Space.sm,
    borderBottomWidth: BorderWidth.md,
    borderBottomColor: colors.uiContainersStroke,
  },
  pressed: { opacity: Opacity._60 },
  words: { flex: 1 },
  sideBySide: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  atEnd: { alignItems: "flex-end" },
  figures: { fontVariant: ["tabular-nums"] },
  subtle: { color: colors.textBodySubtle },
  urgent: { color: colors.textUrgent },
}));
