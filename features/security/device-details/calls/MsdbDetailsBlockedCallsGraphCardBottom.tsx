/*
 * Draws the row that ends the blocked calls card, with a divider, a label over a disclaimer and a
 * chevron, all as one touch target whose press is left to the caller.
 */
import { mobileSecurityTestIds } from "@quarvel/features/security/pieces";
import { customChevronRightIcon } from "@quarvel/ui/icons/chevrons";
import { LineDivider } from "@quarvel/ui/library/layout";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

interface BottomProps {
  /**
   * Optional in the type, though the graph card renders this row only when there is a label.
   */
  label?: string;
  disclaimer?: string;
  onPress: () => void;
}

export function MsdbDetailsBlockedCallsGraphCardBottom({ label, disclaimer, onPress }: BottomProps) {
  const { HIGH_EMPHASIS, ALWAYS_BERRY, BLUE, OUTLINE } = useColors();
  return (
    <Touchable testID={mobileSecurityTestIds.MsdbDetailsBlockedCallsCardBottom} onPress={onPress}>
      <LineDivider width="100%" color={OUTLINE} />
      <View style={styles.row}>
        <View style={styles.words}>
          <TextWithStyle text={label} styleName="subtitleMedium" customStyle={{ color: HIGH_EMPHASIS }} />
          <TextWithStyle text={disclaimer} styleName="bodyXsMedium" customStyle={{ color: ALWAYS_BERRY }} />
        </View>
        {customChevronRightIcon({}, { width: 24, height: 24 }, BLUE)}
      </View>
    </Touchable>
  );
}

/**
 * BlockedCalls drops its bottom padding when it has this row, so the vertical padding here is what
 * separates the words from the card's edge. words may shrink, so a long label wraps rather than
 * pushing the chevron out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Spacing.XS,
    minHeight: 48,
    paddingVertical: Spacing.S,
  },
  words: { flexShrink: 1 },
});
