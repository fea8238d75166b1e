/*
 * Keeps the loading, pause and error flags of one video and picks its addresses for the colour
 * scheme. The component passes the player's events to the actions, each of which updates only the
 * flags it names.
 */
import { useUpdater } from "@quarvel/core/utils/hooks";
import type { VideoUrls } from "@quarvel/ui/design-system/media";
import { useDarkModeSelect } from "@quarvel/ui/theme";
import { type ReactNode, useEffect } from "react";

interface BuyflowVideoData {
  lightModeUris: VideoUrls["lightMode"];
  darkModeUris?: VideoUrls["darkMode"];
  accessibilityLabel?: string;
}

export interface BuyflowVideoOptions {
  videoData: BuyflowVideoData;
  shouldPlayVideo: boolean;
  onError?: () => void;
  /** What stands in the place of a video that does not load. */
  getCustomFallbackImage?: () => ReactNode;
}

/** What a video of a buy flow shows now, in the scheme's own version. */
export function useBuyflowVideoLogic(options: BuyflowVideoOptions) {
  const { videoData, shouldPlayVideo, getCustomFallbackImage } = options;
  // Without dark addresses the light ones serve both schemes.
  const { lightModeUris, darkModeUris = lightModeUris, accessibilityLabel } = videoData;
  const videoUris = useDarkModeSelect(lightModeUris, darkModeUris);
  const [state, update] = useUpdater({
    isVideoLoading: true,
    isVideoPaused: !shouldPlayVideo,
    isVideoError: false,
  });
  // Runs again only when `shouldPlayVideo` changes, so a film that has ended stays paused through
  // other renders; turning the prop off and on unpauses it.
  useEffect(() => update({ isVideoPaused: !shouldPlayVideo }), [shouldPlayVideo, update]);

  return {
    state: { ...state, videoUris, accessibilityLabel },
    actions: {
      onVideoReady: () => update({ isVideoLoading: false }),
      onVideoEnded: () => update({ isVideoPaused: true, isVideoLoading: false }),
      // The owner hears of the failure before the fallback takes the video's place.
      onVideoError() {
        options.onError?.();
        update({ isVideoError: true, isVideoLoading: false });
      },
      getCustomFallbackImage,
    },
  };
}
