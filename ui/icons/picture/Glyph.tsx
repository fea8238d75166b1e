import type { ColorValue } from "react-native";
import { type ColumnMajorTransformMatrix, Path } from "react-native-svg";
import { type Later, useArrived } from "./later";
import { asPair, type Size } from "./Picture";

/**
 * A picture on the grid of 256 by 256 that all our icons share: filled outlines, or lines with round ends
 * (16 wide, in pictograms 8), or both.
 */
type Outline = string | { readonly fill?: string; readonly line?: string };

export type Glyph = Outline | Later<Outline>;

/** Where on a canvas the grid goes: its left, its top, its side. */
export type Place = readonly [x: number, y: number, side: number];

/** On a canvas that is not square the grid's empty margin falls outside, so that all icons keep one weight. */
export function placeOn(canvas: Size): Place {
  const [width, height] = asPair<number>(canvas);
  const side = Math.max(width, height);
  return [(width - side) / 2, (height - side) / 2, side];
}

export function matrixOf([x, y, side]: Place): ColumnMajorTransformMatrix {
  return [side / 256, 0, 0, side / 256, x, y];
}

type GlyphShapesProps = {
  glyph: Glyph;
  place: Place;
  color?: ColorValue;
  opacity?: number;
  lineWidth?: number;
};

export function GlyphShapes({ glyph, place, color, opacity, lineWidth = 16 }: GlyphShapesProps) {
  const transform = matrixOf(place);
  const outline = useArrived<Outline>(glyph) ?? {};
  const { fill, line } = typeof outline === "string" ? { fill: outline, line: undefined } : outline;

  return (
    <>
      {fill && <Path d={fill} fill={color} fillRule="evenodd" fillOpacity={opacity} transform={transform} />}
      {line && (
        <Path
          d={line}
          stroke={color}
          strokeOpacity={opacity}
          strokeWidth={lineWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
          transform={transform}
        />
      )}
    </>
  );
}
