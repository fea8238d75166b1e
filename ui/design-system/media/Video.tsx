import { isIos } from "@quarvel/platform/device";
import { type VideoHandle, VideoView } from "@quarvel/platform/video";
import type { ComponentType, Ref } from "react";
import { type ImageProps, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { RemoteImage } from "./RemoteImage";
import { useIsInSight } from "./useIsInSight";
import { useVideoLogic, type VideoPlaybackModeName, type VideoUrls } from "./useVideoLogic";

type Fit = "contain" | "cover";

type VideoProps = {
  videoUrls: VideoUrls;
  playbackMode: VideoPlaybackModeName;
  accessibilityLabel?: string;
  /** The player shows its first frame as it shows the video. */
  posterResizeMode?: Fit;
  resizeMode?: Fit;
  lastFrameResizeMode?: ImageProps["resizeMode"];
  containerStyle?: StyleProp<ViewStyle>;
  /** The video's size is known: its first picture follows. */
  onReady?: () => void;
  onEnd?: () => void;
  onLoadError?: () => void;
  /** Drawn in place of a video that failed. */
  renderOnLoadError?: ComponentType;
  testID?: string;
  ref?: Ref<VideoHandle>;
};

/** Plays a video once and without controls, from its first frame to its last, which then stays. */
export function Video({
  videoUrls,
  playbackMode,
  accessibilityLabel,
  posterResizeMode = "contain",
  resizeMode = posterResizeMode,
  lastFrameResizeMode = resizeMode,
  containerStyle,
  onReady,
  onEnd,
  onLoadError,
  renderOnLoadError: LoadError,
  testID,
  ref,
}: VideoProps) {
  const video = useVideoLogic({ videoUrls, playbackMode, onEnd, onLoadError, ref });
  const isInSight = useIsInSight();
  return (
    <View testID={testID} style={[styles.container, containerStyle]}>
      {video.hasFailed && LoadError ? (
        <LoadError />
      ) : (
        <View
          accessible={!!accessibilityLabel}
          accessibilityRole={accessibilityLabel ? "image" : undefined}
          accessibilityLabel={accessibilityLabel}
          style={styles.fill}
        >
          <VideoView
            ref={video.videoRef}
            source={{ uri: video.urls.video }}
            poster={{ uri: video.urls.videoFirstFrame }}
            isPaused={!video.isPlaying || !isInSight}
            // The player doesn't ask whether an iPhone is silent, and nobody can turn this sound off.
            isMuted={isIos}
            fit={resizeMode}
            onSize={onReady && (() => onReady())}
            onEnd={video.onVideoEnd}
            onError={video.onVideoError}
            style={styles.fill}
          />
          {video.shouldRenderLastFrame && (
            <View style={StyleSheet.absoluteFill}>
              <RemoteImage
                uri={video.urls.videoLastFrame}
                resizeMode={lastFrameResizeMode}
                style={styles.fill}
              />
            </View>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { overflow: "hidden" },
  fill: { width: "100%", height: "100%" },
});
