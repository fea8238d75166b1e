import { mayHaveArrived } from "@quarvel/core/network";
import { type AppDispatch, getAppDispatch } from "@quarvel/core/store";
import { setSupportCaseList, setSupportCaseListError } from "@quarvel/features/support/state";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { refreshCaseList } from "./caseService";

let lastAsked = 0;
let lastStored = 0;

/** A failure keeps the list at hand, and a slow answer does not take the place of a newer one. */
export const fetchSuppportCaseList = () => async (dispatch: AppDispatch) => {
  const turn = ++lastAsked;
  const [error, answer] = await refreshCaseList();
  if (turn < lastStored) return;
  if (error) return void dispatch(setSupportCaseListError(true));
  lastStored = turn;
  dispatch(setSupportCaseList(answer));
};

/**
 * After a new case, a reply or a rating: the list, and the cards that tell of cases. What got no answer may stand
 * there all the same, and is not to be sent twice for want of a look.
 */
export async function refreshAfterChange(error?: Error): Promise<void> {
  if (error && !mayHaveArrived(error)) return;
  realTimeUpdateService.invokeRefresh(UpdateTriggers.CASE_UPDATED);
  await getAppDispatch()(fetchSuppportCaseList());
}
