import { API_ROUTES } from "@quarvel/core/config";
import { ask } from "@quarvel/core/network";
import {
  type ChooseCurrentDeviceParams,
  type DeviceSelectionItem,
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

type SortedBy = Pick<DeviceSelectionItem, "subscriberNumber" | "nickName" | "category">;

/** The chosen line first, then those with a name by it, then the others by their number. */
export function sortDevices<Line extends SortedBy>(
  selectedNumber: string | undefined,
  lines: Line[],
  isOneCategory = false,
  wanted?: string,
): Line[] {
  const ofCategory = lines.filter(({ category }) => !category || category === wanted);
  const taken = isOneCategory ? (ofCategory.length > 0 ? ofCategory : lines.slice(0, 1)) : lines;
  const rankOf = ({ subscriberNumber, nickName }: Line) =>
    subscriberNumber === selectedNumber ? 0 : nickName ? 1 : 2;
  const keyOf = ({ subscriberNumber, nickName }: Line) => nickName?.toLowerCase() || subscriberNumber;
  return [...taken].sort(
    (one, other) => rankOf(one) - rankOf(other) || byCharacters(keyOf(one), keyOf(other)),
  );
}

const byCharacters = (one: string, other: string) => (one < other ? -1 : one > other ? 1 : 0);
