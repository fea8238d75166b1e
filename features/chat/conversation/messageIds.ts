import { createMessageIds } from "@quarvel/features/dialog";
import { onChatOver } from "./lifetime";
import { chatState } from "./store";
import { currentEntry } from "./transcript";

const ids = createMessageIds();

/** Of messages whose words the customer has typed. */
const typed = new Set<string>();

onChatOver(() => {
  ids.forget();
  typed.clear();
});

type Message = Parameters<typeof ids.idOf>[0];

/** What can change something is pressed only while its entry is the current one. */
export const messageIdOf = ({
  to = currentEntry(chatState().chatTranscript)?.responseId,
  ...message
}: Message) => ids.idOf({ to, ...message });

export function typedMessageId(words: string): string {
  const messageID = messageIdOf({ words });
  typed.add(messageID);
  return messageID;
}

export const isTyped = (messageID: string) => typed.has(messageID);

export const messageAnswered = ids.answered;

export const outcomeOfMessage = ids.outcomeOf;
