/*
 * Draws one page of a carousel: a video that fills a box of fixed proportions, and over it a
 * gradient, black at the bottom and clear at the top, with a picture and three texts. The
 * carousel's two visibility flags become a single playback mode for the video. The overlay does
 * not depend on them, and as a sibling of the video it stays when the video fails.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { Gradient } from "@quarvel/platform/gradient";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { type ImageStyle, type StyleProp, StyleSheet, View } from "react-native";
import { RemoteImage } from "./RemoteImage";
import { VideoPlaybackMode, type VideoUrls } from "./useVideoLogic";
import { Video } from "./Video";

type HeroCarouselVideoItemProps = {
  video: { urls: VideoUrls; accessibilityLabel?: string };
  headerImage: { url: string; accessibilityLabel?: string; style?: StyleProp<ImageStyle> };
  title: string;
  subtitle: string;
  legal?: string;
  /**
   * Lifts the picture and the texts off the bottom edge; the gradient stays where it is.
   */
  overlayMarginBottom?: number;
  /** These come from the carousel. */
  carouselWidth: number;
  isVisibleInCarousel: boolean;
  isSingleVisibleInCarousel: boolean;
};

/**
 * Width divided by height. A carousel 389 wide gives a page 390 wide with the added point, and so
 * about 604 high.
 */
const HERO_CAROUSEL_VIDEO_ITEM_ASPECT_RATIO = 0.64537037;

// Closes the hairline that rounding leaves between two pages.
const HERO_CAROUSEL_VIDEO_ITEM_WIDTH_FIX = 1;

/**
 * Made once when the module loads, so all pages of a carousel carry the same test ids.
 */
const heroCarouselVideoItemContainerTestId = getGeneratedTestID("heroCarouselVideoItem", "Container");
const heroCarouselVideoItemOverlayContainerTestId = getGeneratedTestID(
  "heroCarouselVideoItemOverlay",
  "Container",
);
const heroCarouselVideoItemOverlayContentTestId = getGeneratedTestID(
  "heroCarouselVideoItemOverlay",
  "Content",
);

/**
 * Visibility is checked first, so a page out of view is stopped whatever the second flag says. A
 * page being swiped away goes from playing, while alone, to paused, while a neighbour shows too,
 * and then to stopped.
 */
function playbackMode(isVisible: boolean, isSingleVisible: boolean) {
  if (!isVisible) return VideoPlaybackMode.STOPPED;
  return isSingleVisible ? VideoPlaybackMode.PLAYING : VideoPlaybackMode.PAUSED;
}

/** A page of a carousel that plays its video only while it has the view to itself. */
export function HeroCarouselVideoItem({
  video,
  headerImage,
  title,
  subtitle,
  legal,
  overlayMarginBottom = 0,
  carouselWidth,
  isVisibleInCarousel,
  isSingleVisibleInCarousel,
}: HeroCarouselVideoItemProps) {
  const styles = useStyles();
  // The overlay's own boxes let touches through to the video, and the gradient takes none. The
  // title keeps its size at any font setting and the subtitle grows to one and a half times at
  // most, while the legal text is given no limit.
  return (
    <View
      testID={heroCarouselVideoItemContainerTestId}
      style={{
        aspectRatio: HERO_CAROUSEL_VIDEO_ITEM_ASPECT_RATIO,
        width: carouselWidth + HERO_CAROUSEL_VIDEO_ITEM_WIDTH_FIX,
      }}
    >
      <Video
        videoUrls={video.urls}
        accessibilityLabel={video.accessibilityLabel}
        playbackMode={playbackMode(isVisibleInCarousel, isSingleVisibleInCarousel)}
        posterResizeMode="contain"
        renderOnLoadError={LoadError}
        containerStyle={styles.fill}
      />
      <View
        testID={heroCarouselVideoItemOverlayContainerTestId}
        pointerEvents="box-none"
        style={StyleSheet.absoluteFill}
      >
        <Gradient
          colors={["rgba(0,0,0,1)", "rgba(0,0,0,0)"]}
          start={{ x: 0.5, y: 1 }}
          end={{ x: 0.5, y: 0 }}
          pointerEvents="none"
          style={StyleSheet.absoluteFill}
        />
        <View
          testID={heroCarouselVideoItemOverlayContentTestId}
          style={[styles.overlay, { marginBottom: overlayMarginBottom }]}
        >
          <RemoteImage
            uri={headerImage.url}
            accessibilityRole="image"
            accessibilityLabel={headerImage.accessibilityLabel}
            style={headerImage.style}
          />
          <Text text={title} styleName="heading2XlBold" allowFontScaling={false} customStyle={styles.title} />
          <Text
            text={subtitle}
            styleName="bodyLgMedium"
            maxFontSizeMultiplier={1.5}
            customStyle={styles.subtitle}
          />
          <Text text={legal} styleName="legalRegular" customStyle={styles.legal} />
        </View>
      </View>
    </View>
  );
}

/** Screens size the carousel around their hero pages by it. */
HeroCarouselVideoItem.HERO_CAROUSEL_VIDEO_ITEM_ASPECT_RATIO = HERO_CAROUSEL_VIDEO_ITEM_ASPECT_RATIO;

/**
 * Calls a hook, so it has to be rendered as a component and not called from a branch. Outside the
 * page it stays the same component type on every render, which spares it a remount.
 */
const LoadError = () => <View style={{ flex: 1, backgroundColor: useColors("grays900") }} />;

/**
 * The overlay is tied to the bottom and both sides but not to the top, so longer or larger text
 * makes it grow upwards.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  fill: { width: "100%", height: "100%" },
  overlay: { position: "absolute", left: 0, right: 0, bottom: 0, gap: Space.xs, paddingHorizontal: Space.lg },
  title: { color: colors.fixedTextInverseHeading },
  subtitle: { color: colors.fixedTextInverseBody },
  legal: { color: colors.fixedTextInverseLegal },
}));
