export { playAudio } from "./playAudio";
export type { AudioEvents, AudioPlayer, VideoHandle, VideoViewProps } from "./types";
export { VideoView } from "./VideoView";
