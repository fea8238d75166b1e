import { logger } from "@quarvel/core/logger";
import { ipAddress } from "@quarvel/platform/connection";
import { type GatewayRecord, readGatewayPage } from "./gatewayPages";

/** Some gateways count in tenths. Null for what is no number. */
export function toDbm(rssi: string | undefined): number | null {
  const value = Number.parseFloat(rssi ?? "");
  if (Number.isNaN(value)) return null;
  return value <= -100 ? value / 10 : value;
}

export function rssiOf(ip: string | undefined, friendlyInfo: GatewayRecord[], topology: GatewayRecord[]) {
  const mac = ip && friendlyInfo.find((client) => client.get("ip") === ip)?.get("mac");
  return mac ? topology.find((client) => client.get("mac") === mac)?.get("rssi") : undefined;
}

/** How well the gateway hears this phone, in dBm. Null away from home; never rejects. */
export async function fetchCurrentWifiStrength(): Promise<number | null> {
  try {
    const [topology, friendlyInfo] = await Promise.all([
      readGatewayPage("topology"),
      readGatewayPage("friendly-info"),
    ]);
    const rssi = rssiOf(await ipAddress(), friendlyInfo, topology);
    logger.info(rssi ? `Current device RSSI: ${rssi}` : "RSSI data not found for the current device.");
    return toDbm(rssi);
  } catch (error) {
    logger.info(`Error fetching RSSI data: ${error}`);
    return null;
  }
}
