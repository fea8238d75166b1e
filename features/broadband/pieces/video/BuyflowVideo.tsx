/*
 * Draws a film in a box of fixed height and hands its playback over to `useBuyflowVideoLogic`. The
 * hook's state decides between film, cover and fallback, and the player's events go back into its
 * actions. The player is mounted while the cover still shows, because its `onReady` is what takes
 * the cover away.
 */
import { Video, VideoPlaybackMode } from "@quarvel/ui/design-system/media";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { BuyflowVideoSkeleton } from "./BuyflowVideoSkeleton";
import { buyflowVideoTestId } from "./testIds";
import { type BuyflowVideoOptions, useBuyflowVideoLogic } from "./useBuyflowVideoLogic";

export const BUYFLOW_VIDEO_HEIGHT = 300;

interface BuyflowVideoProps extends BuyflowVideoOptions {
  resizeMode?: "contain" | "cover";
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A film of a buy flow: it plays once while `shouldPlayVideo` holds, and leaves no hole if it does not load. */
export function BuyflowVideo({ resizeMode = "cover", style, testID, ...options }: BuyflowVideoProps) {
  const { state, actions } = useBuyflowVideoLogic(options);
  // After a load error the box goes too, with its 300 points of height; without a fallback the
  // component renders null and takes no room.
  if (state.isVideoError) return actions.getCustomFallbackImage?.() ?? null;
  return (
    <View testID={testID ?? buyflowVideoTestId} style={[styles.film, style]}>
      {state.isVideoLoading && <BuyflowVideoSkeleton />}
      <Video
        videoUrls={{ lightMode: state.videoUris }}
        playbackMode={state.isVideoPaused ? VideoPlaybackMode.PAUSED : VideoPlaybackMode.PLAYING}
        accessibilityLabel={state.accessibilityLabel}
        resizeMode={resizeMode}
        posterResizeMode={resizeMode}
        onReady={actions.onVideoReady}
        onEnd={actions.onVideoEnded}
        onLoadError={actions.onVideoError}
        containerStyle={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  film: { width: "100%", height: BUYFLOW_VIDEO_HEIGHT, overflow: "hidden" },
});
