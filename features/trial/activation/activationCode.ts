import { NETWORK_TIMEOUT } from "@quarvel/core/network";
import { getAppDispatch } from "@quarvel/core/store";
import { TimeInMs } from "@quarvel/core/utils/pure";
import type { TrialActivationData } from "@quarvel/features/trial/state";
import type { ActivationCodeAnswer } from "./records";
import { tryQuarvelApi } from "./state";

const { initiate } = tryQuarvelApi.endpoints.getActivationCode;

/** Asks until the code is ready, as often as the profile allows. */
export async function getActivationCode(
  { iccid, retryCount = 0, retryIntervalInSeconds = 0 }: TrialActivationData,
  deviceCheckToken?: string,
): Promise<ActivationCodeAnswer> {
  for (let attempt = 0; attempt < retryCount; attempt++) {
    const request = { iccid, attempt, deviceCheckToken };
    const answer = await getAppDispatch()(initiate(request, { track: false })).unwrap();
    if (answer.activationCode) return answer;
    await new Promise((done) => setTimeout(done, retryIntervalInSeconds * TimeInMs.SECOND));
  }
  throw new Error(NETWORK_TIMEOUT);
}
