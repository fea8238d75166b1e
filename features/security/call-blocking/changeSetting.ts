import { mayHaveArrived } from "@quarvel/core/network";
import { keepConfirmed, sendOrLook, withConfirmed } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import type { RingmoatSettingsStatus } from "@quarvel/features/security/names";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { getToggleById, getTogglesWithUpdatedSelection, type RingmoatToggleChange } from "./ringmoat";
import { getRingmoatSettings } from "./settingsService";

const readingOf = (ctn: string) => `calls to ${ctn}`;

/** Settings as they were read, with what was confirmed since. All of a line's are sent together. */
export const withConfirmedChanges = (settings: RingmoatSettingsStatus): RingmoatSettingsStatus =>
  withConfirmed(readingOf(settings.ctn), settings);

const SETTING_CHANGED = UpdateTriggers.ACCOUNT_STATUS_CHANGED_EVENT;

/** Changes what happens to one kind of a line's calls. If the answer is lost, the line's settings tell what became of it. */
export async function changeSetting(
  { ctn, toggle: { id, action } }: RingmoatToggleChange,
  send: () => Promise<ServiceResult<unknown>>,
): Promise<ServiceResult<unknown>> {
  const thing = `${id} calls to ${ctn}`;
  const result = await sendOrLook({
    name: { thing, wish: action },
    send,
    look: () => getRingmoatSettings([ctn]),
    isMade({ ctns: [settings] }) {
      const current = getToggleById(id, settings);
      return current && current.action === action;
    },
  });
  if (!result[0])
    void keepConfirmed<RingmoatSettingsStatus>({
      thing,
      reading: readingOf(ctn),
      isMade: (settings) => getToggleById(id, settings)?.action === action,
      lay: (settings) => ({
        ...settings,
        toggles: getTogglesWithUpdatedSelection(settings.toggles, { action }, id),
      }),
      askAgain: () => realTimeUpdateService.announceAgain(SETTING_CHANGED),
    });
  // The cards that show the setting follow the service, not the press.
  if (!result[0] || mayHaveArrived(result[0])) announceChange();
  return result;
}

/** Has everything reloaded that tells how a phone is protected. */
export const announceChange = () => void realTimeUpdateService.invokeRefresh(SETTING_CHANGED);
