import type { VideoHandle } from "@quarvel/platform/video";
import { useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";

export const VideoPlaybackMode = { STOPPED: "stopped", PLAYING: "playing", PAUSED: "paused" } as const;

export type VideoPlaybackModeName = (typeof VideoPlaybackMode)[keyof typeof VideoPlaybackMode];

type VideoAddresses = { video: string; videoFirstFrame: string; videoLastFrame: string };

/** Without addresses for the dark scheme the light ones serve both. */
export type VideoUrls = { lightMode: VideoAddresses; darkMode?: VideoAddresses };

type VideoOptions = {
  videoUrls: VideoUrls;
  playbackMode: VideoPlaybackModeName;
  onEnd?: () => void;
  onLoadError?: () => void;
  ref?: Ref<VideoHandle>;
};

/** What a video shows now: itself, its last frame after the end, or nothing because it failed. */
export function useVideoLogic({ videoUrls, playbackMode, onEnd, onLoadError, ref }: VideoOptions) {
  const isDarkMode = useIsDarkMode();
  const urls = (isDarkMode && videoUrls.darkMode) || videoUrls.lightMode;
  const videoRef = useRef<VideoHandle>(null);
  const [ending, setEnding] = useState<{ of: string; by: "end" | "error" }>();
  // An ending belongs to one video; another address starts afresh.
  const endedBy = ending?.of === urls.video ? ending.by : undefined;

  useImperativeHandle(ref, () => ({ seek: (seconds) => videoRef.current?.seek(seconds) }));

  useEffect(() => {
    if (playbackMode !== VideoPlaybackMode.STOPPED) return;
    videoRef.current?.seek(0);
    setEnding((last) => (last?.by === "end" ? undefined : last));
  }, [playbackMode]);

  return {
    videoRef,
    urls,
    isPlaying: playbackMode === VideoPlaybackMode.PLAYING && !endedBy,
    shouldRenderLastFrame: endedBy === "end",
    hasFailed: endedBy === "error",
    onVideoEnd() {
      setEnding({ of: urls.video, by: "end" });
      onEnd?.();
    },
    onVideoError() {
      setEnding({ of: urls.video, by: "error" });
      onLoadError?.();
    },
  };
}
