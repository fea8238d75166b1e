/*
 * Draws the card of one person on the bill: name, number and a section for each breakdown. A
 * section has a header row with its amount and, below it, a row for each item. Amounts are texts
 * shown as given, so nothing here adds up the items or compares them with the header. At large
 * text sizes the rows change from side by side to stacked.
 */
import { useIconPaddingTop } from "@quarvel/core/utils/hooks";
import { useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { RoundCard } from "@quarvel/ui/library/choice/cards";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, LineHeight, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import type { BilledCustomer, Breakdown } from "./sampleBill";
import { billBreakdownTestIds as ids } from "./testIds";

/**
 * Sets the icon's size, the width of its column and its top padding together, so that the three
 * stay in step.
 */
const ICON_SIZE = 15;

/**
 * Sections are keyed by their header text, so one person's breakdowns must not share a header.
 */
export function CustomerCharges({ name, ctn, breakdowns }: BilledCustomer) {
  const styles = useStyles();
  return (
    <RoundCard>
      <TextWithStyle
        accessibilityRole="header"
        testID={ids.customerName}
        text={name}
        styleName="headingSmBold"
        customStyle={styles.words}
      />
      <TextWithStyle testID={ids.ctn} text={ctn} styleName="bodySmRegular" customStyle={styles.quiet} />
      {breakdowns.map((breakdown) => (
        <BreakdownSection key={breakdown.headerText} {...breakdown} />
      ))}
    </RoundCard>
  );
}

/**
 * Without showIcon there is no icon, and without items only the header row appears, as for the
 * taxes in the sample.
 */
function BreakdownSection({ headerText, headerAmount, showIcon = false, items = [] }: Breakdown) {
  const styles = useStyles();
  // The padding depends on the line height given here, so a change to the header's text style may
  // need a change here too.
  const paddingTop = useIconPaddingTop(LineHeight.M, ICON_SIZE);
  // The hook stands first in the expression and so runs on each render. With large text the result
  // is false, which React Native ignores as a style, and the view falls back to its default
  // column: the amount moves below its label.
  const row = !useIsTextLarge() && styles.row;
  // The icon's column keeps its width of 15 when there is no icon, so headers line up from section
  // to section. Items are keyed by index, since nothing keeps two descriptions from being equal.
  return (
    <View style={styles.section}>
      <View style={{ width: ICON_SIZE, paddingTop }}>
        {showIcon && <MyQuarvelIcons.InformationCircleFilled size={ICON_SIZE} colorKey="iconLink" />}
      </View>
      <View style={styles.rows}>
        <View style={row}>
          <TextWithStyle
            testID={ids.billDetailsBreakdownHeaderText}
            text={headerText}
            styleName="bodyMedium"
            customStyle={[styles.words, styles.shrinking]}
          />
          <TextWithStyle
            testID={ids.billDetailsBreakdownHeaderFeeText}
            text={headerAmount}
            styleName="bodyMedium"
            customStyle={styles.words}
          />
        </View>
        {items.map(({ description, amount }, index) => (
          <View key={index} style={row}>
            <TextWithStyle
              text={description}
              styleName="bodyRegular"
              customStyle={[styles.quiet, styles.shrinking]}
            />
            <TextWithStyle text={amount} styleName="bodyRegular" customStyle={styles.quiet} />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Labels may shrink and amounts may not, so a long description wraps while its amount stays whole
 * on the right.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  section: {
    flexDirection: "row",
    gap: Spacing.XS,
    marginTop: Spacing.S,
    paddingTop: Spacing.S,
    borderTopWidth: 1,
    borderColor: colors.OUTLINE,
  },
  rows: { flex: 1, gap: Spacing.XS },
  row: { flexDirection: "row", justifyContent: "space-between", gap: Spacing.M },
  shrinking: { flexShrink: 1 },
  words: { color: colors.HIGH_EMPHASIS },
  quiet: { color: colors.MEDIUM_EMPHASIS },
}));
