/*
 * Turns conversations and agent turns into the records that the app's assistant expects. It also
 * loads the assistant's bot, with the replies for a message it does not understand and for a
 * customer who has to sign in. Answers, thread summaries and agent turns each have their own
 * writer. The notices about waiting, closing and leaving agents share one builder, and the thread
 * dates share one formatter that keeps to the customer's time zone.
 */
import type {
  AgentAnswer,
  AnswerRecord,
  ConversationMeta,
  NotificationType,
  Thread,
  TranscriptAnswer,
} from "@quarvel/features/assistant/conversation";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { closedWords } from "./agent/desk";
import type { AgentTurn } from "./agent/turns";
import type { AssistantAnswer } from "./answers";
import { type Conversation, referenceOf, saidIn } from "./conversation";
import { loadBot } from "./engine";
import { subjectsFor } from "./offered";
import { titlesOf } from "./subjects";

/**
 * Awaited at the top level, so a module that imports this one does not run before the bot is
 * loaded.
 */
export const assistantBot = await loadBot<AssistantAnswer>("assistant", {
  notUnderstood: ({ call, say }, subjects) => ({
    response: say("I didn’t get that. Is it one of these?", "No te entendí. ¿Es alguno de estos temas?"),
    relatedQuestions: titlesOf(subjectsFor(call, subjects), call.language).map((question) => ({ question })),
  }),
  askToSignIn: ({ say }) => ({
    response: say(
      "Please sign in first, so that I can see your account.",
      "Inicia sesión primero para que pueda ver tu cuenta.",
    ),
    signInPrompted: true,
  }),
});

export const idsOf = (conversation: Conversation): ConversationMeta => ({
  conversationId: conversation.id,
  referenceId: referenceOf(conversation),
});

/**
 * `jsondata` and `isEscalation` belong beside the agent's response, not inside it, so they are
 * taken out before the rest is passed on.
 */
export const answerRecord = (
  conversation: Conversation,
  { isEscalation, jsondata, ...agentResponse }: AssistantAnswer,
): AnswerRecord => ({ conversationId: conversation.id, agentResponse, jsondata, isEscalation });

export function threadOf(call: GuestCall, conversation: Conversation): Thread {
  // With nothing said yet, the texts are undefined and both dates fall back to time 0, the start
  // of 1970.
  const said = saidIn(call, conversation);
  return {
    asyncId: conversation.id,
    initialUtterance: said.find(({ sender }) => sender === "user")?.text,
    summary: said.at(-1)?.text,
    isAgentThread: said.some(({ sender }) => sender === "agent"),
    createdDate: stampOf(call, said[0]?.at),
    updatedDate: stampOf(call, said.at(-1)?.at),
  };
}

/** "2027-03-10T16:07:00-05:00", in the customer's time zone: the app shows a time as it is written. */
export function stampOf({ headers }: Pick<GuestCall, "headers">, at = 0): string {
  const write = (timeZone?: string) =>
    new Date(at).toLocaleString("en-US", { timeZone, timeZoneName: "longOffset" });
  let written: string;
  try {
    // An unknown time zone makes `toLocaleString` throw, and the zone comes from a request header.
    // The catch then writes in the server's own zone, as does a missing header.
    written = write(headers["native-tz"]);
  } catch {
    written = write();
  }
  // The text ends in something like "GMT-05:00". At zero offset it is plain "GMT", the pattern
  // finds nothing and "+00:00" steps in.
  const [offset = "+00:00"] = /[+-]\d\d:\d\d$/.exec(written) ?? [];
  // Shifts the time so that its UTC digits read as local ones. 21:07Z relabelled as 21:07-05:00
  // parses as 02:07Z, five hours later; twice the original minus that is 16:07Z. The final Z is
  // then cut off and the real offset put in its place.
  const local = new Date(2 * at - Date.parse(new Date(at).toISOString().replace("Z", offset)));
  return local.toISOString().slice(0, 19) + offset;
}

/**
 * The two lists belong together by position and by key: the component under 0 gets its values
 * under 0.
 */
const notice = (state: NotificationType, message: string): Required<Omit<AgentAnswer, "response">> => ({
  components: [{ 0: "Notification" }],
  values: [{ 0: [{ state, message }] }],
});

export const queuedTurn = (call: GuestCall, waitTime: number): TranscriptAnswer => ({
  state: "QUEUED",
  waitTime,
  agentResponse: notice("AGENT_QUEUED", speaking(call)("You’re next in line", "Eres el siguiente")),
});

export const closedTurn = (call: GuestCall): TranscriptAnswer => ({
  state: "CLOSED",
  disableConnectMeButton: true,
  agentResponse: notice("AGENT_ERROR", closedWords(call)),
});

export function agentTurn(call: GuestCall, turn: AgentTurn): TranscriptAnswer {
  const { agentName } = turn;
  const say = speaking(call);
  switch (turn.kind) {
    case "joined":
      return { state: "ASSIGNED", agentName };
    case "transferred":
      return { state: "TRANSFER", agentName };
    case "message":
      return { state: "ACTIVE", agentName, response: turn.text };
    // Takes every kind not handled above as the agent leaving.
    default: {
      // In English for everybody: the app knows the line and shows its own.
      const { components, values } = notice("AGENT_CLOSED", `${agentName} has left the chat`);
      // The button comes second in both lists and has the key 1 in both. Changing one side alone
      // would part it from its label.
      return {
        state: "CLOSED",
        agentName,
        agentResponse: {
          components: [...components, { 1: "Button" }],
          values: [...values, { 1: [{ 0: say("Connect me again", "Conéctame de nuevo") }] }],
        },
      };
    }
  }
}
