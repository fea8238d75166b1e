import type { ColorValue } from "react-native";
import { type Glyph, GlyphShapes, placeOn } from "./Glyph";
import { type IconProps, type Length, Picture, type Size } from "./Picture";
import type { Drawing } from "./wrapper";

/** What a picture is painted with. */
const PAINTS = {
  color: ({ color }) => color,
  /** Only with the caller's `fill`; without it nothing shows. */
  fill: ({ fill }) => fill ?? "none",
  fillElseColor: ({ fill, color }) => fill || color,
} satisfies Record<string, (props: IconProps) => ColorValue | undefined>;

export type GlyphRules = {
  canvas: Size;
  defaultSize?: Size | readonly [Length, Length];
  paint?: keyof typeof PAINTS;
  /** The test id of an icon whose caller gives none. */
  testID?: string;
  /** A test id that no caller replaces. */
  fixedTestID?: string;
};

/** The drawing of one glyph, to be given to a set's `svgIcon`. */
export function glyphDrawing<ColorKey extends string>(
  glyph: Glyph,
  { canvas, defaultSize, paint = "color", testID, fixedTestID }: GlyphRules,
): Drawing<ColorKey> {
  const place = placeOn(canvas);
  return function GlyphDrawing(props) {
    return (
      <Picture
        canvas={canvas}
        defaultSize={defaultSize}
        {...props}
        testID={fixedTestID ?? props.testID ?? testID}
      >
        <GlyphShapes glyph={glyph} place={place} color={PAINTS[paint](props)} />
      </Picture>
    );
  };
}
