import { getAppDispatch } from "@quarvel/core/store";
import { getDeviceCheckToken } from "./phone";
import { tryQuarvelApi } from "./state";

/** Lets this phone begin another trial, although the trial service has seen it before. */
export async function resetDeviceCheckData(): Promise<void> {
  const request = { deviceCheckToken: await getDeviceCheckToken() };
  const { initiate } = tryQuarvelApi.endpoints.resetDeviceCheck;
  await getAppDispatch()(initiate(request, { track: false })).unwrap();
}
