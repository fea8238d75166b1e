import { HttpError, isNotSent, mayHaveArrived } from "@quarvel/core/network";
import { isRecord } from "@quarvel/core/utils/pure";
import { ChatExperiment, INACTIVE_CHAT } from "@quarvel/features/chat/wire";
import { chatAction } from "./chatSlice";
import { outcomeOfMessage } from "./messageIds";
import { chatDispatch, isFeatureEnabled } from "./store";

const NETWORK_FAILURES = ["NO-CONNECTION", "NETWORK_TIMEOUT"];

/** All of a failure that may be logged: the body of a refusal can repeat what a form sent. */
export const reasonOf = (error: unknown) => (error instanceof Error ? error.message : "");

export function resetInactiveChat(error: unknown) {
  const body = error instanceof HttpError ? error.error : undefined;
  const isInactive =
    isRecord(body) && body.statusCode === INACTIVE_CHAT.statusCode && body.message === INACTIVE_CHAT.message;
  if (isInactive && isFeatureEnabled(...ChatExperiment.RESET_INACTIVE_CHAT))
    chatDispatch(chatAction.resetChat(true));
}

export function markFailed(messageID: string, error: unknown) {
  const networkIssue = isNotSent(error) || NETWORK_FAILURES.includes(reasonOf(error).toUpperCase());
  const isUnsure = mayHaveArrived(outcomeOfMessage(messageID, error));
  chatDispatch(chatAction.updateFailureChatResponse({ messageID, networkIssue, isUnsure }));
  resetInactiveChat(error);
}
