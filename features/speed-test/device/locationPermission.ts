/*
 * Asks for the location permission if needed and, once it is granted, starts the quick test unless
 * told not to, without waiting for it before onGranted.
 */
import {
  PermissionRequestResult,
  requestLocationPermissionIfNeeded,
} from "@quarvel/frame/prompts/permissions";
import { DeviceSpeedTestModule } from "./DeviceSpeedTestModule";

export async function handleSpeedTestRequestLocationPermission(
  onGranted?: () => void,
  onDenied?: () => void,
  runQuickTest = true,
): Promise<void> {
  const answer = await requestLocationPermissionIfNeeded();
  if (answer === PermissionRequestResult.DENIED) onDenied?.();
  // An answer that is neither granted nor denied calls neither callback.
  if (answer !== PermissionRequestResult.GRANTED) return;
  if (runQuickTest) void DeviceSpeedTestModule.runShortSpeedTest();
  onGranted?.();
}
