import { type ColorKey, useColors } from "@quarvel/ui/design-system/tokens";
import { createSvgIcon, type Glyph, type GlyphRules, glyphDrawing } from "@quarvel/ui/icons/picture";

/** Makes an icon of the design system from a drawing: a palette key given by the caller wins over a colour. */
export const svgIcon = createSvgIcon<ColorKey>(({ color, colorKey }) => {
  const colors = useColors();
  return (colorKey && colors[colorKey]) ?? color ?? colors.iconNeutral;
});

export const glyphIcon = (glyph: Glyph, rules?: Partial<GlyphRules>) =>
  svgIcon(glyphDrawing(glyph, { canvas: 32, ...rules }));
