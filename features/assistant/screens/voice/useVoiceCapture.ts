/*
 * Runs one microphone capture at a time for a component and passes what is heard to its listeners.
 * A start claims the `current` ref, then waits for the permission check and for the recogniser.
 * Cancelling, errors and the recogniser's own end all go through `finish`, which gives up the
 * claim, so a start compares the ref with its own capture after each wait.
 */
import { logger } from "@quarvel/core/logger";
import { isIos } from "@quarvel/platform/device";
import { speech } from "@quarvel/platform/speech";
import { useCallback, useEffect, useRef, useState } from "react";
import { text } from "../texts";
import { micStart, micStop, triggerHapticsSequence } from "./haptics";
import type { VoiceError } from "./voiceErrors";
import { voiceObstacle } from "./voiceObstacle";

export const VoiceCancelReason = {
  Cancel: "cancel",
  Interruption: "interruption",
  TextEdited: "text_edited",
  ControlDisabled: "control_disabled",
} as const;
export type VoiceCancelReason = (typeof VoiceCancelReason)[keyof typeof VoiceCancelReason];

const SILENCE_MS = 10_000;
/** The recogniser's words for a capture that merely ended. */
const HARMLESS_ERRORS = ["no-speech", "speech-timeout", "aborted", "interrupted"];

interface VoiceListeners {
  /** Told all that was heard so far, each time it changes. */
  onTranscript(heard: string): void;
  onError(error: VoiceError): void;
}

/** One press of the microphone, from the question for permission to the recogniser's last word. */
interface Capture {
  /**
   * Set only once the recogniser has started. Until then `finish` has nothing to release and plays
   * no stop haptics.
   */
  unsubscribe?: () => void;
}

export function useVoiceCapture(listeners: VoiceListeners) {
  const [isListening, setIsListening] = useState(false);
  const current = useRef<Capture>(undefined);
  // Recogniser callbacks outlive the render that registered them; through this ref they reach the
  // latest listeners.
  const newest = useRef(listeners);
  newest.current = listeners;

  const finish = useCallback(() => {
    // Read before the ref is cleared. A second call finds nothing here, so the release and the
    // stop haptics are not repeated.
    const unsubscribe = current.current?.unsubscribe;
    current.current = undefined;
    setIsListening(false);
    if (!unsubscribe) return;
    unsubscribe();
    triggerHapticsSequence(micStop);
  }, []);

  /** Ends the capture; nothing that is recognised afterwards arrives. */
  const cancel = useCallback(
    (reason: VoiceCancelReason) => {
      if (!current.current) return;
      logger.info(`Voice capture cancelled: ${reason}`);
      finish();
      speech.cancel().catch(() => {});
    },
    [finish],
  );

  // `cancel` keeps its identity, so this cleanup runs on unmount and not between renders.
  useEffect(() => () => cancel(VoiceCancelReason.Interruption), [cancel]);

  function fail(error: VoiceError): false {
    finish();
    newest.current.onError(error);
    return false;
  }

  function listen(locale: string) {
    const hear = (heard: string) => newest.current.onTranscript(heard);
    return speech.start(
      { locale, silenceMs: SILENCE_MS },
      {
        onPartialResult: hear,
        onResult: hear,
        onEnd: finish,
        // "no-speech" ends the capture without telling the listener, while "not-allowed" is
        // reported as MIC_PERMISSION_BLOCKED.
        onError({ code, message }) {
          if (HARMLESS_ERRORS.includes(code)) finish();
          else if (code === "service-not-allowed" && isIos)
            fail({ code: "START_ERROR", message: text("assistantScreens.voice.noDictation") });
          else fail({ code: code === "not-allowed" ? "MIC_PERMISSION_BLOCKED" : "RUNTIME_ERROR", message });
        },
      },
    );
  }

  /** Answers whether listening began. It never throws: a failure goes to `onError`. */
  async function startVoiceCapture(locale = "en-US"): Promise<boolean> {
    // A second press while a capture is pending or running is refused without an error.
    if (current.current) return false;
    const capture: Capture = {};
    current.current = capture;
    const isOver = () => current.current !== capture;
    try {
      const obstacle = await voiceObstacle();
      if (isOver()) return false;
      if (obstacle) return fail(obstacle);
      setIsListening(true);
      capture.unsubscribe = await listen(locale);
    } catch (error) {
      const message = (error instanceof Error && error.message) || text("assistantScreens.voice.notStarted");
      return fail({ code: "START_ERROR", message });
    }
    // If the capture ended while the recogniser was starting, `finish` had no unsubscribe function
    // yet, so the release happens here.
    if (isOver()) capture.unsubscribe();
    else triggerHapticsSequence(micStart);
    return !isOver();
  }

  /** Stops listening; what was said is still recognised. */
  const stop = () => speech.stop().catch(finish);

  return { isListening, startVoiceCapture, stop, cancel };
}
