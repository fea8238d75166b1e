import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { Tempo, TimeInMs } from "@quarvel/core/utils/pure";

export const TrialPeriodStatus = {
  ACTIVE: "active",
  /** Over, and the dashboard says so. */
  EXPIRED: "expired",
  END: "end",
  /** A new trial may begin. */
  RENEW: "renew",
} as const;
export type TrialPeriodStatus = (typeof TrialPeriodStatus)[keyof typeof TrialPeriodStatus];

/** Days since the trial began. */
const DAYS = { length: 30, expiredUntil: 60, endUntil: 90 };

const remoteDays = () => mobileConfigManager.getConfigValue<Partial<typeof DAYS>>("trialPeriodDays");
const periodDays = () => ({ ...DAYS, ...remoteDays() });

export const trialLengthInDays = () => periodDays().length;

/** Where a trial stands that ends, or has ended, on the given date. */
export function calculateTrialPeriodStatus(expirationDate: string, now = Date.now()): TrialPeriodStatus {
  const days = periodDays();
  const expiry = Tempo.timeOf(expirationDate);
  const start = expiry - days.length * TimeInMs.DAY;
  if (now < expiry) return TrialPeriodStatus.ACTIVE;
  if (now < start + days.expiredUntil * TimeInMs.DAY) return TrialPeriodStatus.EXPIRED;
  if (now < start + days.endUntil * TimeInMs.DAY) return TrialPeriodStatus.END;
  return TrialPeriodStatus.RENEW;
}

/**
 * Whether the trial may be deleted for the next one. The built-in day counts are no reason to, and neither is an end that
 * can't be read.
 */
export function isTrialOutdated(expirationDate: string): boolean {
  const { length, endUntil } = remoteDays() ?? {};
  if (length === undefined || endUntil === undefined || daysLeftOf(expirationDate) === undefined)
    return false;
  return calculateTrialPeriodStatus(expirationDate) === TrialPeriodStatus.RENEW;
}

/** The last day counts whole; 0 or less once the trial is over, and nothing without a readable end. */
export function daysLeftOf(expirationDate = "", now = Date.now()): number | undefined {
  const days = Math.ceil((Tempo.timeOf(expirationDate) - now) / TimeInMs.DAY);
  return Number.isNaN(days) ? undefined : days;
}
