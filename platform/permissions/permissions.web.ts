import { phoneSituation } from "@quarvel/platform/phone-situation";
import type { PermissionKind, PermissionStatus, Permissions } from "./types";

/** What browsers call the things that they ask about. The rest needs no permission there. */
const NAMES: Partial<Record<PermissionKind, string>> = {
  location: "geolocation",
  notifications: "notifications",
  camera: "camera",
  microphone: "microphone",
  speech: "microphone",
};

const STATUSES: Record<PermissionState, PermissionStatus> = {
  granted: "granted",
  prompt: "denied",
  denied: "blocked",
};

async function openBriefly(constraints: MediaStreamConstraints) {
  const stream = await navigator.mediaDevices.getUserMedia(constraints);
  for (const track of stream.getTracks()) track.stop();
}

/** Browsers ask when the thing itself is first used. */
const ASK: Record<string, () => Promise<unknown>> = {
  geolocation: () => new Promise((done, fail) => navigator.geolocation.getCurrentPosition(done, fail)),
  notifications: () => Notification.requestPermission(),
  camera: () => openBriefly({ video: true }),
  microphone: () => openBriefly({ audio: true }),
};

export const permission: Permissions = {
  async check(kind) {
    // Browsers have no address book: it is that of the phone which the sandbox plays.
    if (kind === "contacts") return (await phoneSituation()).contactsPermission ?? "unavailable";
    const name = NAMES[kind];
    if (!name) return "granted";
    try {
      const { state } = await navigator.permissions.query({ name: name as PermissionName });
      return STATUSES[state];
    } catch {
      return "unavailable";
    }
  },
  async request(kind) {
    const status = await permission.check(kind);
    if (status !== "denied") return status;
    if (kind === "contacts") return "granted";
    await ASK[NAMES[kind] ?? ""]?.().catch(() => {});
    return permission.check(kind);
  },
};
