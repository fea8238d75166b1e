import { logger } from "@quarvel/core/logger";
import { setAccountInFocus } from "./accountInFocusService";
import {
  deviceInFocusDispatch,
  deviceInFocusSelector,
  deviceInFocusUpdatedForWebSelector,
  selectDeviceInFocus,
  setDeviceInFocus,
  setDeviceInFocusUpdatedForWeb,
} from "./deviceInFocusSlice";

/** Puts an account and line in focus for the app and the web; asks the back end only when it does not know them. */
export async function setCurrentDeviceInFocusIfNeeded(ban = "", lineNumber = ""): Promise<void> {
  // An event that carries no account must not take away the one in focus.
  if (!ban && !lineNumber) return;
  const ctn = lineNumber.replaceAll(".", "");
  const current = selectDeviceInFocus(deviceInFocusSelector);
  const isKnown = selectDeviceInFocus(deviceInFocusUpdatedForWebSelector);
  if (isKnown && current?.ctn === ctn && current.ban === ban) return;

  logger.info(`Setting account in focus: BAN = ${ban}, CTN = ${ctn}`);
  const chosen = { ctn, ban };
  deviceInFocusDispatch(setDeviceInFocus(chosen));
  const [error] = await setAccountInFocus(chosen);
  // A late answer says nothing about what the customer has chosen since, nor about the next customer.
  if (selectDeviceInFocus(deviceInFocusSelector) === chosen)
    deviceInFocusDispatch(setDeviceInFocusUpdatedForWeb(!error));
}
