import {
  type Glyph,
  GlyphShapes,
  type IconProps,
  Picture,
  placeOn,
  type Size,
} from "@quarvel/ui/icons/picture";
import { type ThemeColorKey, useColors } from "@quarvel/ui/theme";

export type ServiceIconProps = {
  fillColor?: string;
  /** Properties of the picture's root. */
  svgProps?: IconProps;
  testID?: string;
};

/** An icon that is not named in a registry: it takes a colour, and everything else in one record. */
export function serviceIcon(glyph: Glyph, canvas: Size, colorKey: ThemeColorKey = "HIGH_EMPHASIS") {
  return function ServiceIcon({ fillColor, svgProps, testID }: ServiceIconProps) {
    const color = useColors(colorKey);
    return (
      <Picture canvas={canvas} {...svgProps} testID={testID ?? svgProps?.testID}>
        <GlyphShapes glyph={glyph} place={placeOn(canvas)} color={fillColor || color} />
      </Picture>
    );
  };
}
