import { mayHaveArrived } from "@quarvel/core/network";
import type { AppDispatch } from "@quarvel/core/store";
import type {
  RingmoatSettingsStatus,
  RingmoatSettingsToggleId,
  RingmoatToggle,
} from "@quarvel/features/security/names";
import { setMsdbDevicesToggles } from "@quarvel/features/security/state";
import { announceChange } from "./announceChange";
import { getToggleById } from "./ringmoat";
import { getRingmoatSettingsOf, updateRingmoatSettings } from "./settingsService";

/** Sends a line's new settings and, once they hold, keeps them with its phone. */
export async function handleTogglesUpdate(
  toggles: RingmoatToggle[],
  { ctn }: RingmoatSettingsStatus,
  _deviceIndex: number,
  dispatch: AppDispatch,
  changedId: RingmoatSettingsToggleId,
): Promise<boolean> {
  const answer = await updateRingmoatSettings({ ctn, toggles }, changedId);
  if (answer instanceof Error) {
    const wanted = getToggleById(changedId, { ctn, toggles });
    if (!mayHaveArrived(answer.cause) || !(await isMade(ctn, wanted))) return false;
  }
  dispatch(setMsdbDevicesToggles([{ ctn, toggles }]));
  announceChange();
  return true;
}

/** After a lost answer we look before we speak. */
async function isMade(ctn: string, wanted: RingmoatToggle | undefined): Promise<boolean> {
  const settings = await getRingmoatSettingsOf(ctn);
  return !!wanted && getToggleById(wanted.id, settings)?.action === wanted.action;
}
