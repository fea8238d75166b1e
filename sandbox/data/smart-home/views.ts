/*
 * Turns a stored household into three answers: its devices grouped by how well they can sense
 * motion, its automations told as sentences, and a series of live motion levels. The language of
 * the call picks the wording, and its clock decides what still moves and which second is the
 * newest. Motion levels are computed on request from the device's macId and the second, so no
 * series has to be kept.
 */
import { DeviceGroups as Kind } from "@quarvel/features/home-network/names";
import type { Automation, LiveMotion, SmartHome, TessalyDevice } from "@quarvel/features/smart-home";
import { SECOND_MS } from "../../frame/clock";
import type { Call } from "../../frame/routes";
import type { Home, MotionZone, StoredDevice } from "../household/model";
import { noise, seedOf } from "../household/noise";
import { isDeviceOnline, smartHomeStateOf } from "../household/status";

const words = {
  en: {
    locations: ["Living room", "Kitchen", "Hallway", "Bedroom", "Office", "Garage"],
    offline: "Offline",
    signal: { strong: "Strong", fair: "Fair", weak: "Weak" },
    states: { on: "on", off: "off", open: "open", close: "closed", locked: "locked", unlocked: "unlocked" },
    when: (device: string, state: string) => `When ${device} is ${state}`,
    set: (device: string, state: string) => `set ${device} to ${state}`,
  },
  es: {
    locations: ["Sala", "Cocina", "Pasillo", "Recámara", "Oficina", "Garaje"],
    offline: "Sin conexión",
    signal: { strong: "Fuerte", fair: "Regular", weak: "Débil" },
    states: {
      on: "encendido",
      off: "apagado",
      open: "abierto",
      close: "cerrado",
      locked: "con seguro",
      unlocked: "sin seguro",
    },
    when: (device: string, state: string) => `Cuando ${device} esté ${state}`,
    set: (device: string, state: string) => `poner ${device} en ${state}`,
  },
};

const STAYING_PUT: (Kind | undefined)[] = [
  Kind.ENTERTAINMENT,
  Kind.SMART,
  Kind.SMARTDEVICE,
  Kind.CAMERA,
  Kind.TV,
  Kind.PRINTER,
];
const RSSI = { strong: -48, fair: -63, weak: -79 };
/**
 * A motion level is held against these, so higher sensitivity means a lower threshold.
 */
const THRESHOLD = { low: 65, medium: 50, high: 35 };
const LIVE_SECONDS = 24;

/** Only what stays in one place and talks over Wi-Fi can sense motion. */
function listOf(call: Call, home: Home, device: StoredDevice): "ready" | "notready" | "donotuse" {
  if (!device.wifi || !STAYING_PUT.includes(device.type)) return "donotuse";
  // A device of a fitting kind that is offline or has a weak signal stays a candidate, so it is
  // "notready" rather than "donotuse".
  return device.wifi.strength !== "weak" && isDeviceOnline(call, home, device) ? "ready" : "notready";
}

export function smartHomeView(call: Call, home: Home): SmartHome {
  const text = words[call.language];
  const { zones, devices, hasChosenDevices } = home.smartHome;
  const state = smartHomeStateOf(call, home);
  // Before the state is "ready" the answer is the bare state, with no lists or locations.
  if (state !== "ready") return { state };

  const locations = text.locations.map((name, index) => ({ id: String(index + 1), name }));
  const recordOf = (device: StoredDevice): TessalyDevice => {
    const { macId, name, type, wifi } = device;
    const zone = zones.find((each) => each.macId === macId);
    // The zone is spread first, so that the device's own macId, name and type win over fields of
    // the same name. Its locationId counts from "1": "2" gives "Kitchen" or "Cocina".
    return {
      ...zone,
      macId,
      name,
      type,
      status: isDeviceOnline(call, home, device) ? undefined : text.offline,
      isMotionDevice: Boolean(zone),
      locationName: locations.find(({ id }) => id === zone?.locationId)?.name,
      rssi: wifi && RSSI[wifi.strength],
      strength: wifi && text.signal[wifi.strength],
    };
  };
  // Devices that have left are dropped before grouping. listOf gives one name for each of the
  // others, so each lands in exactly one of the three lists.
  const known = home.devices.filter(({ leftAt }) => leftAt === undefined);
  const list = (name: ReturnType<typeof listOf>) =>
    known.filter((device) => listOf(call, home, device) === name).map(recordOf);
  return {
    state: hasChosenDevices ? "ready" : "choosing",
    ready: list("ready"),
    notready: list("notready"),
    donotuse: list("donotuse"),
    locations,
    smartDevices: devices.map(({ moving, ...device }) => {
      // Until the movement is over, the device still reports the position it came from; afterwards
      // its stored traits show through without another write. `moving` itself is taken out in both
      // cases.
      const isMoving = moving && call.now() < moving.until;
      return isMoving ? { ...device, traits: { ...device.traits, openCloseTrait: moving.from } } : device;
    }),
  };
}

export function automationsView({ language }: Call, { smartHome }: Home): Automation[] {
  const { when, set, states } = words[language];
  // An ID without a device stands for itself, as does a state without a translation, so a sentence
  // can still be formed. A result reads "When Door is open, set Lamp to on."
  const said = ({ deviceId, state }: { deviceId: string; state: string }): [string, string] => [
    smartHome.devices.find((device) => device.deviceId === deviceId)?.name ?? deviceId,
    states[state as keyof typeof states] ?? state,
  ];
  return smartHome.automations.map(({ id, name, starter, actions }) => ({
    id,
    name,
    description: `${[when(...said(starter)), ...actions.map((action) => set(...said(action)))].join(", ")}.`,
  }));
}

/** Somebody walks through the zone for four seconds in every ten. */
export function liveMotion({ now }: Call, { macId, sensitivityLevel }: MotionZone): LiveMotion {
  const newest = Math.floor(now() / SECOND_MS);
  const levels = Array.from({ length: LIVE_SECONDS }, (_, index) => {
    // Index 0 is 23 seconds ago and index 23 is the current second, so the levels run from oldest
    // to newest.
    const second = newest - LIVE_SECONDS + 1 + index;
    // Seconds ending in 0 to 3 start from 68, already above the highest threshold of 65. The
    // others start from 6, which even with the full 22 added makes 28, below the lowest threshold
    // of 35.
    return Math.round((second % 10 < 4 ? 68 : 6) + 22 * noise(seedOf(macId), second));
  });
  return { levels, threshold: THRESHOLD[sensitivityLevel] };
}
