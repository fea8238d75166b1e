import { mayHaveArrived } from "@quarvel/core/network";
import { sendOrLook } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { getToggleById, type RingmoatToggleChange } from "./ringmoat";
import { getRingmoatSettings } from "./settingsService";

/** Changes what happens to one kind of a line's calls. If the answer is lost, the line's settings tell what became of it. */
export async function changeSetting(
  { ctn, toggle: { id, action } }: RingmoatToggleChange,
  send: () => Promise<ServiceResult<unknown>>,
): Promise<ServiceResult<unknown>> {
  const result = await sendOrLook({
    name: { thing: `${id} calls to ${ctn}`, wish: action },
    send,
    look: () => getRingmoatSettings([ctn]),
    isMade({ ctns: [settings] }) {
      const current = getToggleById(id, settings);
      return current && current.action === action;
    },
  });
  // The cards that show the setting follow the service, not the press.
  if (!result[0] || mayHaveArrived(result[0])) announceChange();
  return result;
}

/** Has everything reloaded that tells how a phone is protected. */
export const announceChange = () =>
  void realTimeUpdateService.invokeRefresh(UpdateTriggers.ACCOUNT_STATUS_CHANGED_EVENT);
