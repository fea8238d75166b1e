/*
 * Draws promo glyphs on a 24-unit canvas through one shared component. The exported functions only
 * create an element of it, and the theme is read when React renders that element.
 */
import { outlines as o } from "@quarvel/ui/icons/outlines";
import { type Glyph, GlyphShapes, Picture, placeOn } from "@quarvel/ui/icons/picture";
import { useColors } from "@quarvel/ui/theme";

function PromoPicture({ glyph, color }: { glyph: Glyph; color?: string }) {
  const { BLUE } = useColors();
  return (
    <Picture canvas={24}>
      <GlyphShapes glyph={glyph} place={placeOn(24)} color={color || BLUE} />
    </Picture>
  );
}

// These are called, not drawn, so they leave the palette to the picture.

export const AppreciationShieldSVG = () => <PromoPicture glyph={o.shieldCheck} />;
export const KindrelRibbonSVG = () => <PromoPicture glyph={o.ribbonDollar} />;
export const RewardCardSVG = () => <PromoPicture glyph={o.gift} />;
/**
 * Call it with a string or nothing: used as a component, it would get its props object as the
 * colour.
 */
export const OfferSVG = (color?: string) => <PromoPicture glyph={o.dollarSeal} color={color} />;
