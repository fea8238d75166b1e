import { mayHaveArrived } from "@quarvel/core/network";
import { getErrorStatus } from "@quarvel/core/utils/pure";
import { getErrorConversation, type SystemItem } from "./items";
import { messageIds } from "./messageIds";
import type { ConversationRequest } from "./request";
import { addConversation, setConversationMeta, setTranscriptIndex, vozidiDispatch } from "./state";
import { text } from "./texts";

const LOST_STATUSES = [403, 404, 410];

/** The service no longer knows the conversation, or not as this customer's. */
export const isConversationLost = (error: Error) => LOST_STATUSES.includes(getErrorStatus(error) ?? 0);

/** The next request then begins a conversation, and does not fail the same way. */
export function forgetLostConversation(error: Error): void {
  if (!isConversationLost(error)) return;
  vozidiDispatch(setConversationMeta(undefined));
  vozidiDispatch(setTranscriptIndex(0));
}

export function showFailure(request: ConversationRequest, error: Error): SystemItem | undefined {
  forgetLostConversation(error);
  // The message alone: a refusal's body may quote what was sent.
  const { messageID, payload, payment } = request;
  const item = getErrorConversation(request.searchTerm, request.requestType, new Error(error.message));
  if (!item) return undefined;
  // Whoever is only asked to try again pays twice.
  if (payment && messageID && mayHaveArrived(messageIds.value.outcomeOf(messageID, error)))
    item.response.errorMessage = text("assistantConversation.paymentUnsure");
  const failure = { ...item, messageID, failedRequest: payload ? undefined : request };
  vozidiDispatch(addConversation(failure));
  return failure;
}
