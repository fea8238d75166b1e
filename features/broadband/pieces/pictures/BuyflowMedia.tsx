/*
 * Chooses between fallback, picture and video, and sends load errors from either kind to the logic
 * hook, which then asks for the fallback.
 */
import { Video, VideoPlaybackMode } from "@quarvel/ui/design-system/media";
import { StyleSheet, type ViewStyle } from "react-native";
import { BuyflowImage } from "./BuyflowImage";
import { type BuyflowMediaProps, useBuyflowMediaLogic } from "./useBuyflowMediaLogic";

/** A picture or a video, whichever the server has sent. */
export function BuyflowMedia(props: BuyflowMediaProps) {
  const { state, actions } = useBuyflowMediaLogic(props);
  const { media, shouldRenderFallback, renderFallback } = state;
  // Flattened so that single sizes can be read from nested styles. BuyflowImage takes only a
  // numeric height, so "50%" is dropped, and a ratio such as "4/3" becomes NaN and then undefined.
  const style = StyleSheet.flatten(props.style) ?? {};

  // Comes first, so media without an address never reach the branches below.
  if (shouldRenderFallback) return renderFallback();
  if (media && "remoteImageUrl" in media) {
    return (
      <BuyflowImage
        {...media}
        width={style.width as ViewStyle["width"]}
        height={typeof style.height === "number" ? style.height : undefined}
        aspectRatio={Number(style.aspectRatio) || undefined}
        customStyle={style}
        onError={actions.onMediaLoadError}
      />
    );
  }
  if (media && "videoUrls" in media) {
    const { videoUrls, playbackMode = VideoPlaybackMode.PLAYING, ...look } = media;
    return (
      <Video
        {...look}
        videoUrls={videoUrls}
        playbackMode={playbackMode}
        containerStyle={style as ViewStyle}
        onLoadError={actions.onMediaLoadError}
      />
    );
  }
  return null;
}
