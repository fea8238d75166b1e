import { type Ref, useEffect, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import type { VideoHandle, VideoViewProps } from "./types";

/** The bundler gives a video of the app's own as its address, a phone's bundler as a number. */
const addressOf = (source: VideoViewProps["source"] | undefined): string | undefined =>
  source === undefined ? undefined : typeof source === "object" ? source.uri : String(source);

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
  onSize,
  onEnd,
  onError,
}: VideoViewProps & { ref?: Ref<VideoHandle> }) {
  const video = useRef<HTMLVideoElement>(null);
  const address = addressOf(source);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      if (video.current) video.current.currentTime = seconds;
    },
  }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new address starts paused.
  useEffect(() => {
    if (isPaused) video.current?.pause();
    // Browsers refuse sound before the first press; the picture then waits for the controls.
    else video.current?.play().catch(() => {});
  }, [isPaused, address]);

  return (
    <View style={style} testID={testID}>
      <video
        ref={video}
        src={address}
        poster={addressOf(poster)}
        muted={isMuted}
        loop={isLooping}
        controls={hasControls}
        playsInline
        aria-label={accessibilityLabel}
        style={{ position: "absolute", inset: 0, width: "100%", height: "100%", objectFit: fit }}
        onLoadedMetadata={({ currentTarget }) => {
          onSize?.(currentTarget.videoWidth, currentTarget.videoHeight);
        }}
        onEnded={onEnd}
        onError={(event) => onError?.(event.currentTarget.error?.message || "The video did not load")}
      />
    </View>
  );
}
