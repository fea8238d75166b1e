/*
 * Offers the browser's speech recognition through the same interface as on phones. Each start
 * makes a new recogniser and remembers it for stop and cancel, which do nothing before the first
 * start.
 */
import type { SpeechRecognition } from "./types";

interface Recognizer {
  lang: string;
  interimResults: boolean;
  onresult:
    | ((event: { results: ArrayLike<{ isFinal: boolean; 0?: { transcript: string } }> }) => void)
    | null;
  onerror: ((event: { error: string; message: string }) => void) | null;
  onend: (() => void) | null;
  start(): void;
  stop(): void;
  abort(): void;
}
type RecognizerClass = new () => Recognizer;

function recognizerClass(): RecognizerClass | undefined {
  // Read as properties of globalThis, a missing class is undefined; a bare name would throw.
  const { SpeechRecognition, webkitSpeechRecognition } = globalThis as typeof globalThis &
    Record<"SpeechRecognition" | "webkitSpeechRecognition", RecognizerClass | undefined>;
  return SpeechRecognition ?? webkitSpeechRecognition;
}

let current: Recognizer | undefined;

export const speech: SpeechRecognition = {
  isAvailable: async () => recognizerClass() !== undefined,
  services: async () => undefined,

  async start({ locale }, { onPartialResult, onResult, onError, onEnd }) {
    const Recognition = recognizerClass();
    if (!Recognition) throw new Error("This browser cannot hear");
    const recognizer = new Recognition();
    current = recognizer;
    recognizer.lang = locale;
    recognizer.interimResults = true;
    recognizer.onresult = ({ results }) => {
      const sentences = Array.from(results);
      // The event carries all sentences so far. With "hello" final and " world" still open, the
      // listener gets "hello world" as a partial result.
      const text = sentences.map((sentence) => sentence[0]?.transcript ?? "").join("");
      // The last sentence decides: while it is open, the whole text counts as partial.
      if (sentences.at(-1)?.isFinal) onResult?.(text);
      else onPartialResult?.(text);
    };
    recognizer.onerror = ({ error, message }) => onError?.({ code: error, message });
    recognizer.onend = () => onEnd?.();
    recognizer.start();
    // Detaches the listeners without ending recognition; that takes stop or cancel.
    return () => {
      recognizer.onresult = recognizer.onerror = recognizer.onend = null;
    };
  },

  stop: async () => current?.stop(),
  cancel: async () => current?.abort(),
};
