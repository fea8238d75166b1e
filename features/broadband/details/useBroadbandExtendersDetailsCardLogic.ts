/*
 * Prepares the extenders' record for its card: texts, picture and setup steps pass through
 * unchanged, while the features become list items coloured by their place.
 */
import type { OfferMediaFeature } from "@quarvel/features/broadband/pieces";
import { resolveOfferMediaItemFallbackSvgXml } from "./featureDrawings";
import type { BroadbandExtendersDetailsCardProps } from "./records";

/** By the feature's place in the list; later ones lie on a plain card. */
const COLORS: Pick<OfferMediaFeature, "gradientColorsKey" | "textColorKey">[] = [
  { gradientColorsKey: ["BLUE"], textColorKey: "HIGH_EMPHASIS_REV" },
  {
    gradientColorsKey: ["ALWAYS_QUARVEL_BLUE", "ALWAYS_COBALT"],
    textColorKey: "ALWAYS_HIGH_EMPHASIS_REV",
  },
  { gradientColorsKey: ["GRAY_900"], textColorKey: "HIGH_EMPHASIS_REV" },
];

export function useBroadbandExtendersDetailsCardLogic(record: BroadbandExtendersDetailsCardProps) {
  const { image, title, description, disclaimer, extenderCoverageList, easySetup } = record;
  const features = extenderCoverageList?.features ?? [];
  // `COLORS` has three entries, so for the fourth feature `COLORS[3]` is `undefined`. Spreading
  // that adds nothing, and the item is just `{ data }`. The list's title is not carried over here.
  return {
    state: {
      image,
      title,
      description,
      disclaimer,
      extenderCoverageList: features.map((data, index): OfferMediaFeature => ({ data, ...COLORS[index] })),
      easySetup,
    },
    actions: { resolveOfferMediaItemFallbackSvgXml },
  };
}
