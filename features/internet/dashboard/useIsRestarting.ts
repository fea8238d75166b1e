import { useAppSelector } from "@quarvel/core/store";
import type { HardwareDevice } from "@quarvel/features/home-network/names";
import { selectIsUnitRebooting } from "@quarvel/features/home-network/restart";

const GATEWAY = { isRG: true, serialNo: "" };

/** Whether a unit is down for a restart. The gateway takes the whole network with it. */
export const useIsRestarting = (ban = "", unit: Pick<HardwareDevice, "isRG" | "serialNo"> = GATEWAY) =>
  useAppSelector(selectIsUnitRebooting(ban, unit));
