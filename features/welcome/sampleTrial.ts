import { TimeInMs } from "@quarvel/core/utils/pure";
import { readStoredTrial } from "@quarvel/features/trial/state";
import { secureStore } from "@quarvel/platform/secure-store";

/** For tests and pictures: the phone holds a trial with so many days left, or none. */
export async function storeTrial(daysLeft?: number): Promise<void> {
  const trial = daysLeft !== undefined && {
    ban: "550017204",
    activated: true,
    expirationDate: new Date(Date.now() + daysLeft * TimeInMs.DAY).toISOString(),
  };
  await secureStore.set("tryQUARVEL.activation", JSON.stringify(trial || {}));
  await readStoredTrial();
}
