import type { FormResponse } from "@quarvel/core/analytics";
import { appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { sessionValue } from "@quarvel/core/session";
import { getAppDispatch } from "@quarvel/core/store";
import {
  getErrorMessage,
  getErrorStatus,
  isClientErrorStatusCode,
  isFetchBaseQueryError,
  TimeInMs,
} from "@quarvel/core/utils/pure";
import type { RegistrationValues } from "@quarvel/features/trial/names";
import {
  getTrialActivationData,
  latestTrialActivationData,
  setTrialActivationData,
  type TrialActivationData,
} from "@quarvel/features/trial/state";
import { getActivationCode } from "./activationCode";
import { getDeviceCheckToken } from "./phone";
import type { TrialActivationRequest } from "./records";
import { sendAnalyticsFormResponse } from "./reports";
import {
  clearActivationRequest,
  setActivationAnalyticsFormResponse,
  setActivationRequest,
  tryQuarvelApi,
} from "./state";
import { within } from "./timeLimit";

type RegistrationResult =
  { data: TrialActivationData; canRetry?: undefined } | { data?: undefined; canRetry: boolean };

const REGISTRATION_LIMIT_MS = 3 * TimeInMs.MINUTE;

let running: { details: string; outcome: Promise<RegistrationResult> } | undefined;

export const runningRegistration = () => running?.outcome;

/** Whether the customer's details have been sent, and not in vain. */
export const hasRegistered = () => Boolean(running || latestTrialActivationData()?.ban);

/** Registers the confirmed details. What comes of it shows when the eSIM is installed. */
export async function activateTrial(request: TrialActivationRequest, template?: FormResponse): Promise<void> {
  const dispatch = getAppDispatch();
  if (template) dispatch(setActivationAnalyticsFormResponse(template));
  dispatch(setActivationRequest(request));
  const { canRetry } = await requestActivationAndStoreData(request, template?.linkName);
  if (!canRetry) dispatch(clearActivationRequest());
}

/** What the customer has entered: the form begins with it until a trial has begun. */
export const typedDetails = sessionValue<RegistrationValues>(() => ({}));

/** One registration at a time: the same details join the one that runs, others follow it. */
export function requestActivationAndStoreData(
  request: TrialActivationRequest,
  linkName?: string,
): Promise<RegistrationResult> {
  const details = JSON.stringify(request);
  if (running?.details === details) return running.outcome;
  const before = running?.outcome;
  const turn = { details, outcome: Promise.resolve(before).then(() => register(request, linkName)) };
  running = turn;
  void turn.outcome.then(() => {
    if (running === turn) running = undefined;
  });
  return turn.outcome;
}

async function register(request: TrialActivationRequest, linkName?: string): Promise<RegistrationResult> {
  const report = (isSuccess: boolean, errorCode?: string) => {
    if (linkName) sendAnalyticsFormResponse({ request, isSuccess, errorCode, linkName });
  };
  try {
    const data = await within(REGISTRATION_LIMIT_MS, createTrial(request));
    report(true);
    return { data };
  } catch (error) {
    logger.error("Trial activation request failed", getErrorMessage(error));
    const isRequest = isFetchBaseQueryError(error);
    report(false, isRequest ? String(error.status) : "");
    return { canRetry: !(isRequest && isClientErrorStatusCode(getErrorStatus(error))) };
  }
}

async function createTrial(request: TrialActivationRequest): Promise<TrialActivationData> {
  const data = isMadeUp() ? madeUpTrial() : await createProfileAndActivate(request);
  getAppDispatch()(clearActivationRequest());
  typedDetails.value = {};
  return keep(data);
}

/** Whoever registers twice gets the same eSIM, which the phone may have installed by now. */
async function keep(data: TrialActivationData): Promise<TrialActivationData> {
  const known = await getTrialActivationData();
  const isSame = data.iccid && data.iccid === known?.iccid;
  const record = isSame ? { ...known, ...data } : data;
  await setTrialActivationData(record, { store: true });
  return record;
}

const isMadeUp = () => !appConfig.isStoreBuild && Boolean(appConfig.tryQuarvelConfig?.activationDataOverride);
const madeUpTrial = (): TrialActivationData => JSON.parse(appConfig.tryQuarvelActivationMockData ?? "");

async function createProfileAndActivate(request: TrialActivationRequest): Promise<TrialActivationData> {
  const deviceCheckToken = await getDeviceCheckToken();
  const body = { ...request, ...(deviceCheckToken && { deviceCheckToken }) };
  const { initiate } = tryQuarvelApi.endpoints.createProfile;
  const profile = await getAppDispatch()(initiate(body, { track: false })).unwrap();
  // Whatever becomes of the code: the profile is there, and the code can be fetched for it later.
  await keep(profile);
  return { ...profile, ...(await getActivationCode(profile, deviceCheckToken)) };
}
