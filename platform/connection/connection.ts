import * as NetInfo from "@react-native-community/netinfo";
import { requireOptionalNativeModule } from "expo";
import { answers } from "./answers";
import type { Connection } from "./types";

const TYPES: Record<string, Connection["type"]> = {
  wifi: "wifi",
  cellular: "cellular",
  ethernet: "ethernet",
  none: "none",
  unknown: "unknown",
};

/** What newer iPhones call every carrier. */
const NAMELESS = "--";

// iPhones name the Wi-Fi only on demand. Whether the internet can be reached, which the library would keep asking a
// foreign server, nobody reads.
NetInfo.configure({ shouldFetchWiFiSSID: true, reachabilityShouldRun: () => false });

function connectionOf(state: NetInfo.NetInfoState): Connection {
  const known = {
    isConnected: state.isConnected ?? false,
    type: TYPES[state.type] ?? "other",
    isMetered: state.details?.isConnectionExpensive,
  };
  if (state.type === NetInfo.NetInfoStateType.wifi) {
    const { ssid, strength } = state.details;
    return { ...known, wifiName: ssid ?? undefined, wifiStrength: strength ?? undefined };
  }
  if (state.type === NetInfo.NetInfoStateType.cellular) {
    const { cellularGeneration, carrier } = state.details;
    const carrierName = carrier && carrier !== NAMELESS ? carrier : undefined;
    return { ...known, cellularGeneration: cellularGeneration ?? undefined, carrier: carrierName };
  }
  return known;
}

export async function connection(): Promise<Connection> {
  const state = await NetInfo.fetch();
  // The library keeps what it has read, also of a Wi-Fi whose name the customer has let the app know only since.
  return connectionOf(state.type === NetInfo.NetInfoStateType.wifi ? await NetInfo.fetch(state.type) : state);
}

/** Whether nothing can leave for this address. Coming from the background, phones notice late that they are connected. */
export async function isOffline(url: string): Promise<boolean> {
  return (await NetInfo.fetch()).type === "none" && !(await answers(new URL("/", url).href));
}

export function onConnection(listener: (connection: Connection) => void): () => void {
  return NetInfo.addEventListener((state) => listener(connectionOf(state)));
}

/** The device's own address on its present network; nothing when unknown. */
export async function ipAddress(): Promise<string | undefined> {
  const { details } = await NetInfo.fetch();
  const address = details && "ipAddress" in details ? details.ipAddress : undefined;
  return typeof address === "string" ? address : undefined;
}

/** Only Android lets apps read the switch, and only through the host. */
export async function isAirplaneMode(): Promise<boolean> {
  const host = requireOptionalNativeModule<{ isAirplaneMode?(): Promise<boolean> }>("QuarvelHost");
  return (await host?.isAirplaneMode?.().catch(() => false)) ?? false;
}
