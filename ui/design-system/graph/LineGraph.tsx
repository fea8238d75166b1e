/*
 * Draws each set of values as a smooth line, on request with a filled area under it, inside the
 * shared `GraphFrame`. The frame works out columns and scale and passes them to two callbacks:
 * `drawPlot` for the SVG shapes and `drawPointers` for the marks of an open column. Both get their
 * positions from `places`, so marks and lines agree.
 */
import { BorderWidth, Space } from "@quarvel/ui/design-system/tokens";
import { area, curveBumpX, curveMonotoneX, line } from "d3-shape";
import { Fragment, type ReactNode, useId } from "react";
import { Defs, LinearGradient, Path, Stop } from "react-native-svg";
import { GraphFrame, type GraphFrameOptions, type Plot } from "./GraphFrame";
import { drawnValue, type GraphPoint } from "./graphScale";
import { lineGraphTestIds } from "./graphTestIds";
import { LinePointerView } from "./LinePointerView";
import { useSeriesColors } from "./useSeriesColors";

/**
 * Both curves stay between the heights of neighbouring points, so a line does not dip under the
 * ground between two low values.
 */
const CURVES = { monotone: curveMonotoneX, bump: curveBumpX };

export type LineSet = {
  data: readonly GraphPoint[];
  color?: string;
  strokeWidth?: number;
  /** The area under the line, in its colour and fading towards the ground, or in one of the graph's `gradients`. */
  fill?: boolean | { gradientId: string; opacity?: number };
};

export type LineGraphProps = GraphFrameOptions & {
  /** One line each; their points stand at even distances. */
  datasets: readonly LineSet[];
  /** The least room between two points. */
  spacing?: number;
  /** A bump leaves and reaches every point level. */
  curve?: keyof typeof CURVES;
  /** Definitions for areas, in the drawing's own points. */
  gradients?: ReactNode;
};

export function LineGraph({
  datasets,
  spacing = 0,
  curve = "monotone",
  gradients,
  ...frame
}: LineGraphProps) {
  // In a browser an SVG id holds for the whole page; without a prefix of its own, a graph could be
  // filled with another graph's gradient.
  const graphId = useId();
  const [first, second] = useSeriesColors(frame.textColor);
  const colorOf = ({ color }: LineSet, index: number) => color ?? (index === 0 ? first : second);

  // Heights count up from the ground: a drawn value of 50 under a `top` of 200 gives 30 in a graph
  // of 120. The x comes from the shared column, which keeps the sets aligned point by point.
  const places = ({ data }: LineSet, { columns, height, top }: Plot) =>
    data.map((point, index): [number, number] => [
      columns[index]?.x ?? 0,
      (drawnValue(point) / top) * height,
    ]);

  const drawLines = (plot: Plot) =>
    datasets.map((set, setIndex) => {
      // Turned round for SVG, which counts from the top: 30 above the ground becomes 90 in a graph
      // of 120.
      const points = places(set, plot).map(([x, y]): [number, number] => [x, plot.height - y]);
      const color = colorOf(set, setIndex);
      const ownId = `gradientStroke${graphId}${setIndex}`;
      // An object names a gradient that the caller has to define in `gradients`; with plain `true`
      // the set defines its own under `ownId`.
      const given = typeof set.fill === "object" ? set.fill : undefined;
      return (
        <Fragment key={setIndex}>
          {set.fill && (
            <>
              {!given && (
                <Defs>
                  <LinearGradient id={ownId} x1="0%" y1="0%" x2="0%" y2="100%">
                    <Stop offset={0} stopColor={color} stopOpacity={0.4} />
                    <Stop offset={1} stopColor={color} stopOpacity={0} />
                  </LinearGradient>
                </Defs>
              )}
              <Path
                d={area().y0(plot.height).curve(CURVES[curve])(points) ?? ""}
                fill={`url(#${given?.gradientId ?? ownId})`}
                fillOpacity={given?.opacity}
              />
            </>
          )}
          <Path
            d={line().curve(CURVES[curve])(points) ?? ""}
            fill="none"
            stroke={color}
            strokeWidth={set.strokeWidth ?? BorderWidth.xl}
            // With round ends a single point shows as a dot.
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Fragment>
      );
    });
  // The caller's `gradients` go into the same drawing as the lines, where the areas can refer to
  // them by id.
  const drawPlot = (plot: Plot) => (
    <>
      {gradients}
      {drawLines(plot)}
    </>
  );

  // Pointers are views placed from the bottom edge, so here the heights from `places` are used
  // without turning them round.
  const drawPointers = (index: number, plot: Plot) =>
    datasets.map((set, setIndex) => {
      const place = places(set, plot)[index];
      // A set shorter than the others may have no point in this column, and then gets no mark.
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
