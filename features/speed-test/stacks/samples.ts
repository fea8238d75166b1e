/*
 * Supplies the sandbox line control and the finished result that the scenes and tests here share.
 * The caller first gives line its speeds and gets back a function to pass as prepare, which posts
 * them once a world exists.
 */
import type { SpeedTestResultParams } from "@quarvel/features/speed-test/names";

export const JANES_LINE = "5550100142";

/** Sets how fast the sandbox's lines are. */
export const line = (speeds: object) => (world: { control(route: string, body: object): Promise<unknown> }) =>
  world.control("line", speeds);

/**
 * Takes megabits and stores speed in thousandths of them, so 212.4 gives a speed of 212400 and the
 * text "212.4", while 485 gives "485.0".
 */
const speeds = (download: number, upload: number) => ({
  download: { label: "Download", speed: download * 1000, speedFormatted: download.toFixed(1) },
  upload: { label: "Upload", speed: upload * 1000, speedFormatted: upload.toFixed(1) },
  units: "Mbps",
});

/**
 * Has both a gateway and a device side. Users that need the gateway alone override device with
 * undefined on a copy, so this object stays unchanged.
 */
export const RELAY_RESULT: SpeedTestResultParams = {
  relayType: "RG",
  gateway: { deviceName: "Gateway", ...speeds(485, 470), ping: 6, loss: 0 },
  device: {
    deviceName: "Jane’s phone",
    ...speeds(212.4, 88.1),
    ping: 12.4,
    loss: 0,
    macAddress: "a4:5e:60:12:9c:01",
  },
  locationAndNetworkStatus: { lat: 30.245, long: -97.765, accessPoint: "Juniper", connectionType: "Wi-Fi" },
};
