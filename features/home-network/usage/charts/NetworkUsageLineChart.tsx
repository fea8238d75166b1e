/*
 * Draws the usage of the range in view as a line and lets a press open one point. The exported
 * component keys an inner chart by the range. The inner chart picks the line to show, settles one
 * unit for the axis, turns bytes into points in that unit and hands them to Graph. Graph calls
 * back with the index of a pressed column, which is the only state kept here, and with the
 * measures of the plot, from which the marker and the tooltip are placed over the line.
 */
import { getCurrentLanguage } from "@quarvel/core/i18n";
import { fileSizeText } from "@quarvel/core/utils/pure";
import { LAST_7_DAYS, lineOf, useUsage } from "@quarvel/features/home-network/usage-data";
import { Graph, GraphTooltip, type LineSet, type Plot } from "@quarvel/ui/design-system/graph";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { reportTooltip } from "../analytics";
import { text } from "../texts";
import { axisLabelIn, axisUnitOf, chartPoints, momentText } from "./chartPoints";
import { CARD_CHART_HEIGHT, CHART_HEIGHT } from "./chartSizes";
import { UsageScatterPoint } from "./UsageScatterPoint";
import { UsageTooltipContent } from "./UsageTooltipContent";

/** The width of one point where the chart scrolls. */
const X_AXIS_WIDTH = 55;
const STROKE_WIDTH = 3;

export interface LineChartProps {
  /** Fits its card and takes no presses. */
  isCardView?: boolean;
  /** A chosen device's line lies over the home's, instead of taking its place. */
  keepsHomeLine?: boolean;
  /** The newest point pulses, if it is still growing. */
  showRingAnimation?: boolean;
}

/**
 * New figures for the same first time and end leave the key as it was, so the tooltip stays open
 * while they come in.
 */
export function NetworkUsageLineChart(props: LineChartProps) {
  const { usage } = useUsage();
  // Another range has no open tooltip, and begins at its newest point.
  return <LineChart key={`${usage.times[0]}-${usage.end}`} {...props} />;
}

function LineChart({ isCardView, keepsHomeLine, showRingAnimation }: LineChartProps) {
  const { usage, lastMacId, isDeviceSpecific } = useUsage();
  const [blue, gray] = useColors("fixedBrandBlue", "iconNeutralSubtle");
  const [openIndex, setOpenIndex] = useState<number>();

  const shown = lineOf(usage, lastMacId);
  // On the gateway's views the home keeps the scale, so that a device is seen as its share.
  const behind = lastMacId && !isDeviceSpecific ? usage.home : undefined;
  // Both lines must share this unit: a device's 500 MB drawn as 500 beside a home's 2 GB drawn as
  // 2 would tower over it.
  const unit = axisUnitOf((behind ?? shown).points);
  const words = { language: getCurrentLanguage(), today: text("networkUsage.today") };
  const data = chartPoints(usage, shown, { ...words, unit, isCardView });
  const datasets: LineSet[] = [{ data, color: blue, strokeWidth: STROKE_WIDTH, fill: true }];
  if (behind) {
    // The home's points keep their values only, so labels and spoken text come from the device's
    // points and are not given twice.
    const homeData = chartPoints(usage, behind, { ...words, unit }).map(({ value }) => ({ value }));
    // At width 0 the home has no stroke but remains among the datasets, so its values still count
    // beside the device's.
    datasets.unshift({ data: homeData, color: gray, strokeWidth: keepsHomeLine ? STROKE_WIDTH / 2 : 0 });
  }

  function press(index: number) {
    // The second press on an open point closes it and returns early, so only openings are
    // reported.
    if (index === openIndex) return setOpenIndex(undefined);
    setOpenIndex(index);
    reportTooltip(usage.times[index] ?? 0, usage.step, Boolean(lastMacId));
  }

  function drawOver(plot: Plot) {
    // The height is the value's share of the plot's top: 30 under a top of 60, on a plot 200 high,
    // lies at 100. The values are already in the axis unit, so bytes must not be used here.
    const placeOf = (index: number) => ({
      x: plot.columns[index]?.x ?? 0,
      y: ((data[index]?.value ?? 0) / plot.top) * plot.height,
    });
    if (openIndex === undefined) {
      // An end still ahead means that the last point can grow. An open tooltip takes the place of
      // the pulse, since this branch runs only when no index is set.
      const isGrowing = showRingAnimation && usage.end > Date.now();
      return isGrowing && <UsageScatterPoint {...placeOf(data.length - 1)} color={blue} isPulsing />;
    }
    return (
      <>
        <UsageScatterPoint {...placeOf(openIndex)} color={blue} />
        <GraphTooltip plot={plot} {...placeOf(openIndex)}>
          <UsageTooltipContent
            title={fileSizeText(shown.points[openIndex] ?? 0)}
            moment={momentText(usage, usage.times[openIndex] ?? 0, words)}
            onClose={() => setOpenIndex(undefined)}
          />
        </GraphTooltip>
      </>
    );
  }

  return (
    <Graph
      variation="line"
      curve="bump"
      datasets={datasets}
      height={isCardView ? CARD_CHART_HEIGHT : CHART_HEIGHT}
      spacing={isCardView || data.length <= LAST_7_DAYS ? 0 : X_AXIS_WIDTH}
      formatAxisLabel={axisLabelIn(unit)}
      startsAtEnd
      disableTap={isCardView}
      selectedIndex={openIndex}
      onColumnPress={press}
      drawOver={drawOver}
    />
  );
}
