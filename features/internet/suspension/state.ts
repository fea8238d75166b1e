import { logger } from "@quarvel/core/logger";
import { getErrorCode, mayHaveArrived } from "@quarvel/core/network";
import { sessionDelay } from "@quarvel/core/session";
import { getAppDispatch, getAppSelector, type RootState, reducerManager } from "@quarvel/core/store";
import { type ServiceResult, TimeInMs } from "@quarvel/core/utils/pure";
import { type InternetService, noticeOf, selectWBBData } from "@quarvel/features/internet/details";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { ReasonCodeList, SuspensionConfirmation, SuspensionRequest } from "./suspension";
import { fetchSuspensionReasonsList, postSubmitSuspension } from "./suspensionService";

/** Before the account can have told, nobody is asked to try again. */
const LONGEST_REFRESH_MS = 5 * TimeInMs.SECOND;

/** One that is unanswered may have been accepted all the same. */
export type Submission =
  | { state: "ordered" | "sending" | "failed" | "unanswered" }
  | { state: "done"; confirmation: SuspensionConfirmation };

interface SuspensionState {
  reasonCodeList?: ReasonCodeList;
  /** By BAN. They outlast the page that sends them, so that drawing it again sends nothing. */
  submissions: Record<string, Submission>;
}

const initialState: SuspensionState = { submissions: {} };

const slice = createSlice({
  name: "suspension",
  initialState,
  reducers: {
    setReasonCodeList(state, { payload }: PayloadAction<ReasonCodeList | undefined>) {
      state.reasonCodeList = payload;
    },
    setSubmitSuspension(state, { payload }: PayloadAction<[ban: string, Submission]>) {
      state.submissions[payload[0]] = payload[1];
    },
  },
});

reducerManager.registerReducer("suspensionReducer", slice.reducer);

const { setReasonCodeList, setSubmitSuspension } = slice.actions;

const selectSuspension = (state: RootState): SuspensionState => state.suspensionReducer ?? initialState;

export const selectReasonCodeList = (state: RootState) => selectSuspension(state).reasonCodeList;

const MADE: Submission = { state: "done", confirmation: {} };

/** While no answer has come, the account itself may tell that the suspension was made. */
export function selectSubmission(state: RootState, ban: string): Submission | undefined {
  const submission = selectSuspension(state).submissions[ban];
  const isOpen = submission?.state === "sending" || submission?.state === "unanswered";
  return isOpen && selectWBBData(state).some((account) => tellsOfSuspension(account, ban))
    ? MADE
    : submission;
}

const tellsOfSuspension = (account: InternetService, ban: string) =>
  account.accountNumber === ban && ["scheduled", "suspended"].includes(noticeOf(account) ?? "");

const stateOf = (ban: string) => getAppSelector((state) => selectSubmission(state, ban))?.state;

/** Rejects when there is no list. That of an earlier visit, perhaps of another home, is gone in any case. */
export async function getSuspensionReasonsList(
  accountNumber: string,
  signal: AbortSignal,
): Promise<ReasonCodeList> {
  const [error, list] = await fetchSuspensionReasonsList(accountNumber);
  if (!signal.aborted) getAppDispatch()(setReasonCodeList(list));
  if (error) throw error;
  return list;
}

/** The customer's word, which is good for one submission. */
export function orderSuspension(ban: string): void {
  if (stateOf(ban) !== "sending") getAppDispatch()(setSubmitSuspension([ban, { state: "ordered" }]));
}

function submissionAfter([error, confirmation]: ServiceResult<SuspensionConfirmation>): Submission {
  if (!error) return { state: "done", confirmation };
  logger.error("sendSubmitSuspension failed", getErrorCode(error, "SUSPEND"));
  return { state: mayHaveArrived(error) ? "unanswered" : "failed" };
}

/** Sends nothing that was not ordered. */
export async function sendSubmitSuspension(request: SuspensionRequest): Promise<void> {
  const ban = request.accountNumber;
  if (stateOf(ban) !== "ordered") return;
  const dispatch = getAppDispatch();
  dispatch(setSubmitSuspension([ban, { state: "sending" }]));

  const submission = submissionAfter(await postSubmitSuspension(request));
  // The account is loaded anew, which tells what has become of a suspension without an answer.
  if (submission.state !== "failed")
    void realTimeUpdateService.invokeRefresh(UpdateTriggers.SERVICE_SUSPENDED);
  if (submission.state === "unanswered") await sessionDelay(LONGEST_REFRESH_MS);
  dispatch(setSubmitSuspension([ban, submission]));
}
