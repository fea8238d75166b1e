import { useAppSelector } from "@quarvel/core/store";
import { type SupportLabels, selectMyDevicesLabels } from "@quarvel/features/support/state";

export type DeviceLabels = NonNullable<NonNullable<SupportLabels["myDevicesLabels"]>["myDevicesPage"]>;

const NO_LABELS: DeviceLabels = {};

/** The server's texts about devices. Any of them may be missing. */
export const useDeviceLabels = (): DeviceLabels =>
  useAppSelector(selectMyDevicesLabels)?.myDevicesPage ?? NO_LABELS;
