import { sessionDelay } from "@quarvel/core/session";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import {
  extenderRecord,
  gatewayRecord,
  initExtenderReboot,
  initRouterReboot,
  recordExtender,
  recordGateway,
  type Sighting,
  waitForExtender,
  waitForGateway,
} from "@quarvel/features/home-network/gateway";
import { type GatewayStatus, RouterStatus } from "@quarvel/features/home-network/names";
import { HardwareDeviceType } from "./outcomes";
import { DELAY_TIMEOUT_MS, giveUp, refreshAfterRestart } from "./run";
import { tellOffline, tellSuccess } from "./toasts";

interface OneUnit {
  type: HardwareDeviceType;
  record(): GatewayStatus | undefined;
  note(known: GatewayStatus): void;
  send(): Promise<ServiceResult<unknown>>;
  wait(): Promise<Sighting>;
}

async function restartUnit(unit: OneUnit): Promise<void> {
  if (unit.record()?.rebooting) return;
  const attempt = { again: () => restartUnit(unit) };

  unit.note({ rebooting: true });
  const [error] = await unit.send();
  if (error) {
    unit.note({ rebooting: false });
    return giveUp(attempt);
  }

  await sessionDelay(DELAY_TIMEOUT_MS);
  const sighting = await unit.wait();
  refreshAfterRestart();
  unit.note({ ...sighting, rebooting: false });
  if (sighting.status === RouterStatus.ONLINE) tellSuccess();
  else tellOffline(unit.type, attempt);
}

/** The gateway alone. The outcome is told in a toast. */
export const restartRouter = (ban: string) =>
  restartUnit({
    type: HardwareDeviceType.GATEWAY,
    record: () => gatewayRecord(ban),
    note: (known) => recordGateway(ban, known),
    send: () => initRouterReboot(ban),
    wait: () => waitForGateway(ban),
  });

export const restartExtender = (ban: string, serialNo: string) =>
  restartUnit({
    type: HardwareDeviceType.EXTENDER,
    record: () => extenderRecord(serialNo),
    note: (known) => recordExtender(serialNo, known),
    send: () => initExtenderReboot(ban, serialNo),
    wait: () => waitForExtender(ban, serialNo),
  });
