import { Image } from "expo-image";
import { VideoView as NativeVideoView, useVideoPlayer } from "expo-video";
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { Platform, StyleSheet, View } from "react-native";
import type { VideoHandle, VideoViewProps } from "./types";

/**
 * Without a cache, Android loads a film anew each time that it comes round. On iPhones the cache breaks films whose
 * server doesn't name their length.
 */
const keptForLoops = (source: VideoViewProps["source"]) =>
  Platform.OS === "android" && typeof source === "object" ? { ...source, useCaching: true } : source;

export function VideoView({
  source,
  poster,
  isPaused = false,
  isMuted = false,
  isLooping = false,
  hasControls = false,
  fit = "contain",
  style,
  testID,
  accessibilityLabel,
  ref,
  ...events
}: VideoViewProps & { ref?: Ref<VideoHandle> }) {
  const [hasPicture, setHasPicture] = useState(false);
  const latest = useRef(events);
  latest.current = events;
  const player = useVideoPlayer(isLooping ? keptForLoops(source) : source, (created) => {
    // The customer's music goes on.
    created.audioMixingMode = "mixWithOthers";
  });

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      player.currentTime = seconds;
    },
  }));

  useEffect(() => {
    player.muted = isMuted;
    player.loop = isLooping;
    if (isPaused) player.pause();
    else player.play();
  }, [player, isMuted, isLooping, isPaused]);

  useEffect(() => {
    const subscriptions = [
      player.addListener("sourceLoad", ({ availableVideoTracks }) => {
        const size = availableVideoTracks[0]?.size;
        if (size) latest.current.onSize?.(size.width, size.height);
      }),
      player.addListener("playToEnd", () => latest.current.onEnd?.()),
      player.addListener("statusChange", ({ status, error }) => {
        if (status === "error") latest.current.onError?.(error?.message ?? "The video did not load");
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [player]);

  return (
    <View style={style} testID={testID} accessibilityLabel={accessibilityLabel}>
      <NativeVideoView
        player={player}
        style={StyleSheet.absoluteFill}
        contentFit={fit}
        nativeControls={hasControls}
        // Android's usual surface lies behind the app's window: within a mask, as in a page's bands, nothing would show.
        surfaceType="textureView"
        onFirstFrameRender={() => setHasPicture(true)}
      />
      {poster !== undefined && !hasPicture && (
        <Image source={poster} style={StyleSheet.absoluteFill} contentFit={fit} />
      )}
    </View>
  );
}
