/*
 * Ties the response timer to the life of a row and to the conversation. A loading item stands
 * there during the wait, and when it runs out the same search term is sent again silently. A
 * changed answer or place cancels the wait through the effect's clean-up and starts it afresh.
 */
import {
  addConversation,
  ConversationReqType,
  getLoadingConversation,
  removeConversation,
  type SystemItem,
  sendMessage,
  vozidiDispatch,
} from "@quarvel/features/assistant/conversation";
import { useEffect } from "react";
import { memoryOf } from "../answer/useRemembered";
import { setupAdaptiveCardResponseTimer } from "./responseTimer";

/** The timer's own loading item must not count against `isLastItem`. An answer asks again only once. */
export function useResponseTimer({ response, searchTerm }: SystemItem, isLastItem: boolean) {
  useEffect(() => {
    const hasAsked = memoryOf(response, "hasAskedAgain", () => false);
    if (hasAsked.value) return;
    const loading = getLoadingConversation(true);
    return setupAdaptiveCardResponseTimer({
      isLastItem,
      responseTimer: response.responseTimer,
      hasAdaptiveCard: !!response.adaptiveCards?.length,
      onAddLoading: () => vozidiDispatch(addConversation(loading)),
      onRemoveLoading: () => vozidiDispatch(removeConversation(loading.id)),
      onTriggerRequest() {
        // Set before the question goes out and kept with the response, so a row mounted again
        // starts no second timer.
        hasAsked.value = true;
        void sendMessage({ searchTerm, requestType: ConversationReqType.RESPONSE_TIMER, isSilent: true });
      },
    });
  }, [response, searchTerm, isLastItem]);
}
