/*
 * Shows a lone offer across the screen inside side padding, and several as a horizontal list that
 * snaps from one to the next. Both ways hand the whole offer to the same pressable banner. An
 * empty list takes the second way and draws no rows.
 */
import { useWindowSize } from "@quarvel/platform/appearance";
import { Spacing } from "@quarvel/ui/theme";
import { FlatList, View } from "react-native";
import { PromoBannerClickable } from "./PromoBannerClickable";
import { MULTI_PROMO_CARD_WIDTH, type Promotion } from "./promotion";

/** A product's offers in the older look: one across the screen, or several to page through. */
export function PromoCarouselBanner({ promoBannerData = [] }: { promoBannerData?: Promotion[] }) {
  const { width } = useWindowSize();
  const [only, ...others] = promoBannerData;
  if (only && others.length === 0)
    return (
      <View style={{ paddingHorizontal: Spacing.M }}>
        <PromoBannerClickable {...only} memoized />
      </View>
    );

  // Row width and snap distance share this number, so a stop falls on a row's start: a window of
  // 400 gives 320 less the margin.
  const step = width * MULTI_PROMO_CARD_WIDTH - Spacing.M;
  return (
    <FlatList
      horizontal
      pagingEnabled
      data={promoBannerData}
      keyExtractor={({ promoOfferId }, index) => String(promoOfferId ?? index)}
      renderItem={({ item }) => (
        <View style={{ width: step, paddingLeft: Spacing.M }}>
          <PromoBannerClickable {...item} memoized />
        </View>
      )}
      snapToAlignment="start"
      snapToInterval={step}
      decelerationRate={0}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ paddingRight: Spacing.M }}
    />
  );
}
