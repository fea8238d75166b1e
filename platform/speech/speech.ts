/*
 * Wraps the phone's speech recogniser in the app's own interface. Starting subscribes to its
 * events first and then begins listening, and the caller gets a function that removes those
 * subscriptions. Stop and cancel act on the one shared recogniser.
 */
import { ExpoSpeechRecognitionModule as recognizer } from "expo-speech-recognition";
import { Platform } from "react-native";
import type { SpeechRecognition } from "./types";

/** Turns what the customer says into text. */
export const speech: SpeechRecognition = {
  isAvailable: async () => recognizer.isRecognitionAvailable(),
  services: async () => (Platform.OS === "android" ? recognizer.getSpeechRecognitionServices() : undefined),

  async start({ locale, silenceMs }, { onPartialResult, onResult, onError, onEnd }) {
    const subscriptions = [
      recognizer.addListener("result", ({ results, isFinal }) => {
        // Takes the first alternative; a result without any counts as empty text.
        const text = results[0]?.transcript ?? "";
        if (isFinal) onResult?.(text);
        else onPartialResult?.(text);
      }),
      recognizer.addListener("error", ({ error, message }) => onError?.({ code: error, message })),
      recognizer.addListener("end", () => onEnd?.()),
    ];
    const leave = () => {
      for (const subscription of subscriptions) subscription.remove();
    };
    // A failed start hands the caller no function to unsubscribe with, so the listeners are
    // removed here before the error goes on.
    try {
      recognizer.start({
        lang: locale,
        interimResults: true,
        androidIntentOptions: silenceMs
          ? {
              EXTRA_SPEECH_INPUT_COMPLETE_SILENCE_LENGTH_MILLIS: silenceMs,
              EXTRA_SPEECH_INPUT_POSSIBLY_COMPLETE_SILENCE_LENGTH_MILLIS: silenceMs,
            }
          : undefined,
      });
    } catch (error) {
      leave();
      throw error;
    }
    // The "end" event does not unsubscribe: the caller has to call this.
    return leave;
  },

  stop: async () => recognizer.stop(),
  cancel: async () => recognizer.abort(),
};
