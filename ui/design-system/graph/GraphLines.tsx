/*
 * Draws the SVG layer of a graph, with the graph's own shapes passed in as children. The order
 * decides what covers what: section lines lie behind the children, the ground line and the
 * reference line in front of them. Heights are subtracted from `height` where needed, because SVG
 * counts y downwards.
 */
import { useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Path, Svg } from "react-native-svg";

/**
 * Dash and gap lengths in turn; `undefined` leaves the line unbroken.
 */
export const DASHES = { solid: undefined, dashed: [4, 4], dotted: [1, 3] };

export type SectionLineType = keyof typeof DASHES;
export type GraphReference = { value: number; label: string };

type GraphLinesProps = {
  width: number;
  height: number;
  top: number;
  numberOfSections: number;
  sectionLineColor?: string;
  sectionLineType?: SectionLineType;
  reference?: GraphReference;
  color: string;
  children: ReactNode;
};

/** The drawing behind bars and lines: one line for each section, and the line of a value to compare with. */
export function GraphLines({
  width,
  height,
  top,
  numberOfSections,
  sectionLineColor,
  sectionLineType = "solid",
  reference,
  color,
  children,
}: GraphLinesProps) {
  const defaultLineColor = useColors("uiGenericStrokeOpacity");
  const stroke = sectionLineColor ?? defaultLineColor;
  const across = (y: number) => `M0 ${y}H${width}`;
  // A value of 50 under a `top` of 200 stands 30 high in a graph of 120, so its line is drawn at y
  // 90.
  const referenceHeight = reference ? (reference.value / top) * height : 0;

  // Half a unit centres a stroke of 1 within its row: three sections in a height of 120 give lines
  // at 0.5, 40.5 and 80.5. The ground line at 120.5 would be cut off without the extra unit of
  // height.
  return (
    <Svg width={width} height={height + 1} style={styles.drawing}>
      {Array.from({ length: numberOfSections }, (_, index) => (
        <Path
          key={index}
          d={across((index * height) / numberOfSections + 0.5)}
          stroke={stroke}
          strokeDasharray={DASHES[sectionLineType]}
        />
      ))}
      {children}
      {/* Twice, so that the ground line is the strongest. */}
      <Path d={across(height + 0.5)} stroke={stroke} />
      <Path d={across(height + 0.5)} stroke={stroke} />
      {reference && (
        <Path d={across(height - referenceHeight)} stroke={color} strokeDasharray={DASHES.dashed} />
      )}
    </Svg>
  );
}

const styles = StyleSheet.create({ drawing: { position: "absolute", left: 0, top: 0 } });
