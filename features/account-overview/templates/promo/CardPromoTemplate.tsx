/*
 * Draws promotions as the pages of a carousel, with a row of dots below that follows the page in
 * view. The carousel reports the visible page, the state here keeps it, and the dots read it. Each
 * page is a link that takes its destination and its click data from its own promotion, while the
 * card's name and position come along for every page.
 */
import { LinkableView, type LinkableViewProps } from "@quarvel/features/account-overview/links";
import { CardNames } from "@quarvel/frame/pages/skeleton-page/account-overview";
import { Carousel, type CarouselItemProps } from "@quarvel/ui/design-system/carousel";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { BorderRadius, Space } from "@quarvel/ui/design-system/tokens";
import { IMAGES, replaceExtensionSize, useDeprecatedColors } from "@quarvel/ui/theme";
import { useMemo, useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import type { Promo, TemplateCard } from "../templateCard";
import { text } from "../texts";
import { useReportViewed } from "../useReportViewed";
import { DotIndicator } from "./DotIndicator";

const DOT_SIZE = 6;

/** Promotion pictures to swipe through. */
export default function CardPromoTemplate({ name, positionIndex, data }: TemplateCard<{ promos?: Promo[] }>) {
  useReportViewed(CardNames.CardPromoTemplate);
  const { INDICATOR_BLUE, INDICATOR_GRAY } = useDeprecatedColors();
  const [selectedPage, setSelectedPage] = useState(0);
  const promos = data?.promos;
  // Keeps the same array while only the selected page changes, so that a swipe doesn't hand the
  // carousel new data. Missing promos give an empty array.
  const pages = useMemo(
    () => promos?.map((promo) => ({ promo, card: { name, positionIndex } })) ?? [],
    [promos, name, positionIndex],
  );
  // This return has to stay below the hooks, which React needs in the same order on every render.
  if (pages.length === 0) return null;

  return (
    <View style={styles.card}>
      <Carousel item={PromoPage} itemData={pages} onSingleItemVisible={setSelectedPage} />
      <DotIndicator
        dotCount={pages.length}
        selectedPage={selectedPage}
        dotWidth={DOT_SIZE}
        dotHeight={DOT_SIZE}
        dotSelectedColor={INDICATOR_BLUE}
        dotUnselectedColor={INDICATOR_GRAY}
      />
    </View>
  );
}

type PromoPageProps = CarouselItemProps & { promo: Promo; card: LinkableViewProps["card"] };

function PromoPage({ promo, card, carouselItemIndex, carouselSize, carouselWidth }: PromoPageProps) {
  // The page has a margin of Space.lg on both sides, hence twice. The lower bound keeps the side
  // from going negative while the carousel's width is still smaller than the margins, for instance
  // 0.
  const side = Math.max(0, carouselWidth - 2 * Space.lg);
  const square = { width: side, height: side };
  // The index counts from 0 and the label from 1: index 2 of 3 is read as page 3 of 3.
  const place = text("overviewTemplates.promoLabel", { page: carouselItemIndex + 1, count: carouselSize });
  return (
    <LinkableView
      card={card}
      destLink={promo}
      clickedItemGblClick={promo.adb_reporting?.gbl_click}
      style={styles.page}
    >
      <View accessible role="img" aria-label={[place, promo.image_alt_text].join(" ").trim()} style={square}>
        <RemoteImage
          uri={promo.image_href ? replaceExtensionSize(promo.image_href) : ""}
          resizeMode="stretch"
          style={square}
          fallback={<Image source={IMAGES.PROMO_IMAGE} resizeMode="cover" style={square} />}
        />
      </View>
    </LinkableView>
  );
}

const styles = StyleSheet.create({
  card: { marginVertical: Space.sm / 2, gap: Space.xs },
  page: { marginHorizontal: Space.lg, borderRadius: BorderRadius._16, overflow: "hidden" },
});
