import { createMessageIds } from "@quarvel/features/dialog";
import { onChatOver } from "./lifetime";
import { chatState } from "./store";
import { currentEntry } from "./transcript";

const ids = createMessageIds();

onChatOver(ids.forget);

type Message = Parameters<typeof ids.idOf>[0];

/** What can change something is pressed only while its entry is the current one. */
export const messageIdOf = ({
  to = currentEntry(chatState().chatTranscript)?.responseId,
  ...message
}: Message) => ids.idOf({ to, ...message });

export const messageAnswered = ids.answered;

export const outcomeOfMessage = ids.outcomeOf;
