/*
 * Plays the proof of an e-mail address by code. sendCode opens a code, checkCode accepts the pin
 * while one is open for that address, and isProven reports the result to others. They share one
 * EmailCodes record per world, so open codes, wrong tries and the lock count across all addresses
 * together.
 */
import type { GeneratePinAnswer, ValidatePinAnswer } from "@quarvel/features/wbb/feed";
import { MINUTE_MS } from "../../frame/clock";
import type { Call } from "../../frame/routes";
import { defineShare, type World } from "../../frame/world";
import { DEMO_PIN } from "../shop/demoPin";

const VALID_MS = 10 * MINUTE_MS;
const LOCK_OUT_MS = 30 * MINUTE_MS;
const MOST_OPEN_CODES = 5;
const MOST_WRONG_TRIES = 5;

interface EmailCodes {
  open: { emailAddress: string; endsAt: number }[];
  wrongTries: number;
  lockedUntil: number;
  proven: string[];
}

const codesOf = defineShare((): EmailCodes => ({ open: [], wrongTries: 0, lockedUntil: 0, proven: [] }));

export const isProven = (world: World, emailAddress: string) => codesOf(world).proven.includes(emailAddress);

export function sendCode(call: Call): GeneratePinAnswer {
  const codes = codesOf(call);
  // Ended codes go first, or they would fill the limit for good.
  codes.open = codes.open.filter(({ endsAt }) => endsAt > call.now());
  if (codes.open.length >= MOST_OPEN_CODES) return { appStatusMsg: "ERR_MAX_CODES_ACTIVE" };
  codes.open.push({ emailAddress: call.body.emailAddress, endsAt: call.now() + VALID_MS });
  return { appStatusMsg: "SUCCESS" };
}

/** Every code that is sent is the published one, and stays right until its end: its answer may get lost. After too many wrong ones even that doesn't help for a while. */
export function checkCode(call: Call): ValidatePinAnswer {
  const codes = codesOf(call);
  const { emailAddress, pin } = call.body;
  if (call.now() < codes.lockedUntil) return { appStatusMsg: "ERR_ACCOUNT_LOCKOUT" };
  const isOpen = codes.open.some((code) => code.emailAddress === emailAddress && code.endsAt > call.now());
  if (isOpen && pin === DEMO_PIN) {
    codes.wrongTries = 0;
    codes.proven.push(emailAddress);
    return { appStatusMsg: "SUCCESS" };
  }
  codes.wrongTries++;
  // Tries one to four end here. The fifth goes on and starts the lock.
  if (codes.wrongTries < MOST_WRONG_TRIES) return { appStatusMsg: "ERR_INCORRECT_CODE" };
  // Left at five, the count would lock again at the first wrong try after the lock.
  codes.wrongTries = 0;
  codes.lockedUntil = call.now() + LOCK_OUT_MS;
  return { appStatusMsg: "ERR_ACCOUNT_LOCKOUT" };
}
