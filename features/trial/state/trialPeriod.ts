import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { TimeInMs } from "@quarvel/core/utils/pure";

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

/** Where a trial stands that ends, or has ended, on the given date. */
export function calculateTrialPeriodStatus(expirationDate: string, now = Date.now()): TrialPeriodStatus {
  const days = { ...DAYS, ...mobileConfigManager.getConfigValue<Partial<typeof DAYS>>("trialPeriodDays") };
  const expiry = Date.parse(expirationDate);
  const start = expiry - days.length * TimeInMs.DAY;
  if (now < expiry) return TrialPeriodStatus.ACTIVE;
  if (now < start + days.expiredUntil * TimeInMs.DAY) return TrialPeriodStatus.EXPIRED;
  if (now < start + days.endUntil * TimeInMs.DAY) return TrialPeriodStatus.END;
  return TrialPeriodStatus.RENEW;
}
