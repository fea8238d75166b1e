import { BorderWidth, Space } from "@quarvel/ui/design-system/tokens";
import { curveMonotoneX, line } from "d3-shape";
import { Path } from "react-native-svg";
import { GraphFrame, type GraphFrameOptions, type Plot } from "./GraphFrame";
import { drawnValue, type GraphPoint } from "./graphScale";
import { lineGraphTestIds } from "./graphTestIds";
import { LinePointerView } from "./LinePointerView";
import { useSeriesColors } from "./useSeriesColors";

export type LineSet = { data: readonly GraphPoint[]; color?: string; strokeWidth?: number };

export type LineGraphProps = GraphFrameOptions & {
  /** One line each; their points stand at even distances. */
  datasets: readonly LineSet[];
  /** The least room between two points. */
  spacing?: number;
};

export function LineGraph({ datasets, spacing = 0, ...frame }: LineGraphProps) {
  const [first, second] = useSeriesColors(frame.textColor);
  const colorOf = ({ color }: LineSet, index: number) => color ?? (index === 0 ? first : second);

  const places = ({ data }: LineSet, { columns, height, top }: Plot) =>
    data.map((point, index): [number, number] => [
      columns[index]?.x ?? 0,
      (drawnValue(point) / top) * height,
    ]);

  const drawPlot = (plot: Plot) =>
    datasets.map((set, setIndex) => {
      const path = line()
        .x(([x]) => x)
        .y(([, y]) => plot.height - y)
        .curve(curveMonotoneX)(places(set, plot));
      return (
        <Path
          key={setIndex}
          d={path ?? ""}
          fill="none"
          stroke={colorOf(set, setIndex)}
          strokeWidth={set.strokeWidth ?? BorderWidth.xl}
          // With round ends a single point shows as a dot.
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      );
    });

  const drawPointers = (index: number, plot: Plot) =>
    datasets.map((set, setIndex) => {
      const place = places(set, plot)[index];
      if (!place) return null;
      const [x, y] = place;
      return <LinePointerView key={setIndex} selected selectedColor={colorOf(set, setIndex)} x={x} y={y} />;
    });

  return (
    <GraphFrame
      {...frame}
      testID={lineGraphTestIds.container}
      datasets={datasets}
      minColumnWidth={Math.max(spacing, Space.none)}
      drawPlot={drawPlot}
      drawPointers={drawPointers}
    />
  );
}
