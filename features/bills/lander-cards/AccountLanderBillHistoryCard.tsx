/*
 * Draws a card with the newest bill's amount, its change and a small graph that takes no taps. A
 * press on the card goes to handleBillDetailsNavigation, which opens the history in the app or
 * uses the web link built here. Each graph label packs a date and an amount into one string, which
 * the label component takes apart again.
 */
import { formatMoney } from "@quarvel/core/utils/pure";
import { BillChangeLine, handleBillDetailsNavigation, OpeningMark } from "@quarvel/features/bills/history";
import { BILLING_CENTER, getCTAButton, useOpener, viewBillCtaOf } from "@quarvel/features/bills/links";
import type { BillHistoryCardData } from "@quarvel/features/bills/model";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Graph, type GraphLabelProps } from "@quarvel/ui/design-system/graph";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { accountLanderBillHistoryTestIds as ids } from "./testIds";

export default function AccountLanderBillHistoryCard(card: BillHistoryCardData) {
  const { service, bills = [] } = card;
  const { textHeading, surfaceActive } = useColors();
  const history = useOpener(() => {
    if (!service) return;
    const { accountNumber, serviceName } = service;
    // A service without a bill link of its own falls back to the billing center.
    const ctaButton = viewBillCtaOf(service) ?? { url: BILLING_CENTER };
    const onTheWeb = getCTAButton({ ctaButton, accountNumber, serviceName });
    return handleBillDetailsNavigation(service, card.billHistoryConfig, onTheWeb);
  });
  // The card's bills run oldest first, the reverse of the history page's list, so the newest is
  // the last and its bar the selected one. The hooks stand above the early return because React
  // needs them in the same order at each render.
  const newest = bills.at(-1);
  if (!service || !newest) return null;

  // The bar takes the amount without its sign, so -12.40 gets a bar of 12.4 and only the label
  // tells that it is negative. Labels are rounded to whole dollars: 184.37 becomes 184, and
  // dropping ".00" leaves $184.
  const data = bills.map(({ billDate, billAmount }) => ({
    value: Math.abs(billAmount),
    label: `${billDate}\n${formatMoney(Math.round(billAmount)).replace(".00", "")}`,
    customLabelView: AccountLanderBillHistoryGraphLabel,
  }));
  const heading = { styleName: "headingXsMedium", customStyle: { color: textHeading } } as const;
  return (
    <PageCard testID={ids.accountLanderBillHistoryCard} onPress={history.open} style={styles.card}>
      <View style={styles.top}>
        <View style={styles.titles}>
          <Text testID={ids.accountLanderBillHistoryTitle} text={card.title} {...heading} />
          <Text
            testID={ids.accountLanderBillHistoryBillAmount}
            text={formatMoney(newest.billAmount)}
            {...heading}
          />
        </View>
        <OpeningMark isOpening={history.isOpening} testID={ids.accountLanderBillHistoryChevronIcon} />
      </View>
      <BillChangeLine
        change={card}
        iconTestID={ids.accountLanderBillHistoryDeltaIcon}
        textTestID={ids.accountLanderBillHistoryDeltaText}
      />
      <View style={styles.graph}>
        <Graph
          disableTap
          height={56}
          selectedIndex={bills.length - 1}
          datasets={[{ data, barWidth: Space.xl, color: surfaceActive }]}
        />
      </View>
    </PageCard>
  );
}

function AccountLanderBillHistoryGraphLabel({ text = "" }: GraphLabelProps) {
  // Undoes the join made for the graph's data. A text without a line break leaves amount
  // undefined, hence the optional call and the plain color below.
  const [date, amount] = text.split("\n");
  const color = useColors(amount?.startsWith("-") ? "textSuccess" : "textBody");
  return (
    <>
      <Text styleName="bodyXsMedium" allowFontScaling={false} text={date} />
      <Text styleName="bodyXsRegular" allowFontScaling={false} text={amount} customStyle={{ color }} />
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: Space._2Xs },
  top: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  titles: {
    flex: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    columnGap: Space.xs,
  },
  graph: { marginTop: Space.xs },
});
