/*
 * Draws the week's blocked calls as a line graph on a coloured band, with a title above and a
 * legend below. The days become up to two datasets, and the same test that lets a line into the
 * graph lets its label into the legend, so the two stay in step. The band may reach behind the
 * next card, and the content's bottom padding makes up for that.
 */
import { GraphLabel } from "@quarvel/features/security/pieces";
import { Graph, type GraphPoint } from "@quarvel/ui/design-system/graph";
import { CAP_HEIGHT } from "@quarvel/ui/design-system/ribbon";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { View } from "react-native";
import type { DayOfCalls, OverviewGraphData } from "../cardData";
import { EmbraceShape } from "./EmbraceShape";
import { GRAPH_OVERLAP, getContainerMargin } from "./getContainerMargin";
import {
  CALLS_GRAPH_FILL_GRADIENT_ID,
  COMPARED_GRAPH_FILL_GRADIENT_ID,
  ComparedLineFillGradient,
  LineAreaFillGradient,
} from "./gradients";

const GRAPH_HEIGHT = 160;

/** The calls that were blocked on each day, over those of the week before. */
export default function MsdbOverviewGraphCard({ days = [], ...texts }: OverviewGraphData) {
  const styles = useStyles();
  const [white, quiet, lines] = useColors(
    "fixedGraysWhite",
    "fixedIconsInverseNeutralSubtle",
    "graysWhite20",
  );
  const datasets = useDatasets(days);
  // The next card covers 120 of this one, and the container's own padding already keeps part of
  // that free. Were that padding 20, hidden would be 100, and the legend would end a further
  // Space.md above it. With the flag off there is no overlap, and the curve's height is used
  // instead.
  const overlap = getContainerMargin(GRAPH_OVERLAP, "body");
  // The legend ends above what the next card hides, or above the band's curve.
  const hidden = overlap ? -GRAPH_OVERLAP - Number(overlap.paddingBottom) : CAP_HEIGHT;
  return (
    <View style={overlap}>
      <EmbraceShape />
      <View style={[styles.content, { paddingBottom: hidden + Space.md }]}>
        <Text
          styleName="headingLgMedium"
          text={texts.title}
          accessibilityRole="header"
          customStyle={styles.text}
        />
        <Text styleName="bodySmRegular" text={texts.subtitle} customStyle={styles.text} />
        {datasets.length > 0 && (
          <Graph
            variation="line"
            height={GRAPH_HEIGHT}
            datasets={datasets}
            gradients={
              <>
                <ComparedLineFillGradient />
                <LineAreaFillGradient />
              </>
            }
            textColor={white}
            sectionLineColor={lines}
          />
        )}
        <View style={styles.legend}>
          {texts.callsLabel && isTold(days, "calls") && (
            <GraphLabel text={texts.callsLabel} dotStyle={{ fill: white }} color={white} />
          )}
          {texts.comparedLabel && isTold(days, "comparedCalls") && (
            <GraphLabel text={texts.comparedLabel} dotStyle={{ fill: quiet }} color={white} />
          )}
        </View>
      </View>
    </View>
  );
}

type Line = "calls" | "comparedCalls";

/** A line of days without their figures would say that nobody called. */
const isTold = (days: DayOfCalls[], line: Line) => days.some((day) => day[line] !== undefined);

/**
 * Builds the graph's lines and keeps them until the days or colours change, so that other renders
 * hand the graph the same array.
 */
function useDatasets(days: DayOfCalls[]) {
  const [white, quiet] = useColors("fixedGraysWhite", "fixedIconsInverseNeutralSubtle");
  return useMemo(() => {
    // Figures may come as text, so "12" becomes 12. A day without a figure counts as 0, which is
    // why a line with no figures at all has to be left out below.
    const points = (line: Line): GraphPoint[] =>
      days.map((day) => ({ value: Number(day[line] ?? 0), label: day.label, spokenText: day.spokenText }));
    // The gradient id has to match a definition that the card passes to the graph, or the fill
    // would refer to nothing.
    const compared = {
      data: points("comparedCalls"),
      color: quiet,
      strokeWidth: 1,
      fill: { gradientId: COMPARED_GRAPH_FILL_GRADIENT_ID, opacity: 0.25 },
    };
    const blocked = {
      data: points("calls"),
      color: white,
      fill: { gradientId: CALLS_GRAPH_FILL_GRADIENT_ID, opacity: 0.4 },
    };
    // Each line is judged alone: with no compared figures only the calls remain, and with neither
    // the list is empty and the card draws no graph.
    return [
      ...(isTold(days, "comparedCalls") ? [compared] : []),
      ...(isTold(days, "calls") ? [blocked] : []),
    ];
  }, [days, white, quiet]);
}

const useStyles = getStylesWithColorsHook((colors) => ({
  content: { gap: Space._2Xs, paddingHorizontal: Space.lg, paddingTop: Space.xl },
  text: { color: colors.fixedGraysWhite },
  legend: { flexDirection: "row", flexWrap: "wrap", gap: Space.md, marginTop: Space.xs },
}));
