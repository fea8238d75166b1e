import { featureFlagsManager } from "@quarvel/core/flags";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import {
  fetchSuppportLabelsData,
  selectCSILabels,
  selectManageWifiLabelsData,
  selectSupportLabelsData,
} from "@quarvel/features/support/state";
import type { CardNode } from "@quarvel/frame/adaptive-cards";
import type { ActionData, ActivationResponse } from "../document/activationResponse";
import { extenderScanCard, type ScanState } from "../document/extenderScanCard";
import { WifiSuccessManagement, WifiSuccessManagementV2, wifiSuccessStep } from "../document/wifiSuccessCard";
import { storedNetworks } from "./installedHome";

/** The scan and success cards have no words of their own. */
export async function loadMissingLabels() {
  if (!getAppSelector(selectSupportLabelsData)) await getAppDispatch()(fetchSuppportLabelsData());
}

/** Going on from it posts `held`, the action that asked for the scan. */
export function scanCard(scanState: ScanState, held: ActionData, isOlder: boolean): CardNode {
  const labels = getAppSelector(selectCSILabels)?.extenderPlacement;
  const headerTroubleScanning = isOlder ? labels?.headerTroubleScanning : labels?.scanWifiConnectionError;
  return extenderScanCard(scanState, held, { ...labels, headerTroubleScanning });
}

/** Shows the networks as they are stored by now. */
export function successStep(ban: string, isOlder: boolean): ActivationResponse {
  const isFirstLook = isOlder && !featureFlagsManager.getFeatureFlag("SVC_SUPPORT_CSI_WIFI_SUCCESS_V2");
  return wifiSuccessStep(
    isFirstLook ? WifiSuccessManagement : WifiSuccessManagementV2,
    storedNetworks(ban),
    getAppSelector(selectManageWifiLabelsData)?.manageWifiZidarudu,
  );
}
