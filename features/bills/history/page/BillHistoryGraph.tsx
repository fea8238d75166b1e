/*
 * Draws the bills as bars and names the chosen one in a sentence above them. It holds no choice of
 * its own: a press reports the click and hands the bill to onChoose, and the parent passes it back
 * as chosen. Bills arrive newest first and are drawn oldest first.
 */
import { PageName, PageUrl } from "@quarvel/core/analytics";
import { formatMoney, Tempo, toCents } from "@quarvel/core/utils/pure";
import { sendLinkClick } from "@quarvel/features/bills/links";
import type { BillEntry } from "@quarvel/features/bills/model";
import { fill } from "@quarvel/features/bills/wording";
import { formatDay } from "@quarvel/features/payments/dates";
import { Graph } from "@quarvel/ui/design-system/graph";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { BillChangeLine } from "../BillChangeLine";
import type { BillHistory } from "../state";
import { text } from "../texts";

interface GraphProps extends BillHistory {
  chosen: BillEntry;
  onChoose: (bill: BillEntry) => void;
}

/**
 * A date that can't be read yields an empty string, so the bar stays and only its month is
 * missing.
 */
function monthOf({ billDate }: BillEntry, format: string): string {
  const day = Tempo.serverDay(billDate);
  return day ? formatDay(day, format) : "";
}

/** The chosen bill in words, over a bar for each bill. */
export function BillHistoryGraph({ bills, labels, chosen, onChoose }: GraphProps) {
  const { textHeading, surfaceActive } = useColors();
  // reverse works in place, so the copy keeps the shared bills in their order. The entries remain
  // the same objects, which indexOf needs below to find the chosen bar.
  const bars = [...bills].reverse();
  // Sixteen bills name some months twice.
  const data = bars.map((bill) => ({
    value: (toCents(bill.totalAmountDue) ?? 0) / 100,
    label: `${monthOf(bill, "MMM")}\n${monthOf(bill, "YYYY")}`,
    spokenText: `${monthOf(bill, "MMMM YYYY")}, ${formatMoney(bill.totalAmountDue)}`,
  }));
  // With || rather than ??, an empty server label gives way to the app's own text too.
  const line = fill(labels?.currentBill || text("billHistory.currentBill"), {
    month: monthOf(chosen, "MMMM"),
    amount: formatMoney(chosen.totalAmountDue),
  });

  function onPressBarGraphBar(index: number) {
    // The index counts from the oldest bar, so it must be looked up in bars: of sixteen, index 0
    // is the entry that bills holds at 15.
    const bill = bars[index];
    if (!bill) return;
    sendLinkClick(PageUrl[PageName.BILL_HISTORY_PAGE], monthOf(bill, "MMMM"), true);
    onChoose(bill);
  }

  return (
    <View role="group" aria-label={labels?.pageTitle || text("billHistory.pageTitle")} style={styles.section}>
      <View aria-live="polite" style={styles.words}>
        <Text styleName="headingSmBold" text={line} customStyle={{ color: textHeading }} />
        <BillChangeLine change={chosen} />
      </View>
      <Graph
        height={112}
        // A bar that is cut by the edge shows that there are more.
        spacing={Space.md + Space._2Xs}
        selectedIndex={bars.indexOf(chosen)}
        onColumnPress={onPressBarGraphBar}
        datasets={[{ data, barWidth: Space.xl, color: surfaceActive }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Space.lg },
  // Room for the second line, so that the bars stay under the finger where a bill has none.
  words: { gap: Space._2Xs, minHeight: Space._3Xl },
});
