import { getAppDispatch } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import type { RingmoatSettingsStatus } from "@quarvel/features/security/names";
import { setMsdbDevicesToggles } from "@quarvel/features/security/state";
import { changeSetting } from "./changeSetting";
import { getTogglesWithUpdatedSelection, type RingmoatToggleChange } from "./ringmoat";
import { updateRingmoatSettings } from "./settingsService";

/** Sends all settings of a line with one of them changed and, once they hold, keeps them with its phone. */
export async function handleTogglesUpdate(
  { ctn, toggles: current }: RingmoatSettingsStatus,
  toggle: RingmoatToggleChange["toggle"],
): Promise<ServiceResult<unknown>> {
  const toggles = getTogglesWithUpdatedSelection(current, toggle, toggle.id);
  const result = await changeSetting({ ctn, toggle }, () =>
    updateRingmoatSettings({ ctn, toggles }, toggle.id),
  );
  if (!result[0]) getAppDispatch()(setMsdbDevicesToggles([{ ctn, toggles }]));
  return result;
}
