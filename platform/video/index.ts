export { playAudio } from "./playAudio";
export type { VideoHandle, VideoViewProps } from "./types";
export { VideoView } from "./VideoView";
