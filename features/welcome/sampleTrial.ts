import { TimeInMs } from "@quarvel/core/utils/pure";
import {
  readStoredTrial,
  resetTrialActivationData,
  setTrialActivationData,
} from "@quarvel/features/trial/state";

/** For tests and pictures: the phone holds a trial with so many days left, or none. */
export async function storeTrial(daysLeft?: number): Promise<void> {
  await resetTrialActivationData();
  await readStoredTrial();
  if (daysLeft === undefined) return;
  const expirationDate = new Date(Date.now() + daysLeft * TimeInMs.DAY).toISOString();
  await setTrialActivationData({ ban: "550017204", activated: true, expirationDate }, { store: true });
  // A trial that ran when the app started would stand in the welcome page's place: this one has begun since.
  if (daysLeft <= 0) await readStoredTrial();
}
