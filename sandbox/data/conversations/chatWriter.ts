/*
 * Shapes what the bot and the agents say into the answers that the chat's wire types describe. The
 * bot is loaded once, while the module is being imported, and its subjects then feed the welcome.
 * Script answers pass through botAnswer and agents' turns through agentFrame; both put the words
 * into an agentResponse and keep the rest beside it.
 */
import type { AgentConnectAnswer, AgentFrame, AgentResponse, BotAnswer } from "@quarvel/features/chat/wire";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { closedWords } from "./agent/desk";
import { formButtons } from "./agent/forms";
import type { AgentTurn, AgentWords } from "./agent/turns";
import type { ChatAnswer } from "./answers";
import { chips, withCards } from "./chat/cards/write";
import { type Conversation, referenceOf } from "./conversation";
import { loadBot, turnOf } from "./engine";
import { subjectsFor } from "./offered";
import { titlesOf } from "./subjects";

/**
 * The chips carry labels alone, so a tap has to be understood by its words.
 */
const offer = (turn: { isOlder: boolean }, labels: string[]) =>
  withCards(turn, chips(labels.map((label) => ({ labels: label }))));

export const chatBot = await loadBot<ChatAnswer>("chat", {
  // The intent is set here because botAnswer would otherwise report the subject that spoke last.
  notUnderstood: (turn, subjects) => ({
    response: turn.say("I didn’t get that. Is it one of these?", "No te entendí. ¿Es alguno de estos temas?"),
    ...offer(turn, titlesOf(subjectsFor(turn.call, subjects), turn.call.language)),
    intent: "fallback",
  }),
  askToSignIn: ({ say }) => ({
    response: say(
      "Please sign in first, so that I can see your account.",
      "Inicia sesión primero para que pueda ver tu cuenta.",
    ),
  }),
});

export const welcome = (call: GuestCall): ChatAnswer => ({
  response: speaking(call)(
    "I’m Zelvo, Quarvel’s virtual assistant. Ask me a question, or pick a topic.",
    "Soy Zelvo, el asistente virtual de Quarvel. Hazme una pregunta o elige un tema.",
  ),
  ...offer(turnOf(call), titlesOf(subjectsFor(call, chatBot.subjects), call.language)),
  displayType: "topicPicker",
  intent: "welcome",
  // In any later answer it would silence the bot for good.
  jsondata: { welcomeIntro: true },
});

/**
 * The fields named in the pattern go beside agentResponse, and the rest goes into it. A new outer
 * field must be named in both places, or it ends up among the words. The conversation's subject
 * stands in only for an answer without an intent.
 */
export const botAnswer = (
  conversation: Conversation,
  {
    intent = conversation.subject,
    isEscalation,
    jsondata,
    merchantId,
    Amount,
    BanDetermined,
    ...agentResponse
  }: ChatAnswer,
): BotAnswer => ({
  conversationId: conversation.id,
  referenceId: referenceOf(conversation),
  agentResponse: { statusCode: 200, ...agentResponse },
  intent,
  isEscalation,
  jsondata,
  merchantId,
  Amount,
  BanDetermined,
});

/**
 * The status is a string here, but a number inside an agentResponse.
 */
export const queuedAnswer = (call: GuestCall, waitTime: number): AgentConnectAnswer => ({
  statusCode: "200",
  state: "queued",
  response: speaking(call)(
    "You’re next in line. An agent will be right with you.",
    "Eres el siguiente. Un agente te atenderá enseguida.",
  ),
  waitTime,
});

export const closedAnswer = (call: GuestCall): AgentConnectAnswer => ({
  statusCode: "803",
  response: closedWords(call),
});

/**
 * The satisfies clause makes a kind of turn without an entry a compile error, while as const keeps
 * the exact strings.
 */
const RESPONSE_TYPES = {
  joined: "agentConnected",
  message: "agent",
  transferred: "agent",
  held: "asyncAgentHold",
  left: "agentExited",
} as const satisfies Record<AgentTurn["kind"], AgentFrame["responseType"]>;

/**
 * Only a message has words; for other kinds the spread of false adds nothing.
 */
export const agentFrame = (call: GuestCall, turn: AgentTurn): AgentFrame => ({
  responseType: RESPONSE_TYPES[turn.kind],
  agentName: turn.agentName,
  agentResponse: { statusCode: 200, ...(turn.kind === "message" && agentResponse(call, turn)) },
});

function agentResponse(call: GuestCall, { text, form, offersForms, refresh }: AgentWords): AgentResponse {
  // A form goes out alone with its text: refresh and the offered buttons are not looked at.
  if (form) return { response: text, components: [{ componentType: "Form", _key: form, form }] };
  return { response: text, refresh, ...(offersForms && offer(turnOf(call), formButtons(call))) };
}
