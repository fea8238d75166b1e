import { createVideoPlayer } from "expo-video";

/** Plays a sound once, such as a tone. */
export function playAudio(uri: string): void {
  const player = createVideoPlayer({ uri });
  player.addListener("playToEnd", () => player.release());
  player.addListener("statusChange", ({ status }) => {
    if (status === "error") player.release();
  });
  player.play();
}
