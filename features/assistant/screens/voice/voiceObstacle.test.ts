/*
 * Runs the voice check against a faked phone. Each row gives a platform, whatever differs from a
 * phone where all is granted and present, and the obstacle expected, with undefined meaning that
 * dictation may start. Spies stand in for the platform, permission and speech modules, set up anew
 * for each row and restored after it.
 */
import { type PermissionStatus, permission } from "@quarvel/platform/permissions";
import { speech } from "@quarvel/platform/speech";
import { Platform } from "react-native";
import { afterEach, expect, it, vi } from "vitest";
import { voiceObstacle } from "./voiceObstacle";

afterEach(() => vi.restoreAllMocks());

interface Phone {
  os: "ios" | "android";
  microphone?: PermissionStatus;
  speech?: PermissionStatus;
  /** To the system's question. */
  answer?: PermissionStatus;
  isAvailable?: () => Promise<boolean>;
  services?: string[];
}

const MIC = { code: "MIC_PERMISSION_BLOCKED" };
const notStarted = (message: string) => ({ code: "START_ERROR", message });

it.each<[string, Phone, object | undefined]>([
  ["both permissions blocked", { os: "ios", microphone: "blocked", speech: "blocked" }, MIC],
  ["speech blocked", { os: "ios", speech: "blocked" }, { code: "SPEECH_PERMISSION_BLOCKED" }],
  ["speech blocked, which Android does not need", { os: "android", speech: "blocked" }, undefined],
  ["a microphone that is allowed when asked for", { os: "ios", microphone: "denied" }, undefined],
  ["a microphone that Android asks about each time", { os: "android", microphone: "blocked" }, undefined],
  ["a microphone that is refused", { os: "android", microphone: "denied", answer: "denied" }, MIC],
  [
    "no recogniser",
    { os: "android", isAvailable: async () => false },
    notStarted("Voice engine not available on this device."),
  ],
  [
    "a recogniser that cannot tell",
    { os: "android", isAvailable: () => Promise.reject(new Error()) },
    undefined,
  ],
  ["no service", { os: "android", services: [] }, notStarted("No speech recognition service installed.")],
])("dictating with %s", async (_, phone, obstacle) => {
  vi.spyOn(Platform, "OS", "get").mockReturnValue(phone.os);
  // What a row leaves out counts as granted, so it fails for the thing it names. With speech alone
  // blocked on iOS, the microphone passes and the speech code comes back.
  vi.spyOn(permission, "check").mockImplementation(
    async (kind) => (kind === "speech" ? phone.speech : phone.microphone) ?? "granted",
  );
  vi.spyOn(permission, "request").mockResolvedValue(phone.answer ?? "granted");
  vi.spyOn(speech, "isAvailable").mockImplementation(phone.isAvailable ?? (async () => true));
  // Undefined unless the row gives a list: the check stops at an empty list, not at a missing one.
  vi.spyOn(speech, "services").mockResolvedValue(phone.services);

  expect(await voiceObstacle()).toEqual(obstacle);
});
