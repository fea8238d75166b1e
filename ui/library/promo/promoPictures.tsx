import { KeyedSvgText } from "@quarvel/ui/icons/frame";
import { outlines as o } from "@quarvel/ui/icons/outlines";
import { glyphDocument } from "@quarvel/ui/icons/picture";
import type { ReactElement } from "react";

const picture = (glyph: string, color?: string): ReactElement => (
  <KeyedSvgText
    document={(fill) => glyphDocument(glyph, fill, { canvas: 24 })}
    color={color}
    colorKey="BLUE"
  />
);

// Called, not drawn.

export const AppreciationShieldSVG = () => picture(o.shieldCheck);
export const KindrelRibbonSVG = () => picture(o.ribbonDollar);
export const RewardCardSVG = () => picture(o.gift);
export const OfferSVG = (color?: string) => picture(o.dollarSeal, color);
