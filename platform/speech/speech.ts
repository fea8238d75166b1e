import type { SpeechRecognition } from "./types";

export declare const speech: SpeechRecognition;
