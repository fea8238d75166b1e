/*
 * Answers as a home gateway would on the local network, with plain text pages listing the devices
 * it hears. Each page first finds the home whose Wi-Fi the phone is in, then gathers the clients
 * and writes them one record to a line. Signal levels for the phone and for an extender being
 * placed come from state shared through `signalOf`.
 */
import { type Call, type GuestCall, refuse } from "../../frame/routes";
import { readNewExtender } from "../activation/activation";
import { homesOf } from "../household/households";
import type { Home } from "../household/model";
import { isDeviceOnline, isUnitOnline } from "../household/status";
import { phoneOf } from "../phone";

const PHONE_MAC = "02:51:7a:00:00:64";
const NEW_EXTENDER_MAC = "02:51:7a:00:00:e1";
const NEIGHBOUR_DBM = -58;

/** How well the gateway hears this browser, and an extender that is to stay where it is while it is placed. */
export const signalOf = ({ state }: Pick<GuestCall, "state">) =>
  state("signal", (): { phoneDbm: number; extenderDbm?: number } => ({ phoneDbm: -48 }));

/** The home whose Wi-Fi the phone is in. From anywhere else its gateway cannot be reached. */
function homeAround(call: Call): Home {
  // A phone that reports no Wi-Fi name is taken to be in the first home. A gateway that is offline
  // is refused just like a missing one.
  const { connection, wifiName } = phoneOf(call);
  const isJoined = ({ networks }: Home) =>
    !wifiName || Object.values(networks).some(({ ssid }) => ssid === wifiName);
  const home = connection === "wifi" ? homesOf(call).find(isJoined) : undefined;
  return home && isUnitOnline(call, home, home.gateway) ? home : refuse(404);
}

/**
 * The phone comes first with its own signal. It is recognised among the home's devices by IP
 * address, which gives its MAC and keeps it from being listed twice; if none matches, `PHONE_MAC`
 * stands in.
 */
function clientsOf(call: Call, home: Home) {
  const { ipAddress } = phoneOf(call);
  const devices = home.devices.filter((device) => device.wifi && isDeviceOnline(call, home, device));
  const phone = devices.find(({ ip }) => ip === ipAddress);
  return [
    { mac: phone?.macId ?? PHONE_MAC, ip: ipAddress, rssi: signalOf(call).phoneDbm },
    ...devices
      .filter((device) => device !== phone)
      .map(({ macId, ip }) => ({ mac: macId, ip, rssi: NEIGHBOUR_DBM })),
  ];
}

/**
 * The record { type: "client", rssi: -58 } becomes type=client,rssi=-58, with fields in the order
 * they were written.
 */
const lines = (records: object[]) =>
  records
    .map((record) =>
      Object.entries(record)
        .map((item) => item.join("="))
        .join(","),
    )
    .join("\n");

export const friendlyInfoPage = (call: Call) =>
  lines(clientsOf(call, homeAround(call)).map(({ mac, ip }) => ({ mac, ip })));

export function topologyPage(call: Call): string {
  const home = homeAround(call);
  // A level set in the `signal` state wins over the one read from the activation.
  const newExtenderDbm = signalOf(call).extenderDbm ?? readNewExtender(call, home);
  return lines([
    ...clientsOf(call, home).map(({ mac, rssi }) => ({ mac, type: "client", rssi })),
    ...home.extenders.map(({ macId }) => ({ mac: macId, type: "extender", paired: 1, rssi: NEIGHBOUR_DBM })),
    ...(newExtenderDbm ? [{ mac: NEW_EXTENDER_MAC, type: "extender", paired: 0, rssi: newExtenderDbm }] : []),
  ]);
}
