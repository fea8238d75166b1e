import { logger } from "@quarvel/core/logger";
import { sessionValue } from "@quarvel/core/session";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { RouterStatus } from "@quarvel/features/home-network/names";
import { selectDomivo, setDomivoRouterStatus } from "./state";
import { extenderUnit, gatewayUnit, type Unit } from "./units";

/** The reboot that is already under way goes on, and nothing was sent. */
export const STILL_POLLING = "still polling...";

type RebootResult = ServiceResult<RouterStatus | typeof STILL_POLLING>;

/** From the request on: the mark in the record comes only with its answer. */
const underWay = sessionValue(() => new Set<string>());

async function reboot(
  key: string,
  unit: Unit,
  errors: { refused: string; unknown: string },
): Promise<RebootResult> {
  const record = unit.record();
  if (!record) {
    const error = new Error("Its status is not known");
    logger.warn(`${errors.unknown}${error.message}`);
    return [error, undefined];
  }
  if (record.rebooting || underWay.value.has(key)) return [undefined, STILL_POLLING];

  underWay.value.add(key);
  try {
    const [error] = await unit.reboot();
    if (error) return [new Error(errors.refused, { cause: error }), undefined];
    unit.note({ rebooting: true });
    const sighting = await unit.wait();
    unit.note({ ...sighting, rebooting: false });
    return [undefined, sighting.status];
  } finally {
    underWay.value.delete(key);
  }
}

/** Of a home that nobody has named. */
const unnamedGateway: Unit = {
  ...gatewayUnit(""),
  record: () => ({ rebooting: getAppSelector(selectDomivo).routerStatus === RouterStatus.REBOOTING }),
  note: ({ status = RouterStatus.REBOOTING }) => getAppDispatch()(setDomivoRouterStatus(status)),
};

/** Reboots the gateway and ends when it is back or the time is up. The wait belongs to no screen. */
export const initRouterRebootPersistence = (ban = "") =>
  reboot(`gateway ${ban}`, ban ? gatewayUnit(ban) : unnamedGateway, {
    refused: "Error occured while initiating reboot",
    unknown: "Error occured while rebooting router process: ",
  });

export const initExtenderRebootPersistence = (ban: string, serialNo: string) =>
  reboot(`extender ${serialNo}`, extenderUnit(ban, serialNo), {
    refused: "Error occured while initiating extender reboot",
    unknown: "Error occured while rebooting extender process: ",
  });
