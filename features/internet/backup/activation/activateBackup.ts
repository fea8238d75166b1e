import { logger } from "@quarvel/core/logger";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { sendAcceptTermsAndConditions } from "@quarvel/features/internet/backup/content";
import {
  InternetBackupState,
  setIBStatuses,
  watchBackupState,
} from "@quarvel/features/internet/backup/phone";
import { kobrixService } from "@quarvel/frame/login/line-number";
import { internetBackup } from "@quarvel/platform/internet-backup";

/** How long the phone has to say that it is ready. */
export const IB_HAT_POLLING_INTERVAL = 15_000;

/** Also away from home: the phone is then ready for its return. */
const ACTIVE_STATES: InternetBackupState[] = ["READY", "CONNECTING", "CONNECTED", "NO_GATEWAY"];

export type ActivationFailure =
  | { reason: "noLine" | "terms"; error: unknown }
  | { reason: "silence"; error: InternetBackupState }
  | { reason: "refused" | "left" };

type Outcome = ServiceResult<InternetBackupState, ActivationFailure>;

/** Makes this phone a backup device of a home. Whatever ends it early, `leaving` too, leaves backup off. */
export async function activateBackup(ban: string, leaving: AbortSignal): Promise<Outcome> {
  const ctn = await kobrixService.neededCtn();
  if (leaving.aborted) return [{ reason: "left" }, undefined];
  if (!ctn) {
    const error = new Error("Error fetching CTN while activating IB");
    logger.error(error.message);
    return [{ reason: "noLine", error }, undefined];
  }
  if (!(await isPermitted())) return [{ reason: "refused" }, undefined];
  // The system's question can outlast the page, and the customer.
  if (leaving.aborted) return [{ reason: "left" }, undefined];

  const [error] = await until(sendAcceptTermsAndConditions({ ban, ctn }));
  if (error) return [{ reason: "terms", error }, undefined];
  if (leaving.aborted) return [{ reason: "left" }, undefined];

  const state = await switchOn(leaving);
  const isActive = ACTIVE_STATES.includes(state);
  if (!isActive) internetBackup.disableBackup();
  await setIBStatuses(isActive);
  return isActive ? [undefined, state] : [{ reason: "silence", error: state }, undefined];
}

const isPermitted = () =>
  new Promise<boolean>((resolve) =>
    internetBackup.requestPermissions((error, isGranted) => {
      if (!isGranted) logger.error("Error occurred during permission request:", error);
      resolve(isGranted);
    }),
  );

/** Answers with the first active state, else with the last one that the phone reported. */
const switchOn = (leaving: AbortSignal) =>
  new Promise<InternetBackupState>((resolve) => {
    let state: InternetBackupState = InternetBackupState.UNKNOWN;
    const stopWatching = watchBackupState((reported) => {
      state = reported;
      if (ACTIVE_STATES.includes(state)) end();
    });
    internetBackup.enableBackup();
    internetBackup.setApprovedGateways(["*"]);
    const timer = setTimeout(end, IB_HAT_POLLING_INTERVAL);
    leaving.addEventListener("abort", end);

    function end() {
      clearTimeout(timer);
      leaving.removeEventListener("abort", end);
      stopWatching();
      resolve(state);
    }
  });
