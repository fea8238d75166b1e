/*
 * Shows the wireless lander: the summary, the line tabs, the graph and the cards for one account.
 * The account and range come from useLanderChoice, the usage is loaded for that account, and the
 * chosen tab and range together pick the one filter that feeds the summary, graph and cards. Only
 * the chosen tab is kept as state here; the rest is worked out again on each render. The summary
 * stands outside WhenLoaded, so the range can be changed while usage is still loading.
 */
import { ACCOUNT_CTN_HOUSE, lineNameOf } from "@quarvel/features/usage/calculations";
import { DataUsageType } from "@quarvel/features/usage/names";
import { getKobrixCtn, useWirelessUsage, type WirelessUsage } from "@quarvel/features/usage/state";
import { SegmentedControl } from "@quarvel/ui/design-system/segmented";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { openAccountUsage } from "../openUsage";
import { DataUsageDateFilterBottomSheet } from "../parts/DataUsageDateFilterBottomSheet";
import { DataUsageEmpty } from "../parts/DataUsageEmpty";
import { DataUsageHeader } from "../parts/DataUsageHeader";
import { GraphBand } from "../parts/GraphBand";
import { UsageSummary } from "../parts/UsageSummary";
import { usePageLoad } from "../parts/usePageLoad";
import { WhenLoaded } from "../parts/WhenLoaded";
import { text } from "../texts";
import { useLanderChoice } from "./useLanderChoice";
import { WirelessUsageCards } from "./WirelessUsageCards";

/** More of them scroll. */
const LINES_THAT_FIT = 4;

/** The whole account comes first, where it is more than one line. */
function lineTabs({ carousel, lineToNameMap }: WirelessUsage) {
  // The id stays the key for choosing and for finding figures, while the lineNumber is used only
  // to look up the name. A line without a number is looked up by its id.
  const lines = carousel.map(({ id, lineNumber = id }) => ({
    id,
    label: lineNameOf(lineToNameMap, lineNumber),
  }));
  // With lines A and B the tabs are all, A, B. A lone line gets no tab for the account, and an
  // empty carousel gives no tabs, which leads to the empty notice below.
  return lines.length > 1 ? [{ id: ACCOUNT_CTN_HOUSE, label: text("dataUsage.all") }, ...lines] : lines;
}

export function WirelessUsageView() {
  const { ban, range, openSheet, sheet } = useLanderChoice(DataUsageType.WIRELESS);
  const { usage, ...load } = useWirelessUsage(ban);
  // It opens on the phone in the customer's hand, if that is one of the lines.
  const [chosenId, setChosenId] = useState(getKobrixCtn);
  usePageLoad(usage?.analytics.wirelessUsage?.pageLoad);

  const tabs = usage ? lineTabs(usage) : [];
  // The chosen id may belong to no tab, for example after a change of account, and then the first
  // tab stands in. The choice itself is not overwritten, so it holds again when its account
  // returns.
  const line = tabs.find(({ id }) => id === chosenId) ?? tabs[0];
  // Figures are kept by range first and by line id second, with the account under its own id.
  const filter = line && usage?.filters[range][line.id];
  const isOneOfSeveral = sheet.accounts.length > 1;
  const isAccount = line?.id === ACCOUNT_CTN_HOUSE;
  const wholeAccount = isOneOfSeveral
    ? text("dataUsage.sheet.accountNumber", { ban })
    : text("dataUsage.allLines");
  // A filter can exist with days that hold no points. Such a period gets the empty notice instead
  // of a graph without bars.
  const isUsed = filter?.days.some(({ dataPoints }) => dataPoints.length > 0);

  // The keys make React mount parts anew: the tabs for each account, the graph for each range or
  // line. Without them, state from the earlier choice, such as a scroll position, could carry
  // over.
  return (
    <>
      <UsageSummary
        range={range}
        filter={filter}
        isLoaded={load.state === "loaded"}
        onChangeRange={openSheet}
      />
      <WhenLoaded load={load} heights={[256, 76, 116]}>
        {line && tabs.length > 1 && (
          <View style={styles.lines}>
            <SegmentedControl
              key={ban}
              segments={tabs}
              shouldFitContentWidth={tabs.length <= LINES_THAT_FIT}
              startSegmentById={line.id}
              onChange={({ id }) => setChosenId(id)}
            />
          </View>
        )}
        {usage && line && filter && isUsed ? (
          <>
            <GraphBand key={`${range}-${line.id}`} points={filter.dataPoints}>
              <DataUsageHeader
                title={isAccount ? wholeAccount : line.label}
                icon={isAccount ? "PersonGroup" : "Smartphone"}
                onCardPress={() => openAccountUsage(undefined, DataUsageType.WIRELESS)}
              />
            </GraphBand>
            <WirelessUsageCards {...{ usage, ban, range }} lineId={line.id} totals={filter.totals} />
          </>
        ) : (
          <DataUsageEmpty isPage description={text("dataUsage.noUsageForTimeframeLabel")} />
        )}
      </WhenLoaded>
      <DataUsageDateFilterBottomSheet {...sheet} />
    </>
  );
}

const styles = StyleSheet.create({ lines: { marginTop: Space.md, marginHorizontal: Space.lg } });
