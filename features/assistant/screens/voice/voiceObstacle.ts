import { type PermissionKind, type PermissionStatus, permission } from "@quarvel/platform/permissions";
import { speech } from "@quarvel/platform/speech";
import { Platform } from "react-native";
import { text } from "../texts";
import type { VoiceError } from "./voiceErrors";

type VoicePermissions = Record<"mic" | "speech", PermissionStatus>;

async function askIfAllowed(kind: PermissionKind): Promise<PermissionStatus> {
  const status = await permission.check(kind);
  // Android calls so as well what is set to "Ask every time": only its question tells.
  const mayBeAsked = status === "blocked" && Platform.OS === "android";
  return status === "denied" || mayBeAsked ? permission.request(kind) : status;
}

const getIOSVoicePermissions = async (): Promise<VoicePermissions> => ({
  mic: await askIfAllowed("microphone"),
  speech: await askIfAllowed("speech"),
});

/** Android's recognisers need the microphone alone. */
const getAndroidVoicePermissions = async (): Promise<VoicePermissions> => ({
  mic: await askIfAllowed("microphone"),
  speech: "granted",
});

async function missingPermission(): Promise<VoiceError | undefined> {
  // Browsers ask by themselves when the recogniser starts.
  if (Platform.OS === "web") return undefined;
  const granted = await (Platform.OS === "ios" ? getIOSVoicePermissions() : getAndroidVoicePermissions());
  if (granted.mic !== "granted") return { code: "MIC_PERMISSION_BLOCKED" };
  if (granted.speech !== "granted") return { code: "SPEECH_PERMISSION_BLOCKED" };
  return undefined;
}

async function missingRecognizer(): Promise<VoiceError | undefined> {
  if (Platform.OS === "ios") return undefined;
  // A recogniser that cannot tell gets its try.
  if (!(await speech.isAvailable().catch(() => true))) {
    return { code: "START_ERROR", message: text("assistantScreens.voice.noEngine") };
  }
  if ((await speech.services())?.length === 0) {
    return { code: "START_ERROR", message: text("assistantScreens.voice.noService") };
  }
  return undefined;
}

/** What keeps this device from listening, after the customer was asked for what may be asked. */
export const voiceObstacle = async () => (await missingPermission()) ?? (await missingRecognizer());
