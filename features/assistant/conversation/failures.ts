import { mayHaveArrived } from "@quarvel/core/network";
import { isConversationLost, mayBeForWords, reasonGiven } from "@quarvel/features/dialog";
import { getErrorConversation, type SystemItem } from "./items";
import { messageIds } from "./messageIds";
import { type ConversationRequest, isTypedRequest } from "./request";
import { addConversation, setConversationMeta, setTranscriptIndex, vozidiDispatch } from "./state";
import { text } from "./texts";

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
  item.response.errorMessage = reasonGiven(error) ?? item.response.errorMessage;
  // Whoever is only asked to try again pays twice.
  if (payment && messageID && mayHaveArrived(messageIds.value.outcomeOf(messageID, error)))
    item.response.errorMessage = text("assistantConversation.paymentUnsure");
  const canEdit = isTypedRequest(request) && mayBeForWords(error);
  const failure = { ...item, messageID, failedRequest: payload ? undefined : request, canEdit };
  vozidiDispatch(addConversation(failure));
  return failure;
}
