/*
 * Draws the wireless side of the account page: calls, texts and hotspot, each in an accordion with
 * its total and trend in the header. accountWirelessUsage first sorts the account's data for the
 * range into these three, each with a total, a change and its details. WirelessAccordions then
 * gives the first two to the header and the details to the content.
 */
import { formatFileSize } from "@quarvel/core/utils/pure";
import { DataUsageProgressBar, DataUsageTrend } from "@quarvel/features/home-network/cards";
import {
  ACCOUNT_CTN_HOUSE,
  getPercentageChange,
  type HotspotProgressItem,
  prepareCallTextDetails,
  prepareHotspotProgressBar,
  shortSizeText,
  TimeRangeSelection,
  type UsageTotals,
  WirelessUsageType,
} from "@quarvel/features/usage/calculations";
import type { WirelessUsage } from "@quarvel/features/usage/state";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { DataUsageEmpty } from "../parts/DataUsageEmpty";
import { text } from "../texts";
import { UsageAccordion } from "./UsageAccordion";
import { UsageDetailTabs } from "./UsageDetailList";

const { VOICE, TEXT, HOTSPOT } = WirelessUsageType;

/** The whole account's calls, texts and hotspot in one time range. */
function accountWirelessUsage(usage: WirelessUsage | undefined, range: TimeRangeSelection) {
  // Undefined usage runs through these defaults to empty lists and zero totals, so the accordions
  // can be drawn without a check of their own.
  const { lineToNameMap: names = {}, hotspotAllocation = {}, filters } = usage ?? {};
  // Once filters exist, they must have an entry for the range; the account's entry inside it may
  // be missing.
  const { days = [], totals, prevTotals } = filters?.[range][ACCOUNT_CTN_HOUSE] ?? {};
  // The days are joined into one list, since the details cover the range as a whole.
  const all = days.flatMap(({ dataPoints }) => dataPoints);
  const records = (type: WirelessUsageType) => all.filter(({ usageType }) => usageType === type);
  // A missing total counts as 0, while a missing earlier total is passed on as undefined, which
  // leaves that case to getPercentageChange.
  const trend = (field: keyof UsageTotals) => {
    const total = totals?.[field] ?? 0;
    return { total, change: getPercentageChange(prevTotals?.[field], total) };
  };
  return {
    calls: { ...trend("callCount"), details: prepareCallTextDetails(records(VOICE), VOICE, names) },
    texts: { ...trend("textCount"), details: prepareCallTextDetails(records(TEXT), TEXT, names) },
    hotspot: {
      ...trend("hotspot"),
      bars: prepareHotspotProgressBar(records(HOTSPOT), range, names, hotspotAllocation),
    },
  };
}

interface WirelessAccordionsProps {
  usage?: WirelessUsage;
  range: TimeRangeSelection;
  onPress(): void;
}

export function WirelessAccordions({ usage, range, onPress }: WirelessAccordionsProps) {
  // Besides saving the work, this keeps the detail arrays the same between renders, and the memo
  // in UsageDetailList relies on that.
  const { calls, texts, hotspot } = useMemo(() => accountWirelessUsage(usage, range), [usage, range]);
  // The hotspot total is an amount of data, so it is split into a number and a unit for the
  // header. Calls and texts are plain counts and go in without a unit.
  const { size, unitType } = formatFileSize(hotspot.total);
  return (
    <>
      <UsageAccordion
        icon="Phone"
        header={text("dataUsage.calls")}
        subHeader={<AccordionTrendHeader {...calls} range={range} />}
        onPress={onPress}
      >
        <UsageDetailTabs items={calls.details} type={VOICE} />
      </UsageAccordion>
      <UsageAccordion
        icon="Message2"
        header={text("dataUsage.texts")}
        subHeader={<AccordionTrendHeader {...texts} range={range} />}
        onPress={onPress}
      >
        <UsageDetailTabs items={texts.details} type={TEXT} />
      </UsageAccordion>
      <UsageAccordion
        icon="Hotspot"
        header={text("dataUsage.hotspot")}
        subHeader={
          <AccordionTrendHeader total={size} unit={unitType} change={hotspot.change} range={range} />
        }
        onPress={onPress}
      >
        <HotspotUsage bars={hotspot.bars} />
      </UsageAccordion>
    </>
  );
}

interface TrendProps {
  total: number;
  unit?: string;
  change: number;
  range: TimeRangeSelection;
}

/**
 * In a billing cycle the trend label is left off, though the change is still passed on.
 */
const AccordionTrendHeader = ({ total, unit, change, range }: TrendProps) => (
  <DataUsageTrend
    layout="horizontal"
    usage={String(total)}
    unit={unit}
    change={change}
    label={text(`dataUsage.timeRangeToLabel.${range}`)}
    isLabelFirst
    showTrendLabel={range !== TimeRangeSelection.BILLING_CYCLE}
  />
);

function HotspotUsage({ bars }: { bars: HotspotProgressItem[] }) {
  // Compares formatted text, so an amount that is written the same as zero counts as none. With no
  // bars at all the test holds too, and the empty message shows. A single bar above zero brings up
  // the whole list, zero bars included.
  if (bars.every(({ maxText }) => maxText === shortSizeText(0)))
    return <DataUsageEmpty description={text("dataUsage.noHotspotDataForTimeframeLabel")} />;
  // Bars are keyed by their position, so a changed list reuses them by place and not by device.
  return (
    <View style={styles.bars}>
      {bars.map(({ deviceName, percent, maxText }, index) => (
        <DataUsageProgressBar
          key={index}
          {...{ deviceName, percent, maxText }}
          maxFontSizeMultiplier={1}
          showPercentLabel={false}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ bars: { gap: Space.md } });
