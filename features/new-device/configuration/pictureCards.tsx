/*
 * Shows the pictures of the chosen variant and, as a card of its own, a strip of promotions. The
 * picture card reads the variant from the page's shared state, so another color picked elsewhere
 * swaps the pictures without new card data.
 */
import {
  DeviceImagesCarouselWrapper,
  PromoCarouselBanner,
  type Promotion,
} from "@quarvel/features/buying/pieces";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useDeferredValue } from "react";
import { View } from "react-native";
import { useActiveVariantKey } from "./useChoice";

export interface ImageCarouselCardData {
  imageUrls?: {
    /** Of the variant that the page opens with. */
    selectedValue?: string[];
    bySku?: Record<string, string[]>;
  };
}

export function ImageCarouselCard({ data }: { data?: ImageCarouselCardData }) {
  const { bySku, selectedValue } = data?.imageUrls ?? {};
  // The prices of another color stand before its pictures do.
  const sku = useDeferredValue(useActiveVariantKey());
  // A sku without an entry in bySku, or no sku at all, falls back to selectedValue. An empty list
  // in bySku is kept, since ?? passes over null and undefined alone.
  return (
    <View style={{ paddingTop: Spacing.M }}>
      <DeviceImagesCarouselWrapper images={bySku?.[sku ?? ""] ?? selectedValue} />
    </View>
  );
}

export function PromoCarouselCard({ data = [] }: { data?: Promotion[] }) {
  const backgroundColor = useColors("FLOATING_CARD");
  if (data.length === 0) return null;
  return (
    <View style={{ backgroundColor, paddingVertical: Spacing.M }}>
      <PromoCarouselBanner promoBannerData={data} />
    </View>
  );
}
