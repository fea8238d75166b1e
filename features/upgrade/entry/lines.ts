import { API_ROUTES } from "@quarvel/core/config";
import { ask } from "@quarvel/core/network";
import { until } from "@quarvel/core/utils/pure";
import {
  type ChooseCurrentDeviceParams,
  getDeviceSelectedData,
  readSelectDeviceDetails,
  setChooseCurrentDeviceParams,
  upgradeDeviceDispatch,
} from "@quarvel/features/upgrade/state";

/** Asks which lines there are and what each may do. Everything that lists them hears of it. */
export async function loadUpgradeLines(): Promise<ChooseCurrentDeviceParams> {
  const { baseUrl, deviceSelection } = API_ROUTES.DEVICE_UPGRADE;
  const [error, answer] = await ask(`${baseUrl}/${deviceSelection}`);
  if (error) throw error;
  const lines = getDeviceSelectedData(readSelectDeviceDetails(answer));
  upgradeDeviceDispatch(setChooseCurrentDeviceParams(lines));
  return lines;
}

/** After a change elsewhere. Where no new answer comes, the lines stay as they are shown. */
export const refreshUpgradeLines = () => until(loadUpgradeLines());
