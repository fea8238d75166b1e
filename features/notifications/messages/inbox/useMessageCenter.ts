import { isServerErrorStatusCode, isSuccessStatusCode } from "@quarvel/core/network";
import { getAppSelector, useAfterReturn, useAppSelector } from "@quarvel/core/store";
import { isEmpty } from "@quarvel/core/utils/pure";
import { useCallback, useEffect, useRef, useState } from "react";
import { reportRetry } from "../analytics";
import { reportOutcome, resetErrorCounter } from "../errorToasts";
import { hasTexts, initialLoadFlow, loadExtendedData, type RequestStatus, reloadAll } from "../loading";
import { selectExtendedData, selectMessages, selectMessagesAnswer } from "../state";

export const MessageCenterScreenState = {
  FULL_SCREEN_LOADING: "fullScreenLoading",
  ERROR: "error",
  SUCCESS: "success",
  WARN: "warn",
} as const;
export type MessageCenterScreenState =
  (typeof MessageCenterScreenState)[keyof typeof MessageCenterScreenState];

const { FULL_SCREEN_LOADING, ERROR, SUCCESS, WARN } = MessageCenterScreenState;

/** A server error may pass; after this many tries it counts as lasting. */
const MOST_WARNINGS = 2;

/** Nothing has answered, as without a connection, which comes back. */
const isUnanswered = (status: RequestStatus) => status === "FETCH_ERROR";

const isSuccess = (status: RequestStatus) => isSuccessStatusCode(Number(status));

/** The first of the two requests that failed decides. */
const getStatusCodeToHandle = (ofMessages: RequestStatus, ofExtendedData: RequestStatus) =>
  isSuccess(ofMessages) ? ofExtendedData : ofMessages;

interface Attempt {
  state: MessageCenterScreenState;
  /** Of the request that failed. */
  status?: RequestStatus;
  /** The texts and reports came, whatever they hold. */
  hasExtendedData?: boolean;
}

/** Loads messages and texts for one visit of the inbox, and tells which face it shows. */
export function useMessageCenter() {
  const answer = useAppSelector(selectMessagesAnswer);
  const texts = useAppSelector(selectExtendedData)?.texts ?? {};
  const [attempt, setAttempt] = useState<Attempt>({ state: FULL_SCREEN_LOADING });
  const warnings = useRef(0);
  const messagesStatus = useRef<RequestStatus>("");

  const load = useCallback(async (ofMessages: Promise<RequestStatus> | RequestStatus) => {
    const statuses = await Promise.all([ofMessages, loadExtendedData()]);
    [messagesStatus.current] = statuses;
    const status = getStatusCodeToHandle(...statuses);
    if (isSuccess(status)) return setAttempt({ state: SUCCESS });
    if (getAppSelector(selectMessages) && hasTexts()) {
      reportOutcome(status, "reload");
      return setAttempt({ state: SUCCESS });
    }
    const mayPass = isServerErrorStatusCode(Number(status)) && warnings.current++ < MOST_WARNINGS;
    const isWarning = isUnanswered(status) || mayPass;
    setAttempt({ state: isWarning ? WARN : ERROR, status, hasExtendedData: isSuccess(statuses[1]) });
  }, []);

  useEffect(() => {
    resetErrorCounter();
    void load(initialLoadFlow());
  }, [load]);
  // Nobody polls while the inbox is in front.
  useAfterReturn(() => void load(reloadAll()));

  function retryError() {
    reportRetry();
    setAttempt({ state: FULL_SCREEN_LOADING });
    void load(isSuccess(messagesStatus.current) ? messagesStatus.current : reloadAll());
  }

  const isLoading = attempt.state === FULL_SCREEN_LOADING;
  return {
    // What is known stays on screen, whatever becomes of later requests.
    screenState: answer?.messages && !isEmpty(texts) ? SUCCESS : attempt.state,
    failedStatus: attempt.status,
    hasExtendedData: attempt.hasExtendedData,
    isFetchingAllData: isLoading && answer?.hasMoreMessages === true,
    retryError,
  };
}
