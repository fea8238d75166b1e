import { createVideoPlayer } from "expo-video";
import type { AudioEvents, AudioPlayer } from "./types";

/** Sound without a picture, such as a voice message. */
export function playAudio(uri: string, events: AudioEvents = {}): AudioPlayer {
  const player = createVideoPlayer({ uri });
  player.timeUpdateEventInterval = 0.25;
  player.addListener("sourceLoad", ({ duration }) => events.onLoad?.({ durationSeconds: duration }));
  player.addListener("playToEnd", () => events.onEnd?.());
  player.addListener("timeUpdate", ({ currentTime }) =>
    events.onProgress?.({ currentSeconds: currentTime, durationSeconds: player.duration }),
  );
  player.addListener("statusChange", ({ status, error }) => {
    if (status === "error") events.onError?.(error?.message ?? "The recording did not load");
  });
  player.play();
  return {
    play: () => player.play(),
    pause: () => player.pause(),
    seek(seconds) {
      player.currentTime = seconds;
    },
    release: () => player.release(),
  };
}
