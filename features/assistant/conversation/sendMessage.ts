/*
 * Sends the customer's requests and brings what comes back into the chat's state. sendMessage
 * splits by request type: words for an agent and calls for one go to the live agent functions, and
 * the rest to fetchConversationResults, which adds the bubble and a loading item, waits for the
 * reply, and then puts an answer or a failure in place of the loading item. sendText chooses the
 * request type from the items and the resumed flag, so both must still be as they were before the
 * new message. sendAgain and editAgain start from an item in the chat and do nothing once it has
 * gone.
 */
import { logger } from "@quarvel/core/logger";
import { getErrorCode } from "@quarvel/core/network";
import { returnWords, sendReply } from "@quarvel/features/dialog";
import { AnalyticsEvtCode, vozidiFormResponse } from "./analytics";
import { type AnswerRecord, type ConversationMeta, getChatFlowIndicatorFromIntent } from "./answer";
import { askQuestion } from "./assistantService";
import { draft } from "./chatSession";
import { getChatAPISignal } from "./chatSignal";
import { showFailure } from "./failures";
import {
  ConversationType,
  getLoadingConversation,
  getSystemConversation,
  getUserConversation,
  type SystemItem,
  type UserItem,
} from "./items";
import { connectToLiveAgent, isAgentSessionActive, postMessageToLiveAgent } from "./liveAgent";
import { messageIdOf, messageIds } from "./messageIds";
import {
  ConversationReqType,
  type ConversationRequest,
  isAgentRequest,
  isConnectToAgentRequest,
} from "./request";
import {
  addConversation,
  currentChat,
  customerWrote,
  vozidiDispatch as dispatch,
  removeConversation,
  removeMessage,
  setConversationMeta,
  setConversationRequest,
  setIsChatActive,
} from "./state";

/** The one way to the assistant and the agent. For a question it answers with the item that it added: answer or error. */
export async function sendMessage(request: ConversationRequest): Promise<SystemItem | undefined> {
  dispatch(setIsChatActive(true));
  if (isAgentRequest(request)) await postMessageToLiveAgent(request);
  else if (isConnectToAgentRequest(request)) await connectToLiveAgent(request);
  else return fetchConversationResults(request, getChatAPISignal());
  return undefined;
}

/** What the customer typed or spoke goes to whoever they are talking to. */
export function sendText(searchTerm: string, messageID?: string): Promise<SystemItem | undefined> {
  // Chosen before customerWrote, which clears the resumed flag that both functions read. In the
  // other order, the first message after a return would never be sent as a resuming one.
  const requestType = isAgentSessionActive() ? typeForAgent() : typeForAssistant();
  dispatch(customerWrote());
  return sendMessage({ searchTerm, requestType, messageID });
}

const customersItems = () => currentChat().items.filter((item) => item.type === ConversationType.USER);

function typeForAgent(): ConversationReqType {
  // Decided by the customer's items alone: until one of them was meant for an agent, the next is
  // the first, even in a resumed chat.
  if (!customersItems().some(isAgentRequest)) return ConversationReqType.FIRST_USER_MESSAGE_TO_AGENT;
  return currentChat().isResumed
    ? ConversationReqType.RESUME_USER_MESSAGE_TO_AGENT
    : ConversationReqType.USER_MESSAGE_TO_AGENT;
}

function typeForAssistant(): ConversationReqType {
  const written = customersItems();
  // In a new chat the types run QUESTION, FIRST_FOLLOW_UP, then FOLLOW_UP. Silent requests leave
  // no customer item and so do not count.
  if (written.length === 0) return ConversationReqType.QUESTION;
  if (currentChat().isResumed) return ConversationReqType.FIRST_RESUME_FOLLOW_UP;
  // The ending matches FOLLOW_UP, FIRST_FOLLOW_UP and FIRST_RESUME_FOLLOW_UP alike.
  const hasFollowedUp = written.some(({ requestType }) =>
    requestType.endsWith(ConversationReqType.FOLLOW_UP),
  );
  return hasFollowedUp ? ConversationReqType.FOLLOW_UP : ConversationReqType.FIRST_FOLLOW_UP;
}

/** Sends what a link or a block has left in the store, once. */
export function sendPendingRequest(): void {
  const { request } = currentChat();
  if (!request) return;
  // Cleared before sending, so that a second call finds nothing to send.
  dispatch(setConversationRequest(undefined));
  void sendMessage(request);
}

