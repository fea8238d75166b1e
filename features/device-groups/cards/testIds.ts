/*
 * Builds the ids by which tests find parts of the device and group cards, one map for each kind.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const DeviceTestIds = createIdsMap(
  ["connectivityTypeIcon", "connectivityTypeText", "dataUsageText", "actionIconBtn"],
  "device",
);

export const DeviceGroupTestIds = createIdsMap(
  ["groupCard", "manageDeviceGroupsBtn", "deviceGroupSetDowntimeBtn", "deviceGroupSetDowntimeText"],
  "deviceGroup",
);
