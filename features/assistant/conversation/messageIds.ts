import { sessionValue } from "@quarvel/core/session";
import { createMessageIds } from "@quarvel/features/dialog";
import { type ConversationItem, ConversationType } from "./items";
import { isAgentRequest } from "./request";
import { currentChat } from "./state";

/** Those of the open chat. */
export const messageIds = sessionValue(createMessageIds);

type Message = Parameters<typeof messageIds.value.idOf>[0];

/** Neither a failure, nor a question that waits for its answer, nor words that the agent may not have got. */
function wasHeard(item: ConversationItem): boolean {
  if (item.type === ConversationType.USER) return isAgentRequest(item) && !item.failure;
  if (item.type === ConversationType.SYSTEM) return !item.response.errorMessage;
  return item.type === ConversationType.AGENT;
}

/**
 * The list of an earlier answer stays open to a press: after anything else was heard, the same choice is a new one.
 * A form that was filled once pays once, whatever was said since.
 */
export function messageIdOf({ to, ...message }: Message): string {
  const heard = currentChat().items.findLast(wasHeard)?.id;
  return messageIds.value.idOf({ to: message.draft ? to : [to, heard].join(" "), ...message });
}
