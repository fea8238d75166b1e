export type { AudioEvents, AudioPlayer, VideoHandle, VideoViewProps } from "./types";
export { playAudio, VideoView } from "./VideoView";
