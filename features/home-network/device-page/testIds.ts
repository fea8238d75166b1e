import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

export const DeviceTestIds = createIdsMap(["deviceName", "deviceCTACard", "deviceStatusBadge"], "DevicePage");
export const DeviceVPNCardTestIds = createIdsMap(["title", "description"], "DeviceVPNCard");
export const deviceCtaCardButtonTestIds = {
  deviceControlButton: getGeneratedTestID("deviceControlButton", "deviceCtaCardButtons"),
};
