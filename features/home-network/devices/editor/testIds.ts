/*
 * Builds the test ids that the device form and its type row share.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const EditDeviceNameAndTypeTestIds = createIdsMap(
  [
    "Container",
    "EditDeviceInputcontainer",
    "EditDeviceHeader",
    "EditDeviceLabel",
    "EditDeviceTypeDescription",
    "DeviceGroupContainer",
  ],
  "DeviceNameAndTypeDetails",
);
