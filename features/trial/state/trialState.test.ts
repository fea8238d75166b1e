/*
 * Tests the trial's state through its index, from the stored record to the status, the period and
 * the removal of an ended trial. Records go into the secure store and the account number into the
 * host's general store, both under one key. Flags are mocked and the mobile configuration is set
 * by hand, while the stores are used directly except where one has to fail.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { mobileConfigModule } from "@quarvel/core/mobile-config/module";
import { delay, TimeInMs } from "@quarvel/core/utils/pure";
import { host } from "@quarvel/platform/host";
import { secureStore } from "@quarvel/platform/secure-store";
import { beforeEach, expect, it, vi } from "vitest";
import {
  calculateTrialPeriodStatus,
  getTrialActivationData,
  getTrialData,
  getTrialPeriodStatus,
  getTrialStatus,
  latestTrialActivationData,
  readStoredTrial,
  resetTrialLocalData,
  setTrialActivationData,
  TrialStatus,
} from ".";

const KEY = "tryQUARVEL.activation";
const profile = { ban: "318820417", iccid: "89010000000000000042" };
/**
 * Negative counts give a date in the past.
 */
const daysFromNow = (days: number) => new Date(Date.now() + days * TimeInMs.DAY).toISOString();

// Both stores have to be emptied, since the account number alone already makes a trial. What the
// modules hold, such as the published trial, is not reset here, so tests that look at it publish a
// record first.
beforeEach(async () => {
  vi.restoreAllMocks();
  await secureStore.delete(KEY);
  await host.general.deleteValue(KEY);
});

// Without an account number there is no trial, even if the record says activated. An account with
// neither a card number nor an activation code has nothing left to install and so counts as
// activated.
it.each([
  { stored: undefined, status: TrialStatus.NONE },
  { stored: JSON.stringify({ activated: true }), status: TrialStatus.NONE },
  { stored: JSON.stringify(profile), status: TrialStatus.REGISTERED },
  { stored: JSON.stringify({ ...profile, activated: true }), status: TrialStatus.ACTIVATED },
  { stored: JSON.stringify({ ban: profile.ban }), status: TrialStatus.ACTIVATED },
])("a device with $stored has the trial status $status", async ({ stored, status }) => {
  if (stored) await secureStore.set(KEY, stored);
  expect(await getTrialStatus()).toBe(status);
});

it("finds the account again when the record is damaged or gone", async () => {
  await host.general.setValue(KEY, profile.ban);
  // This is no valid JSON, so the read falls back on the second copy of the account number.
  await secureStore.set(KEY, "{half");
  expect(await getTrialActivationData()).toEqual({ ban: profile.ban });
  await host.general.deleteValue(KEY);
  expect(await getTrialActivationData()).toBeNull();
});

it("lets requests carry the trial's account only while the trial is offered and installed", async () => {
  // This answers for whichever flag is asked.
  const isOn = vi.spyOn(featureFlagsManager, "getFeatureFlag").mockReturnValue(true);
  await setTrialActivationData(profile, { store: true });
  expect(await getTrialData()).toEqual({ inTrial: false });
  await setTrialActivationData({ ...profile, activated: true }, { store: true });
  expect(await getTrialData()).toMatchObject({ inTrial: true, headers: { "tryquarvel-ban": profile.ban } });
  // The stored record is still an activated one, so the flag alone takes the account away.
  isOn.mockReturnValue(false);
  expect(await getTrialData()).toEqual({ inTrial: false });
});

const EXPIRY = Date.parse("2027-03-31T00:00:00.000Z");

// A limit belongs to the status that follows it. With 30 days of length, the end is day 30, a
// month later is day 60 and two months later day 90, where a new trial may begin.
it.each([
  { when: "a moment before its end", after: -1, status: "active" },
  { when: "at its end", after: 0, status: "expired" },
  { when: "a month later", after: 30 * TimeInMs.DAY, status: "end" },
  { when: "two months later", after: 60 * TimeInMs.DAY, status: "renew" },
])("a trial is $status $when", ({ after, status }) => {
  expect(calculateTrialPeriodStatus(new Date(EXPIRY).toISOString(), EXPIRY + after)).toBe(status);
});

it("has no period before the trial is installed", async () => {
  await setTrialActivationData({ ...profile, expirationDate: daysFromNow(1) }, { store: true });
  await readStoredTrial();
  expect(getTrialPeriodStatus()).toBeNull();

  await setTrialActivationData(
    { ...profile, expirationDate: daysFromNow(1), activated: true },
    { store: true },
  );
  // The period is worked out when the stored trial is read, not when it is set, so it has to be
  // read again.
  await readStoredTrial();
  expect(getTrialPeriodStatus()).toBe("active");
});

const trialPeriodDays = { length: 30, expiredUntil: 60, endUntil: 90 };

it.each([
  { when: "the carrier's days are over", config: { trialPeriodDays }, status: TrialStatus.NONE },
  { when: "only the built-in days are over", config: {}, status: TrialStatus.ACTIVATED },
  { when: "its end can't be read", ends: "soon", config: { trialPeriodDays }, status: TrialStatus.ACTIVATED },
  {
    when: "no other may follow",
    mayRenew: false,
    config: { trialPeriodDays },
    status: TrialStatus.ACTIVATED,
  },
])("an ended trial is $status when $when", async ({ config, ends, mayRenew = true, status }) => {
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockReturnValue(mayRenew);
  // An end 65 days ago means a start 95 days ago, which is past the 90 days after which a trial
  // may be renewed.
  const expirationDate = ends ?? daysFromNow(-65);
  await setTrialActivationData({ ...profile, expirationDate, activated: true }, { store: true });
  // The carrier's answer comes after the start.
  const answer = Promise.withResolvers<void>();
  // The removal waits for this promise, so the test decides when the configuration arrives. It is
  // a plain assignment, which `restoreAllMocks` doesn't undo.
  mobileConfigModule.ready = answer.promise;
  // Clears the day counts that the case before may have left.
  mobileConfigManager.update({});
  await readStoredTrial();
  // Until the configuration has arrived, even a trial that is due for removal is still published.
  expect(latestTrialActivationData()?.status).toBe(TrialStatus.ACTIVATED);
  mobileConfigManager.update(config as object);
  answer.resolve();
  // `readStoredTrial` doesn't wait for the removal, so it gets a moment to finish.
  await delay(10);
  expect(latestTrialActivationData()?.status).toBe(status);
  expect(await getTrialStatus()).toBe(status);
});

it("is none where the phone's key store fails", async () => {
  // The failed read is caught and taken as an empty record, which has no account and therefore no
  // trial.
  vi.spyOn(secureStore, "get").mockRejectedValue(new Error("The key has been invalidated"));
  await readStoredTrial();
  expect(latestTrialActivationData()?.status).toBe(TrialStatus.NONE);
});

it("knows the account alone after its local data are gone", async () => {
  await setTrialActivationData(profile, { store: true });
  await resetTrialLocalData();
  // The profile with its card number was only registered. Once the number is gone, the account
  // alone counts as activated.
  expect(latestTrialActivationData()).toEqual({ ban: profile.ban, status: "ACTIVATED", isActive: true });
  expect(await getTrialActivationData()).toEqual({ ban: profile.ban });
});
