import { writeOwnFile } from "@quarvel/platform/own-files";
import { createVideoPlayer } from "expo-video";

const DATA_ADDRESS = /^data:audio\/(\w+);base64,/;

/** iPhones play no sound that its address holds. */
function playable(uri: string): string {
  const [start, extension] = DATA_ADDRESS.exec(uri) ?? [];
  return start ? writeOwnFile(`sound.${extension}`, uri.slice(start.length)) : uri;
}

/** Plays a sound once, such as a tone. */
export function playAudio(uri: string): void {
  const player = createVideoPlayer({ uri: playable(uri) });
  player.addListener("playToEnd", () => player.release());
  player.addListener("statusChange", ({ status }) => {
    if (status === "error") player.release();
  });
  player.play();
}
