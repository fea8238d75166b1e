/*
 * Turns hero records into the pages of a cyclic video carousel inside a ribbon band. Records that
 * cannot make a page are dropped, the others get the shape that the carousel's item takes, and
 * with none left the card renders nothing. The filter has to come before the mapping, which reads
 * the title image without a check.
 */
import { Carousel } from "@quarvel/ui/design-system/carousel";
import { HeroCarouselVideoItem } from "@quarvel/ui/design-system/media";
import { CAP_HEIGHT } from "@quarvel/ui/design-system/ribbon";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { StyleSheet } from "react-native";
import { FiberCardFsRibbonContainer } from "../FiberCardFsRibbonContainer";
import type { HeroCard, HeroItem } from "../records";

const HEADER_IMAGE = { width: 191, height: 36 };
const TAPPING_ZONE = { width: 40 };
/** Above the dots, which stand above the next band's curve. */
const overlayMarginBottom = 3 * Space.md + 6 + CAP_HEIGHT;

type Urls = Pick<HeroItem["videoData"], "videoUrl" | "videoFirstFrameUrl" | "videoLastFrameUrl">;

const urlsOf = ({ videoUrl, videoFirstFrameUrl, videoLastFrameUrl }: Urls) => ({
  video: videoUrl,
  videoFirstFrame: videoFirstFrameUrl,
  videoLastFrame: videoLastFrameUrl,
});

/**
 * Light mode's addresses lie at the top level and dark mode's under darkMode, so what remains
 * after taking darkMode out serves as light mode. A record without darkMode gets none here either.
 */
export const buyflowVideoDataToVideoUrls = ({ darkMode, ...lightMode }: HeroItem["videoData"]) => ({
  lightMode: urlsOf(lightMode),
  darkMode: darkMode && urlsOf(darkMode),
});

const pageOf = ({ videoData, titleImageData, title, subtitle, legalText }: HeroItem) => ({
  video: {
    urls: buyflowVideoDataToVideoUrls(videoData),
    accessibilityLabel: videoData.videoAccessibility,
  },
  headerImage: {
    url: titleImageData.imageUrl,
    accessibilityLabel: titleImageData.imageAccessibility,
    style: HEADER_IMAGE,
  },
  title,
  subtitle,
  legal: legalText,
  overlayMarginBottom,
});

/**
 * Only the light mode's video counts, and an empty address is no film: a record with a dark video
 * alone is dropped.
 */
const hasFilm = ({ videoData, titleImageData }: Partial<HeroItem>) =>
  !!videoData?.videoUrl && !!titleImageData;

/** Films about fiber to page through, up to the page's edges. */
export function FiberPdpHeroCardFs({ items, index = 0 }: HeroCard) {
  // Of three records whose second has no title image, two pages remain, without a gap. The memo
  // keeps the same array while items stays the same, and it stands before the return because hooks
  // must run on every render.
  const itemData = useMemo(() => items?.filter(hasFilm).map(pageOf) ?? [], [items]);
  if (itemData.length === 0) return null;
  return (
    <FiberCardFsRibbonContainer background={{ shouldRenderContentOnEdges: true }} cardSkeletonIndex={index}>
      <Carousel
        item={HeroCarouselVideoItem}
        itemData={itemData}
        cyclic="endToStart"
        pageControlOptions={{ variation: "fixedNeutralLight", containerStyle: styles.dots }}
        horizontalTappingZoneOptions={{ zoneStyle: TAPPING_ZONE }}
      />
    </FiberCardFsRibbonContainer>
  );
}

const styles = StyleSheet.create({
  dots: { position: "absolute", bottom: 0, alignSelf: "center", marginBottom: Space._5Xl },
});
