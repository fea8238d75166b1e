import { randomInt } from "node:crypto";
import type { TrialActivationRequest } from "@quarvel/features/trial/activation";
import { DAY_MS, SECOND_MS } from "../../frame/clock";
import type { GuestCall } from "../../frame/routes";
import { EMPTY_COUNTRY, findPlace } from "../places";

export interface Trial {
  ban: string;
  iccid: string;
  subscriberNumber: string;
  /** By these the service knows somebody again who registers twice. */
  contact: string;
  codeReadyAt: number;
  expiresAt?: number;
}

export const TRIAL_DAYS = 30;
export const TRIAL_DATA_GB = 100;

/** The code is there after a few of the questions that the profile allows. */
const CODE_TAKES_MS = 5 * SECOND_MS;
export const CODE_QUESTIONS = { retryCount: 6, retryIntervalInSeconds: 2 };

/** They belong to the phone, whoever is signed in. */
const trialsOf = ({ state }: GuestCall) => state("trials", (): Trial[] => []);

export const trialByIccid = (call: GuestCall, iccid: unknown) =>
  trialsOf(call).find((trial) => trial.iccid === iccid);

/** The trial that a request names by its header. Another phone's number finds nothing. */
export const trialOf = (call: GuestCall): Trial | undefined =>
  trialsOf(call).find(({ ban }) => ban === call.headers["tryquarvel-ban"]);

const isReached = ({ address1, city, state, zip }: TrialActivationRequest) => {
  const place = findPlace(`${address1}, ${city}, ${state} ${zip}`);
  return !place || Math.abs(place.latitude - EMPTY_COUNTRY.latitude) > 0.1;
};

/** Nothing for an address where there is no network to try. */
export function registerTrial(call: GuestCall, request: TrialActivationRequest): Trial | undefined {
  if (!isReached(request)) return undefined;
  const { fname, lname, phoneNumber, email, address1, address2, zip } = request;
  const contact = [fname, lname, phoneNumber, email, address1, address2, zip].join("|").toLowerCase();
  const trials = trialsOf(call);
  const known = trials.find((trial) => trial.contact === contact);
  if (known) return known;
  const trial = {
    ban: String(randomInt(550_100_000, 550_999_999)),
    iccid: `8901${String(randomInt(1e9, 1e10)).padStart(16, "0")}`,
    subscriberNumber: `55501003${String(77 + trials.length).slice(-2)}`,
    contact,
    codeReadyAt: call.now() + CODE_TAKES_MS,
  };
  trials.push(trial);
  return trial;
}

/** Nothing until it is ready; the trial ends some weeks after it was first handed out. */
export function activationCodeOf({ now }: GuestCall, trial: Trial) {
  if (now() < trial.codeReadyAt) return undefined;
  trial.expiresAt ??= now() + TRIAL_DAYS * DAY_MS;
  return {
    activationCode: `1$plans.quarvel.example$K4-${trial.iccid.slice(-10)}`,
    expirationDate: new Date(trial.expiresAt).toISOString(),
  };
}

/** A little more each day. */
export function usedGbOf({ now }: GuestCall, { expiresAt = now() }: Trial): number {
  const days = Math.max(0, TRIAL_DAYS - (expiresAt - now()) / DAY_MS);
  return Math.min(TRIAL_DATA_GB, Math.round((0.4 + days * 1.7) * 10) / 10);
}
