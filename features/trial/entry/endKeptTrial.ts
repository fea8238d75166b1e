import { latestTrialActivationData, resetTrialActivationData } from "@quarvel/features/trial/state";
import { loginModule } from "@quarvel/frame/login/module";

/**
 * Whoever has kept the trial's number is a customer with it now: on this phone the trial is over. While it runs, the
 * back end knows of it and may list its own account among the customer's.
 */
export default async function endKeptTrial(): Promise<void> {
  const { ban, subscriberNumber } = latestTrialActivationData() ?? {};
  const others = loginModule.getAccountInfo()?.accounts?.filter((account) => account.ban !== ban) ?? [];
  const lines = others.flatMap(({ subscribers = [] }) => subscribers);
  if (subscriberNumber && lines.some(({ ctn }) => ctn === subscriberNumber)) await resetTrialActivationData();
}
