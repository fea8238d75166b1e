import type { AudioEvents, AudioPlayer } from "./types";

export function playAudio(uri: string, events: AudioEvents = {}): AudioPlayer {
  const audio = new Audio(uri);
  audio.onloadedmetadata = () => events.onLoad?.({ durationSeconds: audio.duration });
  audio.ontimeupdate = () =>
    events.onProgress?.({ currentSeconds: audio.currentTime, durationSeconds: audio.duration });
  audio.onended = () => events.onEnd?.();
  audio.onerror = () => events.onError?.(audio.error?.message || "The recording did not load");
  const play = () => {
    // Refused when no press of the customer stands behind it; a failed load is told by "error".
    audio.play().catch(() => {});
  };
  play();
  return {
    play,
    pause: () => audio.pause(),
    seek(seconds) {
      audio.currentTime = seconds;
    },
    release() {
      audio.pause();
      audio.onerror = null;
      audio.removeAttribute("src");
    },
  };
}
