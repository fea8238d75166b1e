import { withConfirmed } from "@quarvel/core/sending";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { isEqual } from "@quarvel/core/utils/pure";
import { type GatewayStatus, RouterStatus } from "@quarvel/features/home-network/names";
import {
  selectStatusByBan,
  selectStatusBySerialNo,
  setStatusByBan,
  setStatusBySerialNo,
} from "@quarvel/features/support/state";
import { getSecuredExtenderStatus, getSecuredRouterStatus } from "./secured";

export const gatewayRecord = (ban: string): GatewayStatus | undefined =>
  getAppSelector(selectStatusByBan)[ban];

export const extenderRecord = (serialNo: string): GatewayStatus | undefined =>
  getAppSelector(selectStatusBySerialNo)[serialNo];

/** Lays what is known over the gateway's record: a gateway that is away tells no networks. */
export function recordGateway(ban: string, known: GatewayStatus) {
  const record = gatewayRecord(ban);
  const ssids = known.ssids ?? record?.ssids;
  const networks = known.networks ?? record?.networks;
  getAppDispatch()(setStatusByBan({ ban, data: { ...record, ...known, ssids, networks } }));
}

export function recordExtender(serialNo: string, known: Pick<GatewayStatus, "status" | "rebooting">) {
  getAppDispatch()(setStatusBySerialNo({ serialNo, data: { ...extenderRecord(serialNo), ...known } }));
}

export const readingOfGateway = (ban: string) => `gateway ${ban}`;

/** What the page about a home calls it: its Wi-Fi's name. */
export const readingOfHomeTitle = (ban: string) => `title of home ${ban}`;

// A reboot's mark is taken away only by the wait that set it: a unit may still answer just before it goes down.

/** Reads the gateway's status into its record. Null when it could not be read. */
export async function loadGatewayStatus(ban: string): Promise<GatewayStatus | null> {
  const before = gatewayRecord(ban)?.networks;
  const told = await getSecuredRouterStatus(ban);
  const fresh = told && withConfirmed(readingOfGateway(ban), told);
  const record = gatewayRecord(ban);
  if (record?.rebooting) return fresh;
  const known = fresh ?? { status: RouterStatus.UNKNOWN, rebooting: false };
  // The answer is older than networks that were changed meanwhile. Another answer alone may have brought the same ones.
  const isOutdated = !isEqual(record?.networks, before);
  if (fresh || !record)
    recordGateway(ban, isOutdated ? { ...known, networks: undefined, ssids: undefined } : known);
  return fresh;
}

export async function loadExtenderStatus(ban: string, serialNo: string): Promise<void> {
  const fresh = await getSecuredExtenderStatus(ban, serialNo);
  if (fresh && !extenderRecord(serialNo)?.rebooting) recordExtender(serialNo, fresh);
}
