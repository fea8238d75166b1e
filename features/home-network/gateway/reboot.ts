import { logger } from "@quarvel/core/logger";
import { sessionValue } from "@quarvel/core/session";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { type GatewayStatus, RouterStatus } from "@quarvel/features/home-network/names";
import { initExtenderReboot, initRouterReboot } from "./gatewayService";
import { selectDomivo, setDomivoRouterStatus } from "./state";
import { extenderRecord, gatewayRecord, recordExtender, recordGateway } from "./statusRecords";
import { type Sighting, waitForExtender, waitForGateway } from "./waitUntilOnline";

/** The reboot that is already under way goes on, and nothing was sent. */
export const STILL_POLLING = "still polling...";

export type RebootResult = ServiceResult<RouterStatus | typeof STILL_POLLING>;

interface Unit {
  key: string;
  /** Nothing until a screen has shown the unit. */
  record?: GatewayStatus;
  send(): Promise<ServiceResult<unknown>>;
  wait(): Promise<Sighting>;
  note(known: GatewayStatus): void;
  refusal: string;
  warning: string;
}

/** From the request on: the mark in the record comes only with its answer. */
const underWay = sessionValue(() => new Set<string>());

async function reboot({ key, record, send, wait, note, refusal, warning }: Unit): Promise<RebootResult> {
  if (!record) {
    const error = new Error("Its status is not known");
    logger.warn(`${warning}${error.message}`);
    return [error, undefined];
  }
  if (record.rebooting || underWay.value.has(key)) return [undefined, STILL_POLLING];

  underWay.value.add(key);
  try {
    const [error] = await send();
    if (error) return [new Error(refusal), undefined];
    note({ rebooting: true });
    const sighting = await wait();
    note({ ...sighting, rebooting: false });
    return [undefined, sighting.status];
  } finally {
    underWay.value.delete(key);
  }
}

/** Reboots the gateway and ends when it is back or the time is up. The wait belongs to no screen. */
export const initRouterRebootPersistence = (ban = "") =>
  reboot({
    key: `gateway ${ban}`,
    record: ban
      ? gatewayRecord(ban)
      : { rebooting: getAppSelector(selectDomivo).routerStatus === RouterStatus.REBOOTING },
    send: () => initRouterReboot(ban),
    wait: () => waitForGateway(ban),
    note(known) {
      if (ban) recordGateway(ban, known);
      else getAppDispatch()(setDomivoRouterStatus(known.status ?? RouterStatus.REBOOTING));
    },
    refusal: "Error occured while initiating reboot",
    warning: "Error occured while rebooting router process: ",
  });

export const initExtenderRebootPersistence = (ban: string, serialNo: string) =>
  reboot({
    key: `extender ${serialNo}`,
    record: serialNo ? extenderRecord(serialNo) : {},
    send: () => initExtenderReboot(ban, serialNo),
    wait: () => waitForExtender(ban, serialNo),
    note: (known) => recordExtender(serialNo, known),
    refusal: "Error occured while initiating extender reboot",
    warning: "Error occured while rebooting extender process: ",
  });
