import { BuyflowVideo } from "@quarvel/features/broadband/pieces";
import type { ProductCard } from "@quarvel/features/wbb/feed";
import type { StyleProp, ViewStyle } from "react-native";

export type WbbVideoData = Pick<ProductCard, "videoTitle" | "videoUri" | "lastFrameUri" | "thumbnailUri">;

interface WbbVideoProps {
  data?: WbbVideoData;
  shouldPlayVideo: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** One of the flow's films. What the feed leaves out, or what does not load, takes no room. */
export function WbbVideo({ data = {}, ...props }: WbbVideoProps) {
  const { videoUri, thumbnailUri = "", lastFrameUri = thumbnailUri, videoTitle } = data;
  if (!videoUri) return null;
  const lightModeUris = { video: videoUri, videoFirstFrame: thumbnailUri, videoLastFrame: lastFrameUri };
  return <BuyflowVideo videoData={{ lightModeUris, accessibilityLabel: videoTitle }} {...props} />;
}
