/*
 * Turns a voice error into a toast. Permission errors name the setting to change and, outside the
 * web, link to the app's settings; other errors get a title and a message.
 */
import { openAppSettings } from "@quarvel/platform/links";
import { showToast } from "@quarvel/ui/library/toast";
import { Platform } from "react-native";
import { text } from "../texts";

const VOICE_ERROR_TO_TOAST_ID = {
  MIC_PERMISSION_BLOCKED: "vozidi.voice.mic.permission.blocked",
  SPEECH_PERMISSION_BLOCKED: "vozidi.voice.speech.permission.blocked",
  START_ERROR: "vozidi.voice.start.error",
  RUNTIME_ERROR: "vozidi.voice.runtime.error",
} as const;

/**
 * Derived from the table's keys, so a new code needs a test id before it can be used.
 */
type VoiceErrorCode = keyof typeof VOICE_ERROR_TO_TOAST_ID;

export interface VoiceError {
  code: VoiceErrorCode;
  message?: string;
}

export const isPermissionError = (code: VoiceErrorCode) =>
  code === "MIC_PERMISSION_BLOCKED" || code === "SPEECH_PERMISSION_BLOCKED";

export function getVoicePermissionMessage(code: VoiceErrorCode): string {
  if (code === "MIC_PERMISSION_BLOCKED") return text("assistantScreens.voice.enableMicrophone");
  if (code === "SPEECH_PERMISSION_BLOCKED") return text("assistantScreens.voice.enableSpeech");
  // A general sentence for codes that are not permission errors; showVoiceError does not get here
  // with one.
  return text("assistantScreens.voice.enableVoice");
}

export function showVoiceError({ code, message }: VoiceError): void {
  // Without a control it would be the short notice, which has room for the title alone.
  const toast = {
    testID: VOICE_ERROR_TO_TOAST_ID[code],
    iconType: "warning",
    showCloseButton: true,
  } as const;
  if (isPermissionError(code)) {
    // A page cannot open its browser's settings.
    const settings = Platform.OS !== "web" && {
      linkText: text("assistantScreens.voice.openSettings"),
      linkTextBottomPosition: true,
      onLinkPress: () => void openAppSettings(),
    };
    // On the web `settings` is `false`, and spreading that adds nothing, so the toast carries no
    // link.
    showToast({ ...toast, ...settings, text: getVoicePermissionMessage(code) });
    return;
  }
  // Only START_ERROR shows its own message. A RUNTIME_ERROR, or a START_ERROR whose message is
  // absent or empty, gets the general sentence.
  showToast({
    ...toast,
    title: text("assistantScreens.voice.errorTitle"),
    text: (code === "START_ERROR" && message) || text("assistantScreens.voice.errorMessage"),
  });
}
