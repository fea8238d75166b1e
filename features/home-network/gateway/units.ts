import { sessionDelay } from "@quarvel/core/session";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import type { GatewayStatus } from "@quarvel/features/home-network/names";
import { initExtenderReboot, initRouterReboot } from "./gatewayService";
import { isExtenderDown, isGatewayDown, orGoneDown } from "./orGoneDown";
import { extenderRecord, gatewayRecord, recordExtender, recordGateway } from "./statusRecords";
import { DELAY_TIMEOUT_MS, type Sighting, waitForExtender, waitForGateway } from "./waitUntilOnline";

/** What restarts by itself: a home's gateway, or one of its extenders. */
export interface Unit {
  /** Nothing until a screen has shown the unit. */
  record(): GatewayStatus | undefined;
  note(known: GatewayStatus): void;
  reboot(): Promise<ServiceResult<unknown>>;
  /** After a reboot, until it is back or the time is up. */
  wait(): Promise<Sighting>;
}

export const gatewayUnit = (ban: string): Unit => ({
  record: () => gatewayRecord(ban),
  note: (known) => recordGateway(ban, known),
  reboot: () => orGoneDown(initRouterReboot(ban), () => isGatewayDown(ban)),
  wait: () => sessionDelay(DELAY_TIMEOUT_MS).then(() => waitForGateway(ban)),
});

export const extenderUnit = (ban: string, serialNo: string): Unit => ({
  record: () => extenderRecord(serialNo),
  note: (known) => recordExtender(serialNo, known),
  reboot: () => orGoneDown(initExtenderReboot(ban, serialNo), () => isExtenderDown(ban, serialNo)),
  wait: () => sessionDelay(DELAY_TIMEOUT_MS).then(() => waitForExtender(ban, serialNo)),
});
