import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { network } from "@quarvel/core/network";
import { oneAtATime } from "@quarvel/core/sending";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { until } from "@quarvel/core/utils/pure";
import { type MsdbDevice, selectMsdbDevices, setDevices } from "./deviceDetails";
import { type MsdbData, setMsdbData } from "./state";

/** All that the older dashboard and the account lock show, but for the settings of each line. */
export interface MsdbModalData extends MsdbData {
  devices?: MsdbDevice[];
}

export async function getMsdbModalData(): Promise<MsdbModalData | null> {
  const [error, response] = await until(
    network.sendRequest<{ data?: MsdbModalData }>(appConfig.brenlowBaseUrl, API_ROUTES.MSDB.getModalData, {}),
  );
  if (error) logger.error("Failed to get msdb modal data", error);
  return response?.payload?.data ?? null;
}

/** Brings phones and words into the store, and answers whether they are there. */
export const loadMsdbData = oneAtATime(async (): Promise<boolean> => {
  const data = await getMsdbModalData();
  if (!data) return false;
  const { devices = [], ...shared } = data;
  const known = getAppSelector(selectMsdbDevices);
  const dispatch = getAppDispatch();
  dispatch(setMsdbData(shared));
  // Their settings come by themselves, and the last ones stand until then.
  dispatch(
    setDevices(
      devices.map((device) => ({ ...device, toggles: known.find(({ ctn }) => ctn === device.ctn)?.toggles })),
    ),
  );
  return true;
});
