/*
 * Draws one or more sets of values as upright bars with rounded tops, side by side at each point.
 * Each set first gets its width, colour and offset within the group, and the group's total width
 * tells `GraphFrame` how much room a column needs. The frame then calls `drawPlot` with the
 * finished columns and scale to get the paths.
 */
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { Path } from "react-native-svg";
import { GraphFrame, type GraphFrameOptions, type Plot } from "./GraphFrame";
import { drawnValue, type GraphPoint } from "./graphScale";
import { barGraphTestIds } from "./graphTestIds";
import { useSeriesColors } from "./useSeriesColors";

type BarSet = {
  data: readonly GraphPoint[];
  barWidth?: number;
  color?: string;
  /** Corner radius of the bar's top. */
  capRadius?: number;
};

export type BarGraphProps = GraphFrameOptions & {
  /** Several sets stand side by side at each point. */
  datasets: readonly BarSet[];
  /** The least room between the bars of two points; bars spread over the graph's width. */
  spacing?: number;
  /** Between the bars of one point. */
  groupItemSpacing?: number;
};

export function BarGraph({
  datasets,
  spacing = Space.xs,
  groupItemSpacing = Space._2Xs,
  ...frame
}: BarGraphProps) {
  const [first, second] = useSeriesColors(frame.textColor);
  const unselected = useColors("grays400");
  const isFaded = (index: number) => frame.selectedIndex !== undefined && frame.selectedIndex !== index;

  // Starts one gap below zero to cancel the gap before the first bar: two bars of 16 with a gap of
  // 4 get the offsets 0 and 20, and the group is 36 wide.
  let groupWidth = -groupItemSpacing;
  const sets = datasets.map((set, index) => {
    // Sets after the second share its colour unless they bring their own.
    const { barWidth = Space.md, color = index === 0 ? first : second, capRadius = BorderRadius._8 } = set;
    const offset = groupWidth + groupItemSpacing;
    groupWidth = offset + barWidth;
    return { data: set.data, barWidth, color, capRadius, offset };
  });

  const drawPlot = ({ columns, height, top }: Plot) =>
    sets.map(({ data, barWidth, color, capRadius, offset }, setIndex) =>
      data.map((point, index) => {
        // Half the group's width is taken off so that the group as a whole, not its first bar, is
        // centred on the column.
        const left = (columns[index]?.x ?? 0) - groupWidth / 2 + offset;
        const barHeight = (drawnValue(point) / top) * height;
        return (
          <Path
            key={`${setIndex}-${index}`}
            d={barPath(left, height, barWidth, barHeight, capRadius)}
            fill={isFaded(index) ? unselected : color}
          />
        );
      }),
    );

  return (
    <GraphFrame
      {...frame}
      testID={barGraphTestIds.container}
      datasets={sets}
      minColumnWidth={groupWidth + spacing}
      drawPlot={drawPlot}
    />
  );
}

function barPath(left: number, ground: number, width: number, barHeight: number, capRadius: number) {
  // Half the width is the limit at which both corners still fit, and the bar's height keeps a low
  // bar from reaching under the ground: 3 high, 16 wide and with a cap of 8, it gets a radius of 3
  // and sides of 0.
  const radius = Math.min(capRadius, width / 2, barHeight);
  // Lacks its last number, the vertical step, because the left corner climbs by the radius and the
  // right one falls by it.
  const corner = `a${radius} ${radius} 0 0 1 ${radius}`;
  const side = barHeight - radius;
  return `M${left} ${ground}v${-side}${corner} ${-radius}h${width - 2 * radius}${corner} ${radius}v${side}z`;
}
