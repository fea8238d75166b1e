/*
 * Gives features their own set of labels out of the one stored answer. `labels` takes a key and
 * returns a selector, which reads the answer through `selectSupportLabelsData` and hands out the
 * set by reference, without a copy. The key also fixes the result type, so a misspelt key doesn't
 * compile.
 */
import type { RootState } from "@quarvel/core/store";
import { selectSupportLabelsData } from "./state";
import type { SupportLabels } from "./supportLabels";

// Every set is read from the one answer, so a feature whose code comes late has missed nothing.
// Each gives nothing until the labels have arrived.

const labels =
  <Key extends keyof SupportLabels>(key: Key) =>
  (state: RootState): SupportLabels[Key] =>
    selectSupportLabelsData(state)?.[key];

export const selectAdvancedProfilesLabels = labels("advancedProfileLabels");
export const selectCommonDataLabels = labels("commonLabels");
export const selectCSILabels = labels("customerSelfInstallLabels");
export const selectDataUsageLabels = labels("usageLabels");
export const selectManageWifiLabelsData = labels("manageWifiLabels");
export const selectMyDevicesLabels = labels("myDevicesLabels");
export const selectNetworkDataUsageLabels = labels("networkDataUsageLabels");
export const selectNetworkHealthLabels = labels("networkHealthLabels");
export const selectProfilesLabels = labels("profileDevicesLabels");
export const selectSpeedTestHistoryLabels = labels("speedTestHistoryLabels");
export const selectSupportGatewayRebootLabelsData = labels("gatewayRebootLabels");
export const selectSupportInternetLabelsData = labels("internetLabels");
export const selectSupportSpeedTestLabelsData = labels("speedTestLabels");
export const selectWirelessRefreshLabels = labels("wirelessRefreshLabels");

/**
 * `??` falls back to the second spelling only when the first is null or undefined. An empty object
 * under the first key therefore still wins over a filled one under the second.
 */
export const selectWirelessDeviceAssociation = (state: RootState) =>
  labels("wirelessDeviceAssociation")(state) ?? labels("wirelessDeviceAssosciation")(state);
