/*
 * Draws one selling point of fiber: a film, perhaps with an animation over it, and three texts
 * below. The parent decides through shouldPlayVideo when the item plays, and that one value starts
 * the film, shows the overlay and brightens an item that began dimmed. A primary item also gets a
 * dark ground, onto which its content is pulled up.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import {
  BottomConcavedBackground,
  BuyflowVideo,
  buyflowVideoLottieTestId,
} from "@quarvel/features/broadband/pieces";
import { DeviceImagePlaceholder } from "@quarvel/features/buying/pieces";
import { BorderRadius, getStylesWithColorsHook, Motion, Space } from "@quarvel/ui/design-system/tokens";
import { AppLottieView } from "@quarvel/ui/library/lottie";
import { Words } from "@quarvel/ui/page-pieces";
import { useDarkModeSelect } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import type { ServiceInfoItem, ServiceInfoVideoUris } from "../records";

export const fiberPdpOfferItemAnimationTestId = getGeneratedTestID("fiber", "pdpOfferItem", "animation");

const ANIMATION_ENABLED_INITIAL_OPACITY = 0.65;
const ANIMATION_DISABLED_OPACITY = 1;
/**
 * Serves both as the height of the ground and, negated, as the content's top margin. The ground
 * takes up 120 and the content moves back up by 120, so both start at the same edge; with two
 * different numbers they would drift apart.
 */
const PRIMARY_ITEM_TOP_BACKGROUND_HEIGHT = 120;

interface FiberPdpOfferItemProps {
  item: ServiceInfoItem;
  titleTestId: string;
  enableFadeInAnimation: boolean;
  shouldPlayVideo: boolean;
}

/**
 * Renames the record's fields to those that the film's player takes. The overlay's address is left
 * out, as FilmOverlay reads it from the record itself.
 */
const urisOf = ({ thumbnailUri, videoUri, lastFrameUri }: ServiceInfoVideoUris) => ({
  video: videoUri,
  videoFirstFrame: thumbnailUri,
  videoLastFrame: lastFrameUri,
});

/** Once it has played, an item stays as bright as the first. */
function useAnimationOpacity({
  enableFadeInAnimation,
  shouldPlayVideo,
}: Pick<FiberPdpOfferItemProps, "enableFadeInAnimation" | "shouldPlayVideo">) {
  // The starting value counts on the first render only. A dimmed item begins at 0.65, any other at
  // 1, and a later change of enableFadeInAnimation does not set it back.
  const opacity = useSharedValue(
    enableFadeInAnimation ? ANIMATION_ENABLED_INITIAL_OPACITY : ANIMATION_DISABLED_OPACITY,
  );
  // Runs from 0.65 to 1 when the item first plays. Nothing here lowers the value again, so when
  // shouldPlayVideo turns false the item keeps its brightness, and a second run goes from 1 to 1
  // unseen.
  useEffect(() => {
    if (enableFadeInAnimation && shouldPlayVideo)
      opacity.value = withTiming(ANIMATION_DISABLED_OPACITY, { duration: Motion.dur300 });
  }, [enableFadeInAnimation, shouldPlayVideo, opacity]);
  return useAnimatedStyle(() => ({ opacity: opacity.value }));
}

/**
 * The rest of the props, the two animation switches, goes to the opacity hook as one object.
 */
export function FiberPdpOfferItem({ item, titleTestId, ...animation }: FiberPdpOfferItemProps) {
  const styles = useStyles();
  const fading = useAnimationOpacity(animation);
  const { title, subtitle, description, videoAccessibilityLabel } = item.itemLabels;
  const { isPrimary, videoData } = item.itemData;
  const { lightModeUris, darkModeUris } = videoData;
  return (
    <Animated.View testID={fiberPdpOfferItemAnimationTestId} style={[styles.item, fading]}>
      {isPrimary && <FiberOfferItemPrimaryTopBackground />}
      <View style={[styles.content, isPrimary && styles.lifted]}>
        <View>
          <BuyflowVideo
            videoData={{
              lightModeUris: urisOf(lightModeUris),
              darkModeUris: darkModeUris && urisOf(darkModeUris),
              accessibilityLabel: videoAccessibilityLabel,
            }}
            shouldPlayVideo={animation.shouldPlayVideo}
            getCustomFallbackImage={() => <DeviceImagePlaceholder />}
            style={styles.film}
          />
          <FilmOverlay {...videoData} isPlaying={animation.shouldPlayVideo} />
        </View>
        <Words isTitle testID={titleTestId} styleName="headingMdBold" text={title} />
        <Words styleName="headingXsMedium" text={subtitle} />
        <Words styleName="bodyBaseRegular" color="textBodySubtle" text={description} />
      </View>
    </Animated.View>
  );
}

type FilmOverlayProps = ServiceInfoItem["itemData"]["videoData"] & { isPlaying: boolean };

/** An animation that comes with a film, where there is one. */
function FilmOverlay({ lightModeUris, darkModeUris, isPlaying }: FilmOverlayProps) {
  // Dark mode falls back to the light set as a whole, not field by field: a dark set without an
  // overlay shows none, even if the light set has one.
  const { overlayLottieUri: uri } = useDarkModeSelect(lightModeUris, darkModeUris ?? lightModeUris);
  // Leaving the tree when the item stops is what lets the overlay start from its beginning the
  // next time, as it plays once on mounting and does not loop.
  if (!uri || !isPlaying) return null;
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <AppLottieView
        testID={buyflowVideoLottieTestId}
        source={{ uri }}
        autoPlay
        loop={false}
        resizeMode="cover"
        style={overlay}
      />
    </View>
  );
}

/** Dark ground that ends in a curve behind the film. */
function FiberOfferItemPrimaryTopBackground() {
  const styles = useStyles();
  return (
    <View style={styles.ground}>
      <BottomConcavedBackground color={styles.item.backgroundColor} />
    </View>
  );
}

const overlay = { width: "100%", height: "100%" } as const;

/**
 * The item's background also colours the curve at the foot of the ground, so that the two run into
 * each other.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  item: { backgroundColor: colors.uiRibbonBackgroundWhite },
  content: { gap: Space.xs, padding: Space.lg },
  lifted: { marginTop: -PRIMARY_ITEM_TOP_BACKGROUND_HEIGHT },
  film: { borderRadius: BorderRadius._16, marginBottom: Space.xs },
  ground: {
    height: PRIMARY_ITEM_TOP_BACKGROUND_HEIGHT,
    justifyContent: "flex-end",
    backgroundColor: colors.fixedSurfaceInverseInfo,
  },
}));
