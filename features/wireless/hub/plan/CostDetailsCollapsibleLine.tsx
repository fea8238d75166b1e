/*
 * Draws one line of the cost breakdown, which can be opened when it has sub-lines.
 * CostDetailsCollapsibleLine owns the open state and decides between a plain row and a pressable
 * one; SingleLineRow draws the main line and the sub-lines alike, with smaller type for the
 * latter. A fixed chevron column, present in every row, keeps the amounts in one vertical line.
 */
import { plainText } from "@quarvel/core/utils/pure";
import { HubText } from "@quarvel/features/wireless/hub-parts";
import { useFontScale } from "@quarvel/platform/appearance";
import { AnimatedChevron } from "@quarvel/ui/library/collapsible";
import { Touchable } from "@quarvel/ui/library/touchable";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { type CostLine, setColorForCollapsibleValues, setKindrelSubscriptionType } from "./costDetails";
import { MembershipIcon } from "./MembershipIcon";

export function CostDetailsCollapsibleLine({
  rowData,
  withDivider,
}: {
  rowData: CostLine;
  withDivider: boolean;
}) {
  const styles = useStyles();
  // Each line keeps its own state, so opening one leaves the others as they are.
  const [isOpen, setIsOpen] = useState(false);
  // A missing list counts as empty: the line is then drawn without a Touchable or a chevron, and
  // isOpen can never become true.
  const { subLines = [] } = rowData;
  return (
    <View style={[styles.line, withDivider && styles.divided]}>
      {subLines.length === 0 ? (
        <SingleLineRow rowData={rowData} />
      ) : (
        <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.toggle}>
          <SingleLineRow
            rowData={rowData}
            chevron={<AnimatedChevron iconOnly isOpen={!isOpen} animationDurationMS={200} />}
          />
        </Touchable>
      )}
      {isOpen && subLines.map((line, index) => <SingleLineRow key={index} rowData={line} isSubLine />)}
    </View>
  );
}

/**
 * A chevron marks a row that sits inside a Touchable. Such a row and a sub-line get no header
 * role; only a plain main line does.
 */
interface SingleLineRowProps {
  rowData: CostLine;
  chevron?: ReactNode;
  isSubLine?: boolean;
}

function SingleLineRow({ rowData, chevron, isSubLine }: SingleLineRowProps) {
  const styles = useStyles();
  // From a font scale of 1.3 the amount moves below the title, as the two would no longer fit well
  // side by side. At 1.2 the title grows and pushes the amount to the right; at 1.3 both row
  // styles are dropped and they stack.
  const isStacked = useFontScale() >= 1.3;
  // Both parts default to an empty string, so a line without a value shows an empty text and not
  // "undefined". With "$" and "85.00" the row shows "$85.00".
  const { currency = "", monthlyAmount = "" } = rowData.collapsableTitleValue ?? {};
  const styleName = isSubLine ? "bodySmRegular" : "subtitleBold";
  return (
    <View>
      <View style={styles.row}>
        <View style={[styles.grows, !isStacked && styles.row]}>
          <View style={!isStacked && styles.grows}>
            <HubText
              text={plainText(rowData.collapsableTitle)}
              styleName={styleName}
              numberOfLines={2}
              accessibilityRole={chevron || isSubLine ? undefined : "header"}
            />
            <HubText
              text={rowData.collapsableSubtitle}
              styleName="bodyXsRegular"
              colorKey="MEDIUM_EMPHASIS"
              numberOfLines={2}
            />
          </View>
          <HubText
            text={`${currency}${monthlyAmount}`}
            styleName={styleName}
            colorKey={setColorForCollapsibleValues(rowData.valueColor)}
            customStyle={styles.value}
          />
        </View>
        <View style={styles.chevron}>{chevron}</View>
      </View>
      {!!rowData.discountLabel && (
        <View style={styles.discount}>
          <MembershipIcon type={setKindrelSubscriptionType(rowData.subscriptionType)} size={16} />
          <HubText text={rowData.discountLabel} styleName="bodyXsRegular" colorKey="MEDIUM_EMPHASIS" />
        </View>
      )}
    </View>
  );
}

/**
 * Used twice below, and the two must agree: the chevron column has this width, and the discount
 * label is indented by it plus the row's gap, so that the label ends where the amount ends.
 */
const CHEVRON_WIDTH = 24;

const useStyles = getStylesWithColorsHook((colors) => ({
  line: { gap: Spacing.XS, paddingVertical: Spacing.S },
  // The line's padding takes presses too.
  toggle: { marginVertical: -Spacing.S, paddingVertical: Spacing.S },
  divided: { borderBottomWidth: 1, borderBottomColor: colors.OUTLINE },
  row: { flexDirection: "row", gap: Spacing.XS },
  grows: { flex: 1 },
  value: { fontVariant: ["tabular-nums"] },
  // Kept also where there is none, so that all values line up.
  chevron: { width: CHEVRON_WIDTH },
  discount: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: Spacing["2XS"],
    marginRight: CHEVRON_WIDTH + Spacing.XS,
  },
}));
