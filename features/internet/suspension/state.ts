import { logger } from "@quarvel/core/logger";
import { failureFate, getErrorCode, mayHaveArrived } from "@quarvel/core/network";
import { sendOrLook } from "@quarvel/core/sending";
import { getAppDispatch, getAppSelector, type RootState, reducerManager } from "@quarvel/core/store";
import { type InternetService, noticeOf, selectWBBData } from "@quarvel/features/internet/details";
import { failureWords, type Reason } from "@quarvel/frame/failure-words";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type {
  ReasonCodeList,
  SuspensionConfirmation,
  SuspensionLimits,
  SuspensionRequest,
} from "./suspension";
import { fetchInternetServices, fetchSuspensionReasonsList, postSubmitSuspension } from "./suspensionService";

type Submission =
  | {
      state: "ordered" | "sending" | "failed" | "unanswered";
      /** An answer was lost, of this try or of an earlier one: it may have been accepted all the same. */
      mayBeMade?: boolean;
      /** Why it was refused, if that is known. */
      reason?: Reason;
      /** What was reviewed no longer holds, or never did. */
      isRefused?: boolean;
    }
  | {
      state: "done";
      mayBeMade?: undefined;
      confirmation: SuspensionConfirmation;
      /** The account has told of it since: what it says from then on is newer. */
      isSeen?: boolean;
    };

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

const USUAL_LIMITS = { latestStart: 30, minDays: 30, maxDays: 180 };

/** Some come as texts, or not at all. */
function limitsOf({ limits }: ReasonCodeList): SuspensionLimits {
  const { latestStart, minDays, maxDays } = { ...USUAL_LIMITS, ...limits };
  return { latestStart: Number(latestStart), minDays: Number(minDays), maxDays: Number(maxDays) };
}

export const selectLimits = (state: RootState) => selectReasonCodeList(state)?.limits ?? USUAL_LIMITS;

const MADE: Submission = { state: "done", confirmation: {} };

/** While no answer has come, the account itself may tell that the suspension was made. */
export function selectSubmission(state: RootState, ban: string): Submission | undefined {
  const submission = selectSuspension(state).submissions[ban];
  if (!submission || submission.state === "done") return submission;
  const isOpen = submission.state === "sending" || submission.mayBeMade;
  return isOpen && tellsOfSuspension(selectWBBData(state), ban) ? MADE : submission;
}

/** `undefined` where the account isn't listed. */
function tellsOfSuspension(services: InternetService[], ban: string): boolean | undefined {
  const account = services.find(({ accountNumber }) => accountNumber === ban);
  return account && ["scheduled", "suspended"].includes(noticeOf(account) ?? "");
}

/** It was confirmed, and the account doesn't tell of it yet. */
export function selectIsSuspensionComing(state: RootState, ban = ""): boolean {
  const submission = selectSuspension(state).submissions[ban];
  return submission?.state === "done" && !submission.isSeen && !tellsOfSuspension(selectWBBData(state), ban);
}

export function noteSuspensionSeen(ban: string): void {
  const submission = getAppSelector(selectSuspension).submissions[ban];
  if (submission?.state === "done" && !submission.isSeen)
    getAppDispatch()(setSubmitSuspension([ban, { ...submission, isSeen: true }]));
}

const submissionOf = (ban: string) => getAppSelector((state) => selectSubmission(state, ban));

/** Rejects when there is no list. That of an earlier visit, perhaps of another home, is gone in any case. */
export async function getSuspensionReasonsList(
  accountNumber: string,
  signal: AbortSignal,
): Promise<ReasonCodeList> {
  const [error, answer] = await fetchSuspensionReasonsList(accountNumber);
  const list = answer && { ...answer, limits: limitsOf(answer) };
  if (!signal.aborted) getAppDispatch()(setReasonCodeList(list));
  if (!list) throw error;
  return list;
}

/** The customer's word, which is good for one submission. */
export function orderSuspension(ban: string): void {
  const earlier = submissionOf(ban);
  if (earlier?.state === "sending") return;
  getAppDispatch()(setSubmitSuspension([ban, { state: "ordered", mayBeMade: earlier?.mayBeMade }]));
}

/** Sends nothing that was not ordered. A second one costs its fee again, so the account is asked before. */
export async function sendSubmitSuspension(request: SuspensionRequest): Promise<void> {
  const ban = request.accountNumber;
  const ordered = submissionOf(ban);
  if (ordered?.state !== "ordered") return;
  const dispatch = getAppDispatch();
  dispatch(setSubmitSuspension([ban, { ...ordered, state: "sending" }]));

  const [error, confirmation] = await sendOrLook({
    name: { thing: `suspension ${ban}`, wish: "suspend" },
    send: () => postSubmitSuspension(request),
    look: fetchInternetServices,
    isMade: (services) => tellsOfSuspension(services, ban),
    // The account tells of it, without the confirmation's words.
    answerOf: (): SuspensionConfirmation => ({}),
    once: true,
    isSlow: true,
  });
  const isUnanswered = !!error && mayHaveArrived(error);
  if (!error || isUnanswered) void realTimeUpdateService.invokeRefresh(UpdateTriggers.SERVICE_SUSPENDED);
  if (error) {
    logger.error("sendSubmitSuspension failed", getErrorCode(error, "SUSPEND"));
    const state = isUnanswered ? "unanswered" : "failed";
    const mayBeMade = isUnanswered || ordered.mayBeMade;
    const reason = failureWords("refused", error);
    const isRefused = failureFate(error) === "refused";
    dispatch(setSubmitSuspension([ban, { state, mayBeMade, reason, isRefused }]));
    return;
  }
  dispatch(setSubmitSuspension([ban, { state: "done", confirmation }]));
}
