import { oneAtATime, sendOrLook } from "@quarvel/core/sending";
import { getAppSelector, useAppDispatch } from "@quarvel/core/store";
import { type ServiceResult, TimeInMs } from "@quarvel/core/utils/pure";
import { CASE_CONFIRMATION_SCREEN, type SubmissionAnswer } from "@quarvel/features/support/case-names";
import {
  keepNewCase,
  refreshAfterChange,
  refreshCaseList,
  submitCase,
  toUploadable,
} from "@quarvel/features/support/case-service";
import { type CaseListAnswer, selectSupportCaseList } from "@quarvel/features/support/state";
import type { PickedFile } from "@quarvel/platform/files";
import { StackActions, useNavigation, useRoute } from "@react-navigation/native";
import { NewCaseSeen } from "./newCaseSeen";
import { setConfirmationData } from "./state";

/** Nobody waits longer before a case is sent. */
const BRIEFLY = { timeout: 5 * TimeInMs.SECOND, retryCount: 0 };

const submitOncePerFlow = oneAtATime(
  async (flowKey: string, newCase: object, file?: PickedFile): Promise<ServiceResult<SubmissionAnswer>> => {
    const [unreadable, attachment] = await toUploadable(file);
    if (unreadable) return [unreadable, undefined];
    const [, justRead] = await refreshCaseList(BRIEFLY);
    const known = justRead ?? getAppSelector(selectSupportCaseList);
    let isSent = false;
    let seen: string | undefined;
    const result = await sendOrLook({
      name: { thing: `case ${flowKey}`, wish: "open" },
      send() {
        isSent = true;
        return submitCase(newCase, attachment);
      },
      look: () => refreshCaseList(),
      isMade: (list, before) => before && !!newCaseIn(list, before),
      before: known,
      answerOf(list, before): SubmissionAnswer {
        // An agent may have opened one, too. Only what has come right after the sending is surely this one.
        const caseNumber = isSent && justRead ? newCaseIn(list, justRead) : undefined;
        if (!caseNumber) seen = newCaseIn(list, before);
        return { steps: { caseConfirmation: { caseNumber } } };
      },
      // Without the cases before it no look can ever tell: another try is then left to the customer.
      once: !!known,
      isSlow: !!file,
    });
    return seen ? [new NewCaseSeen(seen), undefined] : result;
  },
  (flowKey) => flowKey,
);

function newCaseIn({ caseList = [] }: CaseListAnswer, before?: CaseListAnswer): string | undefined {
  const known = before?.caseList?.map(({ caseNumber }) => caseNumber) ?? [];
  return caseList.find(({ caseNumber }) => !known.includes(caseNumber))?.caseNumber;
}

/**
 * Sends the case, and puts the confirmation in the flow's place. It belongs to the whole flow: a browser's back
 * button cannot be held up, and a summary that is opened again must not send what is under way or has arrived.
 */
export function useSubmission() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { key } = useRoute();

  return async (newCase: object, file?: PickedFile) => {
    const result = await submitOncePerFlow(key, newCase, file);
    const [error, answer] = result;
    const { caseNumber } = answer?.steps?.caseConfirmation ?? {};
    if (caseNumber) keepNewCase(caseNumber);
    void refreshAfterChange(error);
    if (error) return result;
    dispatch(setConfirmationData(answer.steps?.caseConfirmation));
    // With a target it is this screen that goes, also when a link has opened another over it.
    navigation.dispatch({
      ...StackActions.replace(CASE_CONFIRMATION_SCREEN),
      target: navigation.getState()?.key,
    });
    return result;
  };
}
