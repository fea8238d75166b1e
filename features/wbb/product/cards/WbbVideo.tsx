/*
 * Turns the film fields of a product card into what `BuyflowVideo` takes, and builds one still
 * image that is used both in place of the film and as its fallback.
 */
import { BUYFLOW_VIDEO_HEIGHT, BuyflowVideo } from "@quarvel/features/broadband/pieces";
import type { ProductCard } from "@quarvel/features/wbb/feed";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from "react-native";

type WbbVideoData = Pick<ProductCard, "videoTitle" | "videoUri" | "lastFrameUri" | "thumbnailUri">;

interface WbbVideoProps {
  data?: WbbVideoData;
  shouldPlayVideo: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** One of the flow's films. Its still stands for one that is missing or does not load; without either there is no hole. */
export function WbbVideo({ data = {}, ...props }: WbbVideoProps) {
  // Defaults are applied from left to right, so `lastFrameUri` can fall back on the `thumbnailUri`
  // before it: with a thumbnail alone, the film begins and ends on the same picture.
  const { videoUri, thumbnailUri = "", lastFrameUri = thumbnailUri, videoTitle } = data;
  const still = (
    <RemoteImage
      uri={thumbnailUri}
      resizeMode="cover"
      accessibilityRole="image"
      accessibilityLabel={videoTitle}
      style={[styles.still, props.style as StyleProp<ImageStyle>]}
    />
  );
  if (!videoUri) return still;
  const lightModeUris = { video: videoUri, videoFirstFrame: thumbnailUri, videoLastFrame: lastFrameUri };
  return (
    <BuyflowVideo
      videoData={{ lightModeUris, accessibilityLabel: videoTitle }}
      getCustomFallbackImage={() => still}
      {...props}
    />
  );
}

/**
 * Stands first in the still's style list, so a height from the caller, such as the 326 of a
 * primary card, wins over it.
 */
const styles = StyleSheet.create({ still: { height: BUYFLOW_VIDEO_HEIGHT } });
