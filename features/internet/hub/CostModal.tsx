/*
 * Shows the monthly cost in a sheet, line by line, with the total below. The lines are first
 * sorted into groups by type, and each group draws its lines with the same component that draws
 * the total. Titles and legal text come from the labels, while the amounts come from the account's
 * cost lines. Nothing is kept in state here: the parent decides whether the sheet is visible and
 * gets the closing back through onClose.
 */
import { reportedSheet } from "@quarvel/core/analytics";
import { formatCents, getGeneratedTestID, plainText, toCents } from "@quarvel/core/utils/pure";
import type { CostLine } from "@quarvel/features/internet/details";
import { Hairline } from "@quarvel/ui/design-system/card";
import { IconSize, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Sheet, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import type { CostLabels } from "./feed";
import { lineGroupsOf, totalOf } from "./plan";
import { text } from "./texts";

/**
 * The names are in capitals because the lookup puts a line's discount name in capitals before it
 * compares. A new entry has to follow suit or it will not match.
 */
const DiscountIcons = [
  { names: ["KRL", "KINDREL"], Icon: MyQuarvelIcons.SavingsKindrel },
  { names: ["FIRST RESPONDER"], Icon: MyQuarvelIcons.SavingsAppreciation },
];

interface CostModalProps {
  isVisible: boolean;
  labels: CostLabels;
  lines: CostLine[];
  onClose: () => void;
}

/**
 * The total is passed as a line made up on the spot, so it goes through the same price formatting
 * as the rest. It is taken from the full list, not from the groups.
 */
export const CostModal = ({ isVisible, labels, lines, onClose }: CostModalProps) => (
  <Sheet
    isVisible={isVisible}
    headerText={labels.title}
    headerTestId={getGeneratedTestID("title", "CostModal")}
    {...reportedSheet(labels, onClose)}
  >
    <View style={styles.sheet}>
      {lineGroupsOf(lines).map(({ type, lineItems }) => (
        <LineGroup key={type} lineGroupTitle={labels.groupTitles?.[type]} lineItems={lineItems} />
      ))}
      <Hairline />
      <LineItem
        isTotal
        line={{ lineName: labels.totalText || text("internetHub.total"), linePrice: totalOf(lines) }}
      />
      <Words
        styleName="legalRegular"
        color="textBodySubtle"
        text={plainText(labels.legalText)}
        testID={getGeneratedTestID("legalText", "CostModal")}
      />
    </View>
  </Sheet>
);

/**
 * The line name is the React key, so names need to differ within a group.
 */
const LineGroup = ({ lineGroupTitle, lineItems }: { lineGroupTitle?: string; lineItems: CostLine[] }) => (
  <View style={styles.group}>
    <Words
      isTitle
      styleName="bodySmMedium"
      color="textBodySubtle"
      text={lineGroupTitle}
      testID={getGeneratedTestID("title", "LineGroup")}
    />
    {lineItems.map((line) => (
      <LineItem key={line.lineName} line={line} />
    ))}
  </View>
);

/**
 * The outer view is accessible as a whole, so a screen reader takes name and price as one item.
 * With large text the row style is dropped and the price falls below the name.
 */
function LineItem({ line, isTotal }: { line: CostLine; isTotal?: boolean }) {
  const isTextLarge = useIsTextLarge();
  // Undefined when the price can't be read, and then no price is drawn. Zero is still shown, and a
  // price of -5 becomes -500 cents and gets the success colour.
  const cents = toCents(line.linePrice);
  const styleName = isTotal ? "headingSmBold" : "bodyBaseRegular";
  // The whole name has to match: "krl" finds the first entry, "KRL 5" finds none. A line without a
  // discount name gets no icon.
  const Icon = DiscountIcons.find(({ names }) =>
    names.includes(line.discountName?.toUpperCase() ?? ""),
  )?.Icon;
  return (
    <View accessible style={!isTextLarge && styles.line}>
      <View style={styles.name}>
        {Icon && <Icon size={IconSize._MD} />}
        <Words
          styleName={styleName}
          text={line.lineName}
          testID={getGeneratedTestID("lineName", "LineItem")}
        />
      </View>
      {cents !== undefined && (
        <View>
          <Words
            styleName={styleName}
            color={cents < 0 ? "textSuccess" : "textHeading"}
            text={formatCents(cents)}
            testID={getGeneratedTestID("price", "LinePrice")}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: Space.lg, paddingBottom: Space.lg },
  group: { gap: Space.xs },
  line: { flexDirection: "row", justifyContent: "space-between", gap: Space.md },
  name: { flexDirection: "row", flexShrink: 1, alignItems: "center", gap: Space.xs },
});
