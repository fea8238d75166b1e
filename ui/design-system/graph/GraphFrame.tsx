import { useOwnWidth } from "@quarvel/core/utils/hooks";
import { textStyles } from "@quarvel/ui/design-system/text";
import { SCROLL_EVENT_THROTTLE, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { type ReactNode, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { FloatingYAxisView } from "./FloatingYAxisView";
import { GraphColumns } from "./GraphColumns";
import { GraphLabels } from "./GraphLabels";
import { GraphLines, type GraphReference, type SectionLineType } from "./GraphLines";
import { type GraphColumn, type GraphPoint, graphColumns, topValue } from "./graphScale";
import { LEGEND_ROOM, ReferenceLegend } from "./ReferenceLegend";

const AXIS_WIDTH = Space._4Xl;
/** Scrolled content is clipped, so the bubble of a high point needs room over the graph. */
const BUBBLE_ROOM = Space._4Xl;

export type GraphFrameOptions = {
  height?: number;
  numberOfSections?: number;
  sectionLineColor?: string;
  sectionLineType?: SectionLineType;
  /** Writes the numbers at the section lines; without it there are none. */
  formatAxisLabel?: (value: number) => string;
  /** A value to compare with, such as an allowance. */
  reference?: GraphReference;
  /** Of all words in the graph; on coloured cards it has to be given. */
  textColor?: string;
  /** Presses on the graph do nothing. */
  disableTap?: boolean;
  /** Marks one column. */
  selectedIndex?: number;
  onColumnPress?: (index: number) => void;
  /** A graph that scrolls begins at its last column, unless one is marked. */
  startsAtEnd?: boolean;
  /** Marks and bubbles of the caller's; they scroll with the graph. */
  drawOver?: (plot: Plot) => ReactNode;
};

/** Where the graph is drawn, and the value at its top. */
export type Plot = {
  columns: readonly GraphColumn[];
  height: number;
  top: number;
  /** The part of its width that is not scrolled away. */
  seen: { left: number; right: number };
};

type GraphFrameProps = GraphFrameOptions & {
  testID: string;
  datasets: readonly { data: readonly GraphPoint[] }[];
  /** What a column needs at least; a graph wider than its place scrolls. */
  minColumnWidth: number;
  drawPlot: (plot: Plot) => ReactNode;
  drawPointers?: (index: number, plot: Plot) => ReactNode;
};

/** What all graphs with axes have in common: lines, words, and columns to press. */
export function GraphFrame({
  testID,
  datasets,
  minColumnWidth,
  drawPlot,
  drawPointers,
  height = 120,
  numberOfSections = 3,
  formatAxisLabel,
  reference,
  textColor,
  disableTap,
  selectedIndex,
  onColumnPress,
  startsAtEnd,
  drawOver,
  ...lines
}: GraphFrameProps) {
  const defaultTextColor = useColors("textBodySubtle");
  const { view: place, width: placeWidth, onLayout } = useOwnWidth();
  const color = textColor ?? defaultTextColor;

  const compared = reference ? [...datasets, { data: [reference] }] : datasets;
  const top = topValue(compared, formatAxisLabel ? numberOfSections : 0);
  const axisWidth = formatAxisLabel ? AXIS_WIDTH : 0;
  const columnCount = Math.max(0, ...datasets.map(({ data }) => data.length));
  const seenWidth = placeWidth - axisWidth;
  const isMeasured = placeWidth > 0;
  const neededWidth = columnCount * minColumnWidth;
  const isScrolling = isMeasured && neededWidth > seenWidth;
  // Where not all columns have room, those in sight are whole.
  const fitting = Math.max(1, Math.floor(seenWidth / minColumnWidth));
  const width = isScrolling ? columnCount * (seenWidth / fitting) : Math.max(seenWidth, neededWidth);
  const columns = graphColumns(datasets, { width, height, top });
  // Not in the state: scrolling must not draw the graph again.
  const scrolled = useRef(0);
  const seen = { left: scrolled.current, right: scrolled.current + seenWidth };
  const plot = { columns, height, top, seen };

  const bubbleRoom = isScrolling && columns.some(({ infoText }) => infoText) ? BUBBLE_ROOM : 0;
  const roomAbove = Math.max(bubbleRoom, reference ? LEGEND_ROOM : 0);
  // A graph that scrolls begins at its marked column.
  const scroller = useRef<ScrollView>(null);
  const shownWidth = useRef(0);
  const showSelected = (contentWidth: number) => {
    // A browser tells of no width while another page hides the graph, and of the same one afterwards.
    if (contentWidth === 0 || contentWidth === shownWidth.current) return;
    shownWidth.current = contentWidth;
    const selected = columns[selectedIndex ?? -1];
    const columnsBefore = Math.floor(fitting / 2);
    if (selected)
      scroller.current?.scrollTo({ x: selected.left - columnsBefore * selected.width, animated: false });
    else if (startsAtEnd) scroller.current?.scrollToEnd({ animated: false });
  };
  const chart = (
    <View style={{ width, paddingTop: roomAbove }}>
      <View style={{ height }}>
        <GraphLines {...{ width, height, top, numberOfSections, reference, color }} {...lines}>
          {drawPlot(plot)}
        </GraphLines>
        <GraphColumns
          {...{ columns, disableTap, selectedIndex, onColumnPress }}
          size={{ width, height }}
          drawPointers={(index) => drawPointers?.(index, plot)}
        />
        {drawOver?.(plot)}
      </View>
      <GraphLabels columns={columns} selectedIndex={selectedIndex} color={color} />
    </View>
  );

  return (
    <View ref={place} testID={testID} onLayout={onLayout}>
      {/* Until it is measured it only keeps its height free, so that nothing below it moves. */}
      <View style={[{ paddingLeft: axisWidth }, !isMeasured && styles.unmeasured]}>
        {reference && (
          <View style={[styles.legend, { top: roomAbove, height }]}>
            <ReferenceLegend label={reference.label} color={color} graphHeight={height} />
          </View>
        )}
        {isScrolling ? (
          <ScrollView
            ref={scroller}
            horizontal
            showsHorizontalScrollIndicator={false}
            tabIndex={0}
            onContentSizeChange={showSelected}
            scrollEventThrottle={SCROLL_EVENT_THROTTLE}
            onScroll={({ nativeEvent }) => {
              scrolled.current = nativeEvent.contentOffset.x;
            }}
          >
            {chart}
          </ScrollView>
        ) : (
          chart
        )}
        {formatAxisLabel && (
          <View style={{ position: "absolute", left: 0, top: roomAbove, height }}>
            <FloatingYAxisView
              count={numberOfSections}
              maxValue={top}
              height={height}
              labelWidth={AXIS_WIDTH - Space._2Xs}
              textStyle={{ color, fontSize: textStyles.bodyXsMedium.fontSize }}
              formatText={formatAxisLabel}
            />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  unmeasured: { opacity: 0, overflow: "hidden" },
  legend: { position: "absolute", left: 0, right: 0, pointerEvents: "none" },
});
