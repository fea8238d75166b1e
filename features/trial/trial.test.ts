/*
 * Checks the trial's status, the fallback to the account number and the period, by writing records
 * straight into the device's stores and reading them back through the trial's own functions. There
 * is no common clean-up, so a test has to set or delete what it depends on.
 */
import { TimeInMs } from "@quarvel/core/utils/pure";
import { host } from "@quarvel/platform/host";
import { secureStore } from "@quarvel/platform/secure-store";
import { expect, it } from "vitest";
import { getTrialActivationData, getTrialStatus, TrialStatus, TryQuarvelModule } from ".";
import { calculateTrialPeriodStatus } from "./trialPeriod";

const KEY = "tryQUARVEL.activation";
const profile = { ban: "318820417", iccid: "89010000000000000042" };

it.each([
  { stored: undefined, status: TrialStatus.NONE },
  { stored: JSON.stringify({ activated: true }), status: TrialStatus.NONE },
  { stored: JSON.stringify(profile), status: TrialStatus.REGISTERED },
  { stored: JSON.stringify({ ...profile, activated: true }), status: TrialStatus.ACTIVATED },
  { stored: JSON.stringify({ ban: profile.ban }), status: TrialStatus.ACTIVATED },
])("a device with $stored has the trial status $status", async ({ stored, status }) => {
  // The case without a record deletes the one that an earlier run may have left.
  await (stored ? secureStore.set(KEY, stored) : secureStore.delete(KEY));
  expect(await getTrialStatus()).toBe(status);
});

it("finds the account again when the record is damaged or gone", async () => {
  await host.general.setValue(KEY, profile.ban);
  await secureStore.set(KEY, "{half");
  expect(await getTrialActivationData()).toEqual({ ban: profile.ban });
  // The damaged record is still stored; without the second copy it yields null.
  await host.general.deleteValue(KEY);
  expect(await getTrialActivationData()).toBeNull();
});

const EXPIRY = Date.parse("2027-03-31T00:00:00.000Z");

// The offsets count from the end of the trial, not from its start. The exact end is already
// expired, and one millisecond earlier is still active.
it.each([
  { when: "a moment before its end", after: -1, status: "active" },
  { when: "at its end", after: 0, status: "expired" },
  { when: "a month later", after: 30 * TimeInMs.DAY, status: "end" },
  { when: "two months later", after: 60 * TimeInMs.DAY, status: "renew" },
])("a trial is $status $when", ({ after, status }) => {
  expect(calculateTrialPeriodStatus(new Date(EXPIRY).toISOString(), EXPIRY + after)).toBe(status);
});

it("has no period before the trial is installed", async () => {
  const expirationDate = new Date(Date.now() + TimeInMs.DAY).toISOString();
  await secureStore.set(KEY, JSON.stringify({ ...profile, expirationDate }));
  await TryQuarvelModule.init();
  expect(TryQuarvelModule.getTrialPeriodStatus()).toBeNull();

  // Only `activated` differs from the record before, so it alone decides whether there is a
  // period.
  await secureStore.set(KEY, JSON.stringify({ ...profile, expirationDate, activated: true }));
  await TryQuarvelModule.init();
  expect(TryQuarvelModule.getTrialPeriodStatus()).toBe("active");
});
