import { logger } from "@quarvel/core/logger";
import { getAppSelector } from "@quarvel/core/store";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { gatewayRecord, loadGatewayStatus } from "@quarvel/features/home-network/gateway";
import { getConnectedDevices, pdNetworkDevicesByBanSelector } from "@quarvel/features/home-network/household";
import { type NetworkDevice, QUARVELConnectionState } from "@quarvel/features/home-network/names";
import { PUBLIC_QUARVEL_WIFI } from "@quarvel/features/speed-test/names";
import { kobrixService } from "@quarvel/frame/login/line-number";
import { type Connection, connection, ipAddress, onConnection } from "@quarvel/platform/connection";
import { deviceMaker, deviceModel, deviceName } from "@quarvel/platform/device";
import { useEffect, useState } from "react";

/** How the phone is connected, and what the home network calls it. */
export interface PhoneConnection {
  state: QUARVELConnectionState;
  /** The carrier's name, or the Wi-Fi network's; empty where the phone tells neither. */
  serviceName: string;
  deviceName: string;
  /** These two only at home. */
  deviceType?: string;
  macAddress?: string;
}

const ownName = () => deviceName() || `${deviceMaker()} ${deviceModel()}`.trim();

const pascalCase = (words: string) =>
  words.toLowerCase().replace(/(?:^|[^a-z0-9]+)([a-z0-9])/g, (_, first: string) => first.toUpperCase());

/** Newer iPhones name no carrier. There the number of a line of ours, which only our network tells, is its sign. */
export const carrierOf = ({ type, carrier }: Connection) =>
  carrier ?? (type === "cellular" && kobrixService.ctn ? "Quarvel" : undefined);

export function connectionStateOf(
  { type, wifiName }: Connection,
  homeWifiNames: string[] | undefined,
  isKnownAtHome: boolean,
): QUARVELConnectionState {
  if (type === "cellular") return QUARVELConnectionState.CELLULAR;
  if (type !== "wifi") return QUARVELConnectionState.UNKNOWN;
  // Private addresses repeat in every café, so the network's name decides where it is known.
  const isAtHome = wifiName && homeWifiNames ? homeWifiNames.includes(wifiName) : isKnownAtHome;
  return isAtHome ? QUARVELConnectionState.HOME_WIFI : QUARVELConnectionState.UNKNOWN_WIFI;
}

/** The gateway knows its own networks, and may have more names than it shows; where it can't be asked, they stay unknown. */
async function homeWifiNames(ban: string): Promise<string[] | undefined> {
  const held = gatewayRecord(ban);
  const { networks, ssids } = (held?.networks ? held : await loadGatewayStatus(ban)) ?? {};
  const names = [...(ssids ?? []), ...Object.values(networks ?? {}).map(({ ssid }) => ssid)].filter(Boolean);
  return names.length > 0 ? names : undefined;
}

async function findAtHome(
  ban: string,
): Promise<Partial<Pick<NetworkDevice, "name" | "type" | "macId">> | undefined> {
  const ip = await ipAddress();
  if (!ip) return undefined;
  const known = getAppSelector(pdNetworkDevicesByBanSelector(ban));
  const devices = known.length > 0 ? known : (await getConnectedDevices(ban))[1]?.devices;
  const withAddress = devices?.filter((device) => device.ip === ip);
  // One that has left may still be listed with it. So may the phone itself, as long as the list is older than its return.
  return withAddress?.find(({ online }) => online) ?? withAddress?.[0];
}

/** `homeBan` is the internet account whose network counts as home. Never rejects. */
export async function lookUpPhoneConnection(homeBan: string): Promise<PhoneConnection> {
  try {
    const network = await connection();
    const [wifiNames, found] =
      homeBan && network.type === "wifi"
        ? await Promise.all([homeWifiNames(homeBan), findAtHome(homeBan)])
        : [];
    const state = connectionStateOf(network, wifiNames, found !== undefined);
    const device = state === QUARVELConnectionState.HOME_WIFI ? found : undefined;
    return {
      state,
      serviceName: (network.type === "cellular" ? carrierOf(network) : network.wifiName) ?? "",
      deviceName: device?.name || ownName(),
      deviceType: device?.type && pascalCase(device.type),
      macAddress: device?.macId,
    };
  } catch (error) {
    logger.warn("lookUpPhoneConnection failed", getErrorMessage(error));
    return { state: QUARVELConnectionState.UNKNOWN, serviceName: "", deviceName: ownName() };
  }
}

/** Nothing until it is known; follows the phone from one network to another. The wireless side calls the phone by its own name. */
export function usePhoneConnection(homeBan: string, isWireless: boolean): PhoneConnection | undefined {
  const [found, setFound] = useState<PhoneConnection>();
  useEffect(() => {
    let latest = 0;
    async function lookUp() {
      const turn = ++latest;
      const phone = await lookUpPhoneConnection(homeBan);
      if (turn === latest)
        setFound(isWireless ? { ...phone, deviceName: ownName(), macAddress: undefined } : phone);
    }
    void lookUp();
    const stopListening = onConnection(lookUp);
    return () => {
      latest++;
      stopListening();
    };
  }, [homeBan, isWireless]);
  return found;
}

/** A carrier without a name may be ours. */
export const isOtherCarrier = (name: string) => name !== "" && !/quarvel/i.test(name);

interface ConnectionReport {
  accessPoint: string;
  connectionState: QUARVELConnectionState;
  successFlag: number;
}

/** What analytics is told of the connection that was tested. */
export function buildConnectionFlags({
  accessPoint,
  connectionState,
  successFlag,
}: ConnectionReport): Record<string, string> {
  const deviceSpeedTestFlag = String(successFlag);
  if (connectionState === QUARVELConnectionState.HOME_WIFI)
    return { wirelessWifiKnownFlag: "1", deviceSpeedTestFlag };
  if (connectionState === QUARVELConnectionState.UNKNOWN_WIFI)
    return { wirelessWifiUnKnownFlag: "1", deviceSpeedTestFlag };
  const flags: Record<string, string> =
    accessPoint === PUBLIC_QUARVEL_WIFI ? { wirelessWifiPublicFlag: "1" } : {};
  if (connectionState !== QUARVELConnectionState.CELLULAR || !accessPoint) return flags;
  return {
    ...flags,
    [isOtherCarrier(accessPoint) ? "wirelessCellularNonQuarvelFlag" : "wirelessCellularQuarvelFlag"]: "1",
  };
}
