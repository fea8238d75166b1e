export { speech } from "./speech";
export type { SpeechEvents, SpeechOptions, SpeechRecognition } from "./types";
