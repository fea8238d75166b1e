import { translate } from "@quarvel/core/i18n";
import { isClientErrorStatusCode } from "@quarvel/core/utils/pure";
import { Positions, toastOverlay } from "./toastOverlay";

export const TOAST_ERROR_ID = "quarvelErrorToast";

/** Shows a title and a second line at the bottom of the screen, from anywhere in the app. */
export function showErrorToast(text1: string, text2?: string, type = TOAST_ERROR_ID, autoHide = true): void {
  toastOverlay.show({ type, text1, text2, position: Positions.BOTTOM, autoHide });
}

/** The general words for a failed request. */
export function showErrorToastByStatus(status?: number, type?: string, autoHide?: boolean): void {
  const title = isClientErrorStatusCode(status) ? "errorMessage.text4xxError" : "errorMessage.text";
  showErrorToast(translate(title), translate("errorMessage.subText"), type, autoHide);
}

export const hideToast = toastOverlay.hide;
