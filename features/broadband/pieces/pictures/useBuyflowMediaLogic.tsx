import type { VideoPlaybackModeName, VideoUrls } from "@quarvel/ui/design-system/media";
import type { ThemeColorKey } from "@quarvel/ui/theme";
import { type ReactNode, useState } from "react";
import type { ImageStyle, StyleProp } from "react-native";

interface BuyflowImageMedia {
  remoteImageUrl: string;
  remoteImageBackgroundColor?: ThemeColorKey;
  remoteImageFillColor?: ThemeColorKey;
  accessibilityLabel?: string;
}

interface BuyflowVideoMedia {
  videoUrls: VideoUrls;
  playbackMode?: VideoPlaybackModeName;
  accessibilityLabel?: string;
  posterResizeMode?: "contain" | "cover";
  resizeMode?: "contain" | "cover";
}

export type BuyflowMediaRecord = BuyflowImageMedia | BuyflowVideoMedia;

export interface BuyflowMediaProps {
  media?: BuyflowMediaRecord;
  /** Sizes whatever is shown. */
  style?: StyleProp<ImageStyle>;
  /** Drawn in place of media that are missing or do not load; nothing by default. */
  renderFallback?: () => ReactNode;
}

const addressOf = (media: BuyflowMediaRecord | undefined) => {
  if (!media) return undefined;
  return "remoteImageUrl" in media ? media.remoteImageUrl : media.videoUrls?.lightMode?.video;
};

/** Media without an address have failed before they were tried; another address gets a try of its own. */
export function useBuyflowMediaLogic({ media, renderFallback = () => null }: BuyflowMediaProps) {
  const address = addressOf(media);
  const [failedAddress, setFailedAddress] = useState<string>();
  return {
    state: { media, shouldRenderFallback: !address || address === failedAddress, renderFallback },
    actions: { onMediaLoadError: () => setFailedAddress(address) },
  };
}
