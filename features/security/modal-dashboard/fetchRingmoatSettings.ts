import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import {
  getFilteredCtnsIds,
  getRingmoatSettings,
  isRingmoatSettingsCtns,
} from "@quarvel/features/security/call-blocking";
import {
  selectMsdbDevices,
  setCurrentRingmoatSettingsCtns,
  setMsdbDevicesToggles,
} from "@quarvel/features/security/state";

/** Reads how calls are treated on all lines that are enrolled, or keeps what came in place of it. */
export async function fetchRingmoatSettings(): Promise<void> {
  const answer = await getRingmoatSettings(getFilteredCtnsIds(getAppSelector(selectMsdbDevices)));
  getAppDispatch()(
    isRingmoatSettingsCtns(answer)
      ? setMsdbDevicesToggles(answer.ctns)
      : setCurrentRingmoatSettingsCtns({ message: getErrorMessage(answer) }),
  );
}
