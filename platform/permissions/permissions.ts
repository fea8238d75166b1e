/*
 * Puts the permission calls of several Expo modules behind one check and one request. A table
 * pairs each kind with its two calls, and their answers are boiled down to the app's own statuses.
 * A request checks first, so a permission already granted raises no question, and on Android it
 * may show a rationale before the system's dialog. A rejected module call ends as "unavailable"
 * instead of reaching the caller.
 */
import { inSightDuring } from "@quarvel/platform/app-cover";
import { getCalendarPermissions, requestCalendarPermissions } from "expo-calendar";
import { Camera } from "expo-camera";
import {
  getPermissionsAsync as getContactsPermission,
  requestPermissionsAsync as requestContactsPermission,
} from "expo-contacts";
import { getMediaLibraryPermissionsAsync, requestMediaLibraryPermissionsAsync } from "expo-image-picker";
import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from "expo-location";
import { getPermissionsAsync, requestPermissionsAsync } from "expo-notifications";
import { ExpoSpeechRecognitionModule } from "expo-speech-recognition";
import { Alert, Platform } from "react-native";
import type { PermissionKind, PermissionRationale, PermissionStatus, Permissions } from "./types";

/**
 * The part of the modules' answers that is used here.
 */
interface Answer {
  granted: boolean;
  canAskAgain: boolean;
  status: string;
}

/** From Android 10 on an app saves to the downloads without it: the question would be about all photos. */
const needsStorage = () => Platform.OS !== "android" || Number(Platform.Version) < 29;
const GRANTED = { granted: true, canAskAgain: true, status: "granted" };

const KINDS: Record<PermissionKind, { check(): Promise<Answer>; request(): Promise<Answer> }> = {
  location: { check: getForegroundPermissionsAsync, request: requestForegroundPermissionsAsync },
  notifications: { check: getPermissionsAsync, request: () => requestPermissionsAsync() },
  camera: { check: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync },
  calendar: { check: () => getCalendarPermissions(), request: () => requestCalendarPermissions() },
  storage: {
    // Where no permission is needed this answers GRANTED, and a request then returns before it
    // reaches the system's question.
    check: async () => (needsStorage() ? getMediaLibraryPermissionsAsync() : GRANTED),
    request: () => requestMediaLibraryPermissionsAsync(),
  },
  microphone: {
    check: Camera.getMicrophonePermissionsAsync,
    request: Camera.requestMicrophonePermissionsAsync,
  },
  speech: {
    check: () => ExpoSpeechRecognitionModule.getSpeechRecognizerPermissionsAsync(),
    request: () => ExpoSpeechRecognitionModule.requestSpeechRecognizerPermissionsAsync(),
  },
  contacts: { check: getContactsPermission, request: requestContactsPermission },
};

/**
 * A permission that was never asked for also reads "denied", since it can still be asked.
 */
const statusOf = ({ granted, canAskAgain }: Answer): PermissionStatus => {
  if (granted) return "granted";
  return canAskAgain ? "denied" : "blocked";
};

/** Only after a first refusal: until then the system's own question says enough. */
function explain({ title, message, ...buttons }: PermissionRationale): Promise<boolean> {
  return new Promise((resolve) => {
    // A button without a text is left out; every refusing button answers false.
    const refusals = [buttons.buttonNeutral, buttons.buttonNegative].filter((text) => text !== undefined);
    Alert.alert(title, message, [
      ...refusals.map((text) => ({ text, onPress: () => resolve(false) })),
      { text: buttons.buttonPositive, onPress: () => resolve(true) },
    ]);
  });
}

export const permission: Permissions = {
  check: async (kind) => KINDS[kind].check().then(statusOf, () => "unavailable"),

  async request(kind, rationale) {
    try {
      const before = await KINDS[kind].check();
      // Before the first question the status is "undetermined", so the rationale is skipped then.
      // It is also skipped once the system will not ask again.
      const wasRefused = before.status === "denied" && before.canAskAgain;
      if (before.granted) return "granted";
      // Declining here leaves the system's question unasked, so it can still be put later.
      if (rationale && wasRefused && Platform.OS === "android" && !(await explain(rationale)))
        return "denied";
      // Only the system's own question runs inside inSightDuring; the rationale is over by then.
      return statusOf(await inSightDuring(() => KINDS[kind].request()));
    } catch {
      return "unavailable";
    }
  },
};
