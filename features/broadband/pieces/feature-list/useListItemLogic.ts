import { type ThemeColorKey, useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import type { GetFallbackSvgXml, OfferMediaFeature } from "./offerMediaFeature";

export const defaultTextColorKey: ThemeColorKey = "HIGH_EMPHASIS";

export interface ListItemLogicProps {
  data: OfferMediaFeature;
  getFallbackSvgXml: GetFallbackSvgXml;
}

export function useListItemLogic({ data: item, getFallbackSvgXml }: ListItemLogicProps) {
  const colors = useColors();
  // Starts false even for a feature without media; the flag turns true only after the fallback has
  // mounted.
  const [shouldRenderMediaFallback, setShouldRenderMediaFallback] = useState(false);
  // The order matters, as the title's default reads the text key before it. With only textColorKey
  // "HIGH_EMPHASIS_REV", both use that colour; with neither, both use HIGH_EMPHASIS.
  const { textColorKey = defaultTextColorKey, titleTextColorKey = textColorKey } = item;
  const { title, description, disclaimer, media } = item.data;
  return {
    state: {
      titleText: title,
      descriptionText: description,
      disclaimerText: disclaimer,
      textColor: colors[textColorKey],
      titleTextColor: colors[titleTextColorKey],
      media,
      gradientColorsKey: item.gradientColorsKey,
      button: item.button,
      fallbackSvgXml: getFallbackSvgXml(media?.itemType),
      shouldRenderMediaFallback,
    },
    actions: { onMediaFallbackRendered: () => setShouldRenderMediaFallback(true) },
  };
}
