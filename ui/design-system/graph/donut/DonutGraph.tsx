/*
 * Draws a ring of slices with a pill on each slice that has words or an icon, and optional content
 * in the middle. `useDonutGraph` supplies the measures and the cleaned data, `pie` turns the
 * values into angles, and `arc` turns the angles into paths. The layout callback feeds the
 * measured size back into the hook, which moves the origin shared by the track, slices and pills.
 * The middle is either plain vector text or a view laid over the drawing.
 */
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { arc, pie } from "d3-shape";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Circle, G, Path, Svg, Text } from "react-native-svg";
import { DonutCenter } from "./DonutCenter";
import { DonutSliceLabel } from "./DonutSliceLabel";
import { donutGraphTestIds } from "./donutConstants";
import { type DonutDatum, type DonutOptions, useDonutGraph } from "./useDonutGraph";

export type DonutGraphProps = DonutOptions & {
  /** Space between slices. */
  gap?: number;
  /** Gives what stands inside the ring. */
  centerLabelView?: () => ReactNode;
};

/** Pills are higher than the ring is thick, and have a shadow. */
const ROOM_FOR_LABELS = Space.md;

/** Shares of a whole as slices of a ring. */
export function DonutGraph({ gap = 0, centerLabelView, ...options }: DonutGraphProps) {
  // `second` serves each slice after the first that brings no colour of its own, so a third slice
  // looks like the second unless it is given one.
  const [track, first, second] = useColors("uiGenericStrokeOpacity", "fixedBrandBlue", "colorBrandMint");
  const donut = useDonutGraph(options);
  const { containerSize, donutData, donutOrigin, donutSize, radii, borderWidth } = donut;
  // Drawn only when there is no `centerLabelView`, which takes precedence over the text.
  const centerText = options.centerLabelProps?.text;

  // Negative values count as zero, and `sort(null)` keeps the order of the data instead of d3's
  // descending one. Colours are given before empty slices are dropped, so they follow the place in
  // the data: for values 0 and 5, the visible slice gets `second`. Values 3 and 1 on a full turn
  // span 1.5π and 0.5π.
  const slices = pie<DonutDatum>()
    .value(({ y }) => Math.max(0, y))
    .sort(null)
    .startAngle(options.startAngle ?? 0)
    .endAngle(donut.adjustedEndAngle)(donutData)
    .map((slice, index) => ({ ...slice, color: slice.data.color ?? (index === 0 ? first : second) }))
    .filter(({ value }) => value > 0);
  // d3 multiplies pad angle by pad radius to get the distance between slices. Dividing `gap` by
  // the same radius that is set as `padRadius` makes that distance equal to `gap`, whatever the
  // diameter.
  const drawSlice = arc<(typeof slices)[number]>()
    .innerRadius(radii.inner)
    .outerRadius(radii.outer)
    .cornerRadius(donut.sliceEdgeRadius)
    .padRadius(radii.label)
    .padAngle(gap / radii.label);
  // Taken from all the data, so a slice of value zero is still read out although it is not drawn.
  // Without any label the drawing is not exposed as an image.
  const description = donutData.map(({ label }) => label).filter(Boolean);

  return (
    <View testID={donut.testId ?? donutGraphTestIds.container}>
      <View
        onLayout={donut.handleLayout}
        accessible={description.length > 0}
        accessibilityRole={description.length ? "image" : undefined}
        accessibilityLabel={description.join(", ") || undefined}
        style={{ height: donutSize.height + 2 * (borderWidth + ROOM_FOR_LABELS) }}
      >
        <Svg width={containerSize.width} height={containerSize.height} style={styles.drawing}>
          <Circle
            cx={donutOrigin.x}
            cy={donutOrigin.y}
            r={radii.label}
            fill="none"
            stroke={track}
            strokeWidth={radii.outer - radii.inner + 2 * borderWidth}
          />
          <G x={donutOrigin.x} y={donutOrigin.y}>
            {slices.map((slice) => (
              <Path key={slice.index} d={drawSlice(slice) ?? ""} fill={slice.color} />
            ))}
          </G>
          {slices.map(({ index, data, startAngle, endAngle }) => (
            <DonutSliceLabel
              key={index}
              datum={data}
              startAngle={startAngle}
              endAngle={endAngle}
              radius={radii.label}
              origin={donutOrigin}
            />
          ))}
          {!centerLabelView && centerText && (
            <Text {...donut.centerLabelTextProps} alignmentBaseline="central">
              {centerText}
            </Text>
          )}
        </Svg>
      </View>
      {centerLabelView && (
        <View style={styles.center}>
          <View style={donutSize}>
            <View
              testID={donutGraphTestIds.centerLabelCustomView}
              style={[styles.fill, donut.centerlabelDimensionStyle]}
            >
              <DonutCenter holeDiameter={2 * (radii.inner - 2 * borderWidth)}>
                {centerLabelView()}
              </DonutCenter>
            </View>
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * The drawing is taken out of the layout so that its size, which comes from measuring its parent,
 * cannot stretch that parent. `box-none` lets touches pass through the overlay while its children
 * can still receive them.
 */
const styles = StyleSheet.create({
  drawing: { position: "absolute", left: 0, top: 0 },
  center: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "box-none",
  },
  fill: { flex: 1 },
});
