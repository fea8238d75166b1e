import { sessionValue } from "@quarvel/core/session";
import {
  type ConversationItem,
  ConversationReqType,
  ConversationType,
  getChatAPISignal,
  getVozidiSelector,
  isAgentSessionActive,
  isChatDecision,
  messageIdOf,
  type SystemItem,
  selectIsAnswering,
  sendMessage,
  sendText,
} from "@quarvel/features/assistant/conversation";
import type { BlockPayload } from "../records";
import type { ReplyOutcome, SentForm } from "./AnswerContext";

/** The chat in which a reply is under way: a payment can outlast the one that it was made in. */
const replyingIn = sessionValue<AbortSignal | undefined>(() => undefined);

/** An error, or the service's refusal of what a form sent: the question that was asked still stands. */
const isSetback = ({ response }: SystemItem) => !!response.errorMessage || !!response.metaData?.isRefusal;

/** Whether nothing but setbacks has been said since that answer. Which chat is to go on is the app's own question. */
export function isCurrentAnswer(items: ConversationItem[], id: string): boolean {
  const lastWord = items.findLast(
    (item) =>
      item.id === id ||
      item.type === ConversationType.AGENT ||
      (item.type === ConversationType.SYSTEM && !isSetback(item) && !isChatDecision(item)),
  );
  return lastWord?.id === id;
}

/** Sends what the customer chose in an answer, one question at a time, and tells whether the service took it. */
export async function replyToAssistant(
  to: string,
  words: string,
  payload?: BlockPayload,
  { draft, button, payment }: Partial<SentForm> = {},
): Promise<ReplyOutcome> {
  const chat = getChatAPISignal();
  if (replyingIn.value === chat || getVozidiSelector(selectIsAnswering)) return "unsent";
  replyingIn.value = chat;
  // A person reads the words of an earlier chip; its record is for the assistant alone.
  const answer = await (isAgentSessionActive()
    ? sendText(words)
    : sendMessage({
        searchTerm: words,
        requestType: ConversationReqType.BLOCK_ANSWER,
        payload,
        payment,
        messageID: messageIdOf({ to, words, payload, draft, button }),
      })
  ).finally(() => {
    if (replyingIn.value === chat) replyingIn.value = undefined;
  });
  if (!answer || answer.response.errorMessage) return "failed";
  return isSetback(answer) ? "refused" : "taken";
}
