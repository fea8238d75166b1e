import { createSvgIcon, type Glyph, type GlyphRules, glyphDrawing } from "@quarvel/ui/icons/picture";
import { type ThemeColorKey, useColors } from "@quarvel/ui/theme";

/** Makes an icon of the older theme from a drawing: a colour given by the caller wins over a palette key. */
export const svgIcon = createSvgIcon<ThemeColorKey>(({ color, colorKey }) => {
  const colors = useColors();
  return color ?? (colorKey && colors[colorKey]) ?? colors.HIGH_EMPHASIS;
});

export type ThemeGlyphRules = Partial<GlyphRules> & {
  /** Only a palette key colours the picture, a plain colour does not. */
  isKeyOnly?: boolean;
};

export function glyphIcon(glyph: Glyph, { isKeyOnly, ...rules }: ThemeGlyphRules = {}) {
  const Icon = svgIcon(glyphDrawing<ThemeColorKey>(glyph, { canvas: 32, ...rules }));
  return isKeyOnly ? (props: Parameters<typeof Icon>[0]) => Icon({ ...props, color: undefined }) : Icon;
}
