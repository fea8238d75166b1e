import { getCurrentLocale } from "@quarvel/core/i18n";
import { useAppStateListener } from "@quarvel/core/utils/hooks";
import { draft } from "@quarvel/features/assistant/conversation";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { useVoiceCapture, VoiceCancelReason } from "../voice/useVoiceCapture";
import { showVoiceError } from "../voice/voiceErrors";

export interface UserInputOptions {
  onSend(message: string): void;
  /** An answer is awaited: the next question can be written, but not yet sent. */
  isBusy?: boolean;
  /** Something lies over the input. */
  isDisabled?: boolean;
}

/** What is typed or dictated, until it is sent. */
export function useUserInput({ onSend, isBusy = false, isDisabled = false }: UserInputOptions) {
  const value = draft.useValue();
  const beforeDictation = useRef("");
  const isFocused = useIsFocused();
  const { isListening, startVoiceCapture, stop, cancel } = useVoiceCapture({
    onTranscript(heard) {
      draft.value = `${beforeDictation.current} ${heard.trim()}`.trim();
    },
    onError: showVoiceError,
  });

  // Not on "inactive": that is also the system's own question for the microphone.
  useAppStateListener((state) => {
    if (state === "background" && isListening) cancel(VoiceCancelReason.Interruption);
  });
  useEffect(() => {
    if (isDisabled) cancel(VoiceCancelReason.ControlDisabled);
    if (!isFocused) cancel(VoiceCancelReason.Interruption);
  }, [isDisabled, isFocused, cancel]);

  const message = value.trim();
  const canSend = message !== "" && !isBusy && !isDisabled;

  return {
    value,
    canSend,
    isListening,
    edit(typed: string) {
      cancel(VoiceCancelReason.TextEdited);
      draft.value = typed;
    },
    send() {
      if (!canSend) return;
      cancel(VoiceCancelReason.Cancel);
      draft.value = "";
      onSend(message);
    },
    toggleDictation() {
      if (isListening) return void stop();
      beforeDictation.current = message;
      void startVoiceCapture(getCurrentLocale());
    },
  };
}
