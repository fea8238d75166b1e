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

function connectionOf(state: NetInfo.NetInfoState): Connection {
  const known = { isConnected: state.isConnected ?? false, type: TYPES[state.type] ?? "other" };
  if (state.type === NetInfo.NetInfoStateType.wifi) {
    const { ssid, strength } = state.details;
    return { ...known, wifiName: ssid ?? undefined, wifiStrength: strength ?? undefined };
  }
  if (state.type === NetInfo.NetInfoStateType.cellular) {
    const { cellularGeneration, carrier } = state.details;
    return { ...known, cellularGeneration: cellularGeneration ?? undefined, carrier: carrier ?? undefined };
  }
  return known;
}

export async function connection(): Promise<Connection> {
  return connectionOf(await NetInfo.fetch());
}

/** Whether nothing can leave for this address. Coming from the background, phones notice late that they are connected. */
export async function isOffline(url: string): Promise<boolean> {
  return (await connection()).type === "none" && !(await answers(new URL("/", url).href));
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
