import type { LinkClick } from "@quarvel/core/analytics";
import type { ThemeColorKey } from "@quarvel/ui/theme";
import type { BuyflowMediaRecord } from "../pictures/useBuyflowMediaLogic";

export const BroadbandOfferMediaFeatureListVariantType = {
  /** White words on a gradient under the media. */
  GRADIENT: "gradient",
  /** The media are inset like a photograph. */
  POLAROID: "polaroid",
} as const;
export type BroadbandOfferMediaFeatureListVariantType =
  (typeof BroadbandOfferMediaFeatureListVariantType)[keyof typeof BroadbandOfferMediaFeatureListVariantType];

/** What the server says of one feature of an offer. */
export interface OfferMediaFeatureData {
  /** No two features of a list share one. */
  title: string;
  description?: string;
  disclaimer?: string;
  /** The kind of feature chooses the drawing that stands in for media that do not load. */
  media?: Partial<BuyflowMediaRecord> & { itemType?: string };
}

export interface OfferMediaFeature {
  data: OfferMediaFeatureData;
  button?: { text: string; onPress: () => void; linkClick?: LinkClick };
  gradientColorsKey?: readonly ThemeColorKey[];
  textColorKey?: ThemeColorKey;
  titleTextColorKey?: ThemeColorKey;
}

/** Gives the text of a drawing for a kind of feature, if there is one. */
export type GetFallbackSvgXml = (itemType: string | undefined) => string | undefined;
