import type { AgentFrame, BotAnswer } from "@quarvel/features/chat/wire";

/** One row of the chat: the customer's message, the bot's answer or something from the agent's side. */
export interface TranscriptEntry extends BotAnswer {
  /** The entry's own key: it stays when queue entries are replaced and older history is put in front. */
  responseId: string;
  responseType: AgentFrame["responseType"] | "user";
  timestamp: Date;
  agentName?: string;
  /** The agent answers when there is time. */
  isAgentAsync?: boolean;
  state?: string;
  waitTime?: number;
  /** By the phone's clock, when the bot was asked or the agent's words came: the amounts in them are as old. */
  askedAt?: number;
  isChatHistory?: boolean;
  /** The agent's form in it was sent or cancelled. */
  formDisplayed?: boolean;

  userMessage?: string;
  messageID?: string;
  hasError?: boolean;
  /** Its answer was lost: nobody knows whether it was heard. */
  isUnsure?: boolean;
  networkIssue?: boolean;
  /** The bot may no longer know the chat. */
  isExpired?: boolean;
  /** Typed words that were refused: the same ones may be refused again. */
  canEdit?: boolean;
  /** Why it was refused, if the service says so. */
  reason?: string;
}

export type MessageFailure = Pick<
  TranscriptEntry,
  "networkIssue" | "isUnsure" | "isExpired" | "canEdit" | "reason"
>;

/** The entry to which the customer can still reply: the last, but for messages that never arrived. */
export const currentEntry = (transcript: TranscriptEntry[]) =>
  transcript.findLast((entry) => !entry.hasError);

/** The texts of an entry's bubbles. */
export const textsOf = ({ agentResponse }: Pick<TranscriptEntry, "agentResponse">): string[] =>
  [agentResponse?.response].flat().filter((text): text is string => typeof text === "string" && text !== "");