/** Repeats what failed: an error item's request, or a message that the agent did not get. */
export async function sendAgain(item: SystemItem | UserItem): Promise<void> {
  // Gone after the first of two taps.
  if (!currentChat().items.some(({ id }) => id === item.id)) return;
  if (item.type === ConversationType.USER) {
    // Removed first, so that the failed message does not count when sendText chooses the type
    // anew. The agent may have come or gone since, but the messageID stays the same.
    dispatch(removeConversation(item.id));
    await sendText(item.searchTerm, item.messageID);
  } else if (item.failedRequest) {
    dispatch(removeConversation(item.id));
    await sendMessage(item.failedRequest);
  }
}

/** Refused words return to the field. Their bubble goes, and with it the word of the failure. */
export function editAgain({ id, messageID = "", searchTerm }: SystemItem | UserItem): void {
  if (!currentChat().items.some((item) => item.id === id)) return;
  returnWords(draft, searchTerm);
  dispatch(removeMessage(messageID));
}

const FOLLOW_UP_CODES: Partial<Record<ConversationReqType, string>> = {
  FIRST_FOLLOW_UP: AnalyticsEvtCode.CHAT_DIALOGUE_START_SUBMIT,
  FIRST_RESUME_FOLLOW_UP: AnalyticsEvtCode.CHAT_DIALOGUE_RESUME_SUBMIT,
};

/** An answer seldom names the reference that the open conversation has got. */
function metaOf({ referenceId }: AnswerRecord, conversationId: string): ConversationMeta {
  const { meta } = currentChat();
  // The known reference holds only for the same conversation. An answer that opens another one
  // without naming a reference starts with an empty one.
  const known = meta?.conversationId === conversationId ? meta.referenceId : "";
  return { conversationId, referenceId: referenceId ?? known };
}

async function fetchConversationResults(
  request: ConversationRequest,
  signal: AbortSignal,
): Promise<SystemItem | undefined> {
  const { searchTerm, requestType, additionalParams, payload, payment, displayText = searchTerm } = request;
  const { messageID = messageIdOf({ words: searchTerm, payload }) } = request;
  // Must come before the new bubble is added, since it removes every item with this id and would
  // take that bubble too.
  dispatch(removeMessage(messageID));
  if (!request.isSilent) dispatch(addConversation(getUserConversation(displayText, requestType, messageID)));
  const loading = getLoadingConversation();
  dispatch(addConversation(loading));

  // Read before the wait, so the question carries the conversation that was open when it was
  // asked.
  const { meta, analyticsData } = currentChat();
  const { conversationId } = meta ?? {};
  const question = {
    searchTerm,
    requestType,
    additionalParams,
    payload,
    messageID,
    conversationId,
    analyticsData,
  };
  const askedAt = Date.now();
  const [error, answer] = await sendReply({
    messageID,
    payment,
    // Whoever ends the chat means its words: a payment that has left must arrive.
    send: () => askQuestion(question, payment ? undefined : signal),
    refreshOf: ({ jsondata }) => jsondata?.refresh,
  });
  // Done before the outcome is looked at, so that the loading item goes after an answer, an error
  // and an abort alike.
  dispatch(removeConversation(loading.id));
  // The signal is the one taken when the request began. A payment is not cut off by it, but once
  // the chat has ended its answer is not shown either.
  if (signal.aborted) return undefined;
  if (error) {
    logger.error("fetchConversationResults failed", getErrorCode(error, "VOZIDI"));
    return showFailure({ ...request, messageID }, error);
  }
  messageIds.value.answered(messageID);

  if (answer.conversationId) dispatch(setConversationMeta(metaOf(answer, answer.conversationId)));
  // The time is taken before sending, so the item tells when the question was asked, not when the
  // answer came.
  const item = { ...getSystemConversation(searchTerm, requestType, answer, additionalParams), askedAt };
  dispatch(addConversation(item));

  const eventCode = FOLLOW_UP_CODES[requestType];
  if (eventCode)
    vozidiFormResponse(eventCode, {
      ...analyticsData,
      chatFlowIndicator: getChatFlowIndicatorFromIntent(item.response.chatIntent),
    });
  // Not awaited: the caller gets the answer's item without waiting for the agent.
  if (answer.isEscalation) void connectToLiveAgent({ lob: answer.jsondata?.lob });
  return item;
}
