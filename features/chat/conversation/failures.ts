/*
 * Sorts failed requests: it marks the customer's message in the transcript with what went wrong
 * and what can be done next, and resets the chat when a refusal says that the chat is inactive.
 * Marking comes first, then the check for inactivity, which callers without a message to mark also
 * use by itself.
 */
import { HttpError, isNotSent, mayHaveArrived } from "@quarvel/core/network";
import { getErrorStatus, isRecord } from "@quarvel/core/utils/pure";
import { ChatExperiment, INACTIVE_CHAT } from "@quarvel/features/chat/wire";
import { mayBeForWords, reasonGiven } from "@quarvel/features/dialog";
import { chatAction } from "./chatSlice";
import { isTyped, outcomeOfMessage } from "./messageIds";
import { chatDispatch, isFeatureEnabled } from "./store";

const NETWORK_FAILURES = ["NO-CONNECTION", "NETWORK_TIMEOUT"];

/** All of a failure that may be logged: the body of a refusal can repeat what a form sent. */
export const reasonOf = (error: unknown) => (error instanceof Error ? error.message : "");

export function resetInactiveChat(error: unknown) {
  const body = error instanceof HttpError ? error.error : undefined;
  // Both the code and the text must match, so another refusal with the same code leaves the chat
  // alone.
  const isInactive =
    isRecord(body) && body.statusCode === INACTIVE_CHAT.statusCode && body.message === INACTIVE_CHAT.message;
  if (isInactive && isFeatureEnabled(...ChatExperiment.RESET_INACTIVE_CHAT))
    chatDispatch(chatAction.resetChat(true));
}

/** The bot may have forgotten the conversation, as overnight. */
export const mayBeExpired = (error: unknown) => [404, 410].includes(getErrorStatus(error) ?? 0);

export function markFailed(messageID: string, error: unknown, { isExpired = false } = {}) {
  // Compared in upper case, so network_timeout counts as well.
  const networkIssue = isNotSent(error) || NETWORK_FAILURES.includes(reasonOf(error).toUpperCase());
  const isUnsure = mayHaveArrived(outcomeOfMessage(messageID, error));
  const canEdit = isTyped(messageID) && mayBeForWords(error);
  const failure = { networkIssue, isUnsure, isExpired, canEdit, reason: reasonGiven(error) };
  chatDispatch(chatAction.updateFailureChatResponse({ messageID, ...failure }));
  resetInactiveChat(error);
}
