/*
 * Shows what the service costs a month, with a button that opens the breakdown. The total is
 * worked out from the account's lines, and the same lines go on to the sheet, so both show the
 * same sum. Whether the sheet is open is the only state.
 */
import { formatMoney } from "@quarvel/core/utils/pure";
import type { CostLine } from "@quarvel/features/internet/details";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CostModal } from "./CostModal";
import type { InternetFeed } from "./feed";
import { totalOf } from "./plan";
import { Section } from "./planSections";
import { text } from "./texts";

export function ServiceCost({ feed, lines }: { feed: InternetFeed; lines?: CostLine[] }) {
  // Stays above the early return, since a hook must not be skipped when the lines are missing.
  const [isOpen, setIsOpen] = useState(false);
  const { costLink, costModal = {} } = feed;
  // Missing and empty lists both hide the section, so that no total of zero appears for an account
  // without cost lines.
  if (!lines?.length) return null;

  // The click is reported on the way to opening the sheet; the sheet has its own reporting.
  function open() {
    reportClick(costLink?.analytics);
    setIsOpen(true);
  }

  return (
    <Section eyebrow={feed.costEyebrow}>
      <View style={styles.row}>
        <View accessible style={styles.amount}>
          <Words styleName="heading2XlMedium" text={formatMoney(totalOf(lines))} />
          <Words styleName="bodyBaseRegular" color="textBodySubtle" text={feed.perMonthText} />
        </View>
        <Button
          variant="secondary"
          size="small"
          label={costLink?.label || text("internetHub.seeCost")}
          onPress={open}
        />
      </View>
      <CostModal isVisible={isOpen} labels={costModal} lines={lines} onClose={() => setIsOpen(false)} />
    </Section>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Space.xs,
  },
  amount: { flexDirection: "row", flexWrap: "wrap", flexShrink: 1, alignItems: "baseline", gap: Space._2Xs },
});
