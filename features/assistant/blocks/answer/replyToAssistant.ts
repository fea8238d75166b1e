import { sessionValue } from "@quarvel/core/session";
import {
  type ConversationItem,
  ConversationReqType,
  ConversationType,
  getVozidiSelector,
  isAgentSessionActive,
  type SystemItem,
  selectIsAnswering,
  sendMessage,
  sendText,
} from "@quarvel/features/assistant/conversation";
import { realTimeUpdateService } from "@quarvel/frame/pages/real-time-updates";
import type { BlockPayload } from "../records";

const isReplying = sessionValue(() => false);

/** An error, or the service's refusal of what a form sent: the question that was asked still stands. */
const isSetback = ({ response }: SystemItem) => !!response.errorMessage || !!response.metaData?.isRefusal;

/** Whether nothing but setbacks has been said since that answer. */
export function isCurrentAnswer(items: ConversationItem[], id: string): boolean {
  const lastWord = items.findLast(
    (item) =>
      item.id === id ||
      item.type === ConversationType.AGENT ||
      (item.type === ConversationType.SYSTEM && !isSetback(item)),
  );
  return lastWord?.id === id;
}

/** A form's values tell what they are for. */
const isPayment = ({ type, formData }: BlockPayload = {}) =>
  type === "ApplePay" || (Array.isArray(formData) && formData.some((value) => value.case === "payments"));

/** Sends what the customer chose in a block, one question at a time, and tells whether the service took it. */
export async function replyToAssistant(words: string, payload?: BlockPayload): Promise<boolean> {
  if (isReplying.value || getVozidiSelector(selectIsAnswering)) return false;
  isReplying.value = true;
  // A person reads the words of an earlier chip; its record is for the assistant alone.
  const answer = await (isAgentSessionActive()
    ? sendText(words)
    : sendMessage({
        searchTerm: words,
        requestType: ConversationReqType.BLOCK_ANSWER,
        payload,
        isPayment: isPayment(payload),
      })
  ).finally(() => {
    isReplying.value = false;
  });

  // The answer names what the reply has changed, so that other pages show it.
  const trigger = answer?.response.metaData?.refresh;
  if (typeof trigger === "string") void realTimeUpdateService.invokeRefresh(trigger);
  return !!answer && !isSetback(answer);
}
