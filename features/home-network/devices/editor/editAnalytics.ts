/*
 * Builds the analytics record for one save of the device form.
 */
import type { FormResponse } from "@quarvel/core/analytics";
import { deviceEditPageAnalytics, EventCode, STATUS_MESSAGE } from "@quarvel/features/home-network/names";

export function createDeviceEditFormResponse(
  statusCode: string,
  successFlag: number,
  extra: FormResponse = {},
): FormResponse {
  // Order matters: `extra` can replace the fields above it, and the save button's own fields come
  // last and win over both.
  return {
    statusCode,
    successFlag,
    eventCode: EventCode.saveDeviceType,
    optionalData: { statusMessage: statusCode === "0" ? STATUS_MESSAGE.success : STATUS_MESSAGE.fail },
    ...extra,
    ...deviceEditPageAnalytics.saveButtonClick,
  };
}
