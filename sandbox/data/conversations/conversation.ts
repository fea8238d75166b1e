import { randomUUID } from "node:crypto";
import { maskSecrets } from "@quarvel/core/secrets";
import { own } from "../../frame/guards";
import type { Localized } from "../../frame/language";
import { type GuestCall, refuse } from "../../frame/routes";
import type { AgentTurn } from "./agent/turns";
import { janesThreads } from "./janesThreads";
import type { Subject } from "./subjects";

/** Something that was said, as histories and threads show it. */
export interface Utterance {
  sender: "user" | "bot" | "agent";
  text: string | Localized;
  at: number;
  agentName?: string;
}

export interface Conversation {
  id: string;
  /** A guest's has none, until somebody signs in and goes on with it. */
  userId?: string;
  utterances: Utterance[];
  /** The script that spoke last, and its step that hears the next message first. */
  subject?: Subject;
  step?: string;
  memory: Partial<Record<Subject, Record<string, string | undefined>>>;
  /** What a guest asked for and only a customer may hear. */
  afterSignIn?: Subject;
  /** Everything from the agents' side, also what is still to come. */
  agentTurns: AgentTurn[];
  /** Where the latest hand-over begins among them. */
  handOverPosition: number;
  /** The ids of the messages that reached an agent. */
  heard: Set<string>;
  /** What the bot said to a message, by the message's id. */
  answers: Map<string, unknown>;
  survey?: object;
}

const blank = (id: string, userId?: string, utterances: Utterance[] = []): Conversation => ({
  id,
  userId,
  utterances,
  memory: {},
  agentTurns: [],
  handOverPosition: 0,
  heard: new Set(),
  answers: new Map(),
});

/** Of everybody who has used this browser, the oldest first. */
const allConversations = (call: GuestCall) =>
  call.state("conversations", () =>
    janesThreads(call.now()).map(({ id, utterances }) => blank(id, "jane", utterances)),
  );

/** The caller's conversation of this id. Without an id, or with one that nobody has, it is a new one. */
export function conversationOf(call: GuestCall, id?: string): Conversation {
  const all = allConversations(call);
  const userId = call.customer?.userId;
  const known = all.find((conversation) => conversation.id === id);
  if (known) {
    known.userId ??= userId;
    if (!userId && known.userId) refuse(401, { message: "There is no session" });
    return own(known.userId === userId ? known : undefined);
  }
  const begun = blank(id || randomUUID(), userId);
  all.push(begun);
  return begun;
}

/** A message that is sent again gets the answer that was lost: the conversation has not moved on. */
export function answerOnce<Answer>(
  { answers }: Conversation,
  messageID: string | undefined,
  answer: () => Answer,
): Answer {
  if (messageID && answers.has(messageID)) return answers.get(messageID) as Answer;
  const given = answer();
  if (messageID) answers.set(messageID, given);
  return given;
}

export const hasCustomerSpoken = ({ utterances }: Conversation) =>
  utterances.some(({ sender }) => sender === "user");

/** The conversations in which the customer said something. Nothing is kept for guests. */
export const pastConversations = (call: GuestCall) =>
  allConversations(call).filter(
    (conversation) =>
      call.customer && conversation.userId === call.customer.userId && hasCustomerSpoken(conversation),
  );

export const referenceOf = ({ id }: Conversation) => `ref-${id}`;

/** Keeps the words, without markup and without any card number that was typed among them. */
export function record(conversation: Conversation, utterance: Utterance & { text: string }) {
  const text = maskSecrets(utterance.text.replace(/<[^>]*>/g, " ").replace(/ +/g, " ")).trim();
  if (text) conversation.utterances.push({ ...utterance, text });
}

/** What has been said up to now, in its order and in the caller's language. */
export const saidIn = ({ language, now }: GuestCall, { utterances }: Conversation) =>
  utterances
    .filter(({ at }) => at <= now())
    .sort((one, other) => one.at - other.at)
    .map(({ text, ...rest }) => ({ ...rest, text: typeof text === "string" ? text : text[language] }));
