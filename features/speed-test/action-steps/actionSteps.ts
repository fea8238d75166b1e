import { logger } from "@quarvel/core/logger";
import { sessionTimeout } from "@quarvel/core/session";
import type { ActionStep } from "@quarvel/features/speed-test/names";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";

export const InternalActions = {
  SPEED_TEST: "SPEED_TEST",
  GATEWAY_REBOOT: "GATEWAY_REBOOT",
  WIRELESS_REFRESH: "WIRELESS_REFRESH",
} as const;

interface PossibleAction {
  actionName: string;
  action: () => void;
}

const ACTION_CALL_ERROR = "Wrong actionType or possible actions. Action can't be called!";
const ACTION_NOT_FOUND_ERROR = "Action not found!";

/** Time for the callback to close what would cover the page. */
const LINK_DELAY_MS = 400;

const actionCallError = () => logger.debug(ACTION_CALL_ERROR);
const actionNotFound = () => logger.debug(ACTION_NOT_FOUND_ERROR);

function getInternalAction(actionType: string, possibleActions?: PossibleAction[]) {
  if (!possibleActions) return actionCallError;
  return possibleActions.find(({ actionName }) => actionName === actionType)?.action ?? actionNotFound;
}

const openLink = (url: string, callback?: () => void) => () => {
  sessionTimeout(() => urlNavigationHandler.navigateToURL(url), LINK_DELAY_MS);
  callback?.();
};

function setRowAction(
  { actionType, url }: ActionStep,
  possibleActions?: PossibleAction[],
  callback?: () => void,
) {
  if (actionType) return getInternalAction(actionType, possibleActions);
  return url ? openLink(url, callback) : actionCallError;
}

/** A row for each of the server's steps. `callback` runs when a row with a link is pressed. */
export const mapActionsSteps = (
  steps?: ActionStep[] | null,
  possibleActions?: PossibleAction[],
  callback?: () => void,
) =>
  (steps ?? []).map((step) => ({
    title: step.label,
    rowAction: setRowAction(step, possibleActions, callback),
    url: step.url,
    actionType: step.actionType,
  }));
