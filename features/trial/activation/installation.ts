import type { SystemEvent } from "@quarvel/core/analytics";
import { logger } from "@quarvel/core/logger";
import { getAppSelector } from "@quarvel/core/store";
import { getErrorMessage, TimeInMs } from "@quarvel/core/utils/pure";
import {
  getTrialActivationData,
  setTrialActivationData,
  type TrialActivationData,
} from "@quarvel/features/trial/state";
import { loginModule } from "@quarvel/frame/login/module";
import { isIos } from "@quarvel/platform/device";
import { getActivationCode } from "./activationCode";
import { getDeviceCheckToken, setupEsim } from "./phone";
import { requestActivationAndStoreData, runningRegistration } from "./registration";
import { sendAnalyticsSystemEvent } from "./reports";
import { tryQuarvelActivationRequestSelector } from "./state";
import { within } from "./timeLimit";

export type EsimActivationResult =
  { success: true } | { success: false; canRetry: boolean; isInstallationError: boolean };

interface EsimActivation {
  analyticsSystemEvent?: SystemEvent;
  /** What the customer pressed to get here. */
  linkName?: string;
}

/** The phone asks its owner on the way, who may take their time. */
const SETUP_LIMIT_MS = 5 * TimeInMs.MINUTE;

const NOT_INSTALLED = { success: false, canRetry: true, isInstallationError: true } as const;

let running: Promise<EsimActivationResult> | undefined;

/** Installs the trial's eSIM. Called while it does so, it answers with the same outcome. */
export function activateEsim(activation: EsimActivation): Promise<EsimActivationResult> {
  running ??= install(activation).finally(() => {
    running = undefined;
  });
  return running;
}

async function install({ analyticsSystemEvent, linkName }: EsimActivation): Promise<EsimActivationResult> {
  const registration = runningRegistration();
  if (registration) {
    logger.info("Trial registration is in progress, waiting for it to complete");
    await registration;
  }
  try {
    const stored = await getTrialActivationData();
    const lookup = stored?.activationCode
      ? { success: true as const, updatedData: stored }
      : await getActivationCodeFromBackend(stored, linkName);
    if (!lookup.success) return lookup;
    const isInstalled = await within(SETUP_LIMIT_MS, installPlan(lookup.updatedData));
    sendAnalyticsSystemEvent(isInstalled, analyticsSystemEvent);
    return isInstalled ? { success: true } : NOT_INSTALLED;
  } catch (error) {
    logger.error("eSIM activation failed", getErrorMessage(error));
    sendAnalyticsSystemEvent(false, analyticsSystemEvent);
    return NOT_INSTALLED;
  }
}

/** Marks the trial whenever the phone is done, even if nobody waits any more. */
async function installPlan(record: TrialActivationData): Promise<boolean> {
  // The phone refuses a plan that it has.
  if (record.activated) return true;
  if (!record.activationCode || !(await setupEsim(record.activationCode))) return false;
  await setTrialActivationData({ ...record, activated: true }, { store: true });
  if (loginModule.isLoggedIn()) void loginModule.refreshAccountInfo();
  return true;
}

type ActivationCodeLookupResult =
  | { success: true; updatedData: TrialActivationData }
  | { success: false; canRetry: boolean; isInstallationError: false };

const missing = (canRetry: boolean) => ({ success: false, canRetry, isInstallationError: false }) as const;

async function getActivationCodeFromBackend(
  stored: TrialActivationData | null,
  linkName?: string,
): Promise<ActivationCodeLookupResult> {
  logger.info("Activation code not available - need to obtain from BE");
  if (stored?.iccid) {
    logger.info("ICCID present - using it to retrieve activation code");
    const answer = await getActivationCode(stored, isIos ? await getDeviceCheckToken() : undefined);
    const updatedData = { ...stored, ...answer };
    await setTrialActivationData(updatedData, { store: true });
    return { success: true, updatedData };
  }
  const request = getAppSelector(tryQuarvelActivationRequestSelector);
  if (request) {
    logger.info("Activation request available - using it to activate the trial");
    const { data, canRetry } = await requestActivationAndStoreData(request, linkName);
    return data ? { success: true, updatedData: data } : missing(canRetry);
  }
  logger.info(
    "Neither ICCID nor activation request available; activateTrial has apparently encountered an irrecoverable error",
  );
  return missing(false);
}
