/*
 * Shows the collapsible components on one sheet, closed and open. The samples with a fixed
 * `isCollapsed` or `isOpen` have no handler that changes it, so they stay open when pressed, while
 * the others keep their own state.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { AnimatedChevron } from "./AnimatedChevron";
import { AnimatedCollapsibleView } from "./AnimatedCollapsibleView";
import { CollapsibleView } from "./CollapsibleView";
import { ExpandableRow } from "./ExpandableRow";

const hours = <TextWithStyle styleName="bodySmRegular" text="Monday to Friday, 9 AM to 8 PM" />;

export default function CollapsibleSheet() {
  const { FULL_WIDTH_CARD } = useColors();
  // The chevron points down while its `isOpen` is true, so it is given the closed state:
  // `header(true)` points down over a closed section. `iconOnly` leaves the press to the label
  // around it.
  const header = (isClosed: boolean) => (
    <View style={{ flexDirection: "row", justifyContent: "space-between" }}>
      <TextWithStyle styleName="bodyMedium" text="Store hours" />
      <AnimatedChevron isOpen={isClosed} iconOnly />
    </View>
  );
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      <CollapsibleView label={header(true)} expandedView={hours} />
      <CollapsibleView label={header(false)} expandedView={hours} isCollapsed={false} />
      <ExpandableRow title="What is included?">{hours}</ExpandableRow>
      <ExpandableRow title="What is included?" isOpen customArrow={<TextWithStyle text="›" />}>
        {hours}
      </ExpandableRow>
      <AnimatedCollapsibleView show>{hours}</AnimatedCollapsibleView>
    </View>
  );
}
