import { latestTrialActivationData, resetTrialActivationData } from "@quarvel/features/trial/state";
import { loginModule } from "@quarvel/frame/login/module";

/** Who has kept the trial's number is a customer with it now: on this phone the trial is over. */
export default async function endKeptTrial(): Promise<void> {
  const number = latestTrialActivationData()?.subscriberNumber;
  const lines = loginModule.getAccountInfo()?.accounts.flatMap(({ subscribers = [] }) => subscribers) ?? [];
  if (lines.some(({ ctn }) => ctn === number)) await resetTrialActivationData();
}
