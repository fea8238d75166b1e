import { featureFlagsManager } from "@quarvel/core/flags";
import { Tempo } from "@quarvel/core/utils/pure";
import { getAgentConversation } from "./agentTurns";
import { type ConversationMeta, getCustomChatMessage } from "./answer";
import { type ConversationItem, getSystemConversation, getUserConversation } from "./items";
import { ConversationReqType } from "./request";
import type { TranscriptAnswer } from "./transcript";

/** A past conversation. */
export interface Thread {
  asyncId: string;
  initialUtterance?: string;
  summary?: string;
  isAgentThread: boolean;
  /** With a zone offset. */
  createdDate: string;
  updatedDate: string;
}

export interface HistoryItem extends Omit<Thread, "initialUtterance"> {
  id: string;
  title: string;
}

interface ThreadMessage {
  sender: "user" | "assistant" | "agent";
  agentName?: string;
  text: string;
  timestamp?: string | number;
}

export interface ThreadRecord extends ConversationMeta {
  messages: ThreadMessage[];
  /** An agent is there or on the way: a turn as the call for one is answered with. The next one comes after `messages`. */
  agent?: TranscriptAnswer;
}

const MIN_PAGE_SIZE = 3;

/** Without "view all", a thread takes its row. */
export const getThreadsHistoryDefaultPageSize = (): number =>
  featureFlagsManager.getFeatureFlag("SVC_ENABLE_VOZIDI_CONVERSATION_HISTORY_VIEW_ALL")
    ? MIN_PAGE_SIZE
    : MIN_PAGE_SIZE + 1;

export const mapThreadsToHistoryItems = (threads: Thread[]): HistoryItem[] =>
  threads.map(({ initialUtterance, ...thread }) => ({
    ...thread,
    id: thread.asyncId,
    title: initialUtterance?.trim() || thread.summary || "",
  }));

const ZONE_OFFSET = /(T[\d:.]+)(?:Z|[+-]\d\d:?\d\d)$/;

/** The time as it is written, in the zone that the text names. */
export function formatTimestamp(timestamp?: string): string | undefined {
  if (!timestamp) return undefined;
  const time = Tempo.utc(timestamp.replace(ZONE_OFFSET, "$1"));
  return time.isValid() ? time.format("MM.DD.YYYY h:mma") : undefined;
}

/** A thread keeps the words alone: its forms and buttons belong to their day. */
export function itemsOfThread({ messages }: ThreadRecord): ConversationItem[] {
  const { FOLLOW_UP } = ConversationReqType;
  return messages.flatMap(({ sender, agentName, text }): ConversationItem | [] => {
    if (sender === "user") return getUserConversation(text, FOLLOW_UP);
    if (sender === "agent") return getAgentConversation({ response: text, agentName }) ?? [];
    return getSystemConversation("", FOLLOW_UP, getCustomChatMessage(text));
  });
}
