import { extenderUnit, gatewayUnit, type Unit } from "@quarvel/features/home-network/gateway";
import { RouterStatus } from "@quarvel/features/home-network/names";
import { HardwareDeviceType } from "./outcomes";
import { giveUp, refreshAfterRestart } from "./run";
import { tellOffline, tellSuccess } from "./toasts";

async function restartUnit(type: HardwareDeviceType, unit: Unit): Promise<void> {
  if (unit.record()?.rebooting) return;
  const attempt = { again: () => restartUnit(type, unit) };

  unit.note({ rebooting: true });
  const [error] = await unit.reboot();
  if (error) {
    unit.note({ rebooting: false });
    return giveUp(attempt, error);
  }

  const sighting = await unit.wait();
  refreshAfterRestart();
  unit.note({ ...sighting, rebooting: false });
  if (sighting.status === RouterStatus.ONLINE) tellSuccess();
  else tellOffline(type, attempt);
}

/** The gateway alone. The outcome is told in a toast. */
export const restartRouter = (ban: string) => restartUnit(HardwareDeviceType.GATEWAY, gatewayUnit(ban));

export const restartExtender = (ban: string, serialNo: string) =>
  restartUnit(HardwareDeviceType.EXTENDER, extenderUnit(ban, serialNo));
