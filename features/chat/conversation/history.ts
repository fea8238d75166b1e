/*
 * Brings earlier conversation into the transcript page by page. The first fetch stores what comes
 * back and notes whether an older page is on offer; a later scroll reads that note, marks itself
 * as loading, appends the page and moves the note on or clears it. The scroll state in the store
 * thus decides whether a scroll sends a request.
 */
import { CHAT_ROUTES } from "@quarvel/core/config/routes";
import { logger } from "@quarvel/core/logger";
import type { HistoryAnswer } from "@quarvel/features/chat/wire";
import { chatAction } from "./chatSlice";
import { reasonOf, resetInactiveChat } from "./failures";
import { getFromChat } from "./host";
import { chatDispatch, chatState } from "./store";

async function askHistory(conversationId: string, page?: number) {
  const path = `${CHAT_ROUTES.history}/${encodeURIComponent(conversationId)}`;
  const { data } = await getFromChat<HistoryAnswer | undefined>(path, { loadPrevConv: true, page });
  // An answer without messages counts as no history, so callers need only one check.
  return data?.response?.conversation?.length ? data : undefined;
}

const offerPage = (nextPage: number | undefined) =>
  chatDispatch(chatAction.setAsyncScroll({ isScrollEligible: true, nextPage, isLoading: false }));

export async function fetchChatHistory(conversationId: string) {
  try {
    const history = await askHistory(conversationId);
    if (!history) return;
    chatDispatch(chatAction.updateChatHistoryResponse({ chatHistoryResponse: history }));
    if (history.isScrollEligible) offerPage(history.currentIndex);
    else if (history.disableScroll) chatDispatch(chatAction.resetAsyncScroll());
  } catch (error) {
    logger.error("error in fetchChatHistory", reasonOf(error));
    // The bot says that the earlier chats are there. Those that are would come twice.
    if (!chatState().chatTranscript.some(({ isChatHistory }) => isChatHistory)) offerPage(undefined);
  }
}

/** Loads the next older page, if there is one and it is not on its way. */
export async function fetchHistoryOnScroll() {
  const { asyncChat, conversationId } = chatState();
  if (!asyncChat.isScrollEligible || asyncChat.isLoading) return;
  // Set before the request, so a second scroll event stops at the check above.
  chatDispatch(chatAction.setAsyncScroll({ ...asyncChat, isLoading: true }));
  try {
    const history = await askHistory(conversationId, asyncChat.nextPage);
    if (history)
      chatDispatch(
        chatAction.updateChatHistoryResponse({ chatHistoryResponse: history, meta: { append: true } }),
      );
    // A missing index or disableScroll ends the paging; an index of 0 is still offered.
    if (history?.currentIndex == null || history.disableScroll) chatDispatch(chatAction.resetAsyncScroll());
    else offerPage(history.currentIndex);
  } catch (error) {
    logger.error("Error in fetchHistoryOnScroll method", reasonOf(error));
    // Puts back the state from before the request, with isLoading false, so the same page can be
    // asked for again.
    chatDispatch(chatAction.setAsyncScroll(asyncChat));
    resetInactiveChat(error);
  }
}
