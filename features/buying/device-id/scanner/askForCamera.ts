import { until } from "@quarvel/core/utils/pure";
import { openPermissionsNeededAlert } from "@quarvel/frame/prompts/permissions";
import { permission } from "@quarvel/platform/permissions";

/** Whoever refuses the camera is told what it is for. That there is none, the scanner tells. */
export async function askForCamera(missingCameraPermissionText: string): Promise<boolean> {
  const [, status] = await until(permission.request("camera"));
  const isRefused = status === "denied" || status === "blocked";
  if (isRefused) openPermissionsNeededAlert(missingCameraPermissionText);
  return !isRefused;
}
