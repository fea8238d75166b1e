import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import {
  getFilteredCtnsIds,
  getRingmoatSettings,
  isRingmoatSettingsStatus,
  withConfirmedChanges,
} from "@quarvel/features/security/call-blocking";
import {
  selectMsdbDevices,
  setCurrentRingmoatSettingsCtns,
  setMsdbDevicesToggles,
} from "@quarvel/features/security/state";

/** Reads how calls are treated on all lines that are enrolled, or keeps what came in place of it. */
export async function fetchRingmoatSettings(): Promise<void> {
  const [error, answer] = await getRingmoatSettings(getFilteredCtnsIds(getAppSelector(selectMsdbDevices)));
  getAppDispatch()(
    error
      ? setCurrentRingmoatSettingsCtns({ message: error.message })
      : setMsdbDevicesToggles(answer.ctns.filter(isRingmoatSettingsStatus).map(withConfirmedChanges)),
  );
}
