import { SECOND_MS } from "../../../frame/clock";
import { speaking } from "../../../frame/language";
import type { GuestCall } from "../../../frame/routes";
import { type Conversation, record } from "../conversation";
import { mentions } from "../subjects";
import { answerToForm, asksToPay, formAskedFor } from "./forms";
import { type AgentEvent, type AgentTurn, type AgentWords, paceOf } from "./turns";

const AGENTS = ["Marisol", "Devon"] as const;

/** The chat's agents have forms and can put it on hold. Those of both can pass it on. */
type Service = "chat" | "assistant";

interface AgentMessage {
  text: string;
  /** A message that is sent again comes with the same one. */
  id?: string;
  formData?: Record<string, unknown>;
}

/** After "closed" nobody is at the desk, until the customer speaks of something else. */
export const isDeskClosed = ({ subject }: Conversation) => subject === "closed";

export const closedWords = (call: GuestCall) =>
  speaking(call)(
    "Our agents are away right now. They’re back every day from 7 a.m. to 10 p.m.",
    "Nuestros agentes no están en este momento. Atienden todos los días de 7 a. m. a 10 p. m.",
  );

/** Somebody is there, or on the way. */
export const isHandedOver = ({ agentTurns }: Conversation) => (agentTurns.at(-1)?.kind ?? "left") !== "left";

/** Which agents serve the caller: those for homes, or for lines. */
export const teamOf = ({ customer }: GuestCall) =>
  customer?.accounts.every(({ type }) => type === "broadband") ? "internet" : "wireless";

/** Puts the customer in the queue. An agent who still has the conversation gives it back first. */
export function handOver(call: GuestCall, conversation: Conversation, service: Service) {
  dismissAgent(call, conversation);
  conversation.handOverPosition = conversation.agentTurns.length;
  join(call, conversation, AGENTS[0], service, paceOf(call).queueMs);
}

/** The customer goes: what the agent was about to say is never said. */
export function dismissAgent(call: GuestCall, conversation: Conversation) {
  const now = call.now();
  const agentName = conversation.agentTurns.at(-1)?.agentName ?? "";
  conversation.agentTurns = conversation.agentTurns.filter(({ at }) => at <= now);
  conversation.utterances = conversation.utterances.filter(({ at }) => at <= now);
  if (isHandedOver(conversation)) plan(call, conversation, { kind: "left", agentName });
}

export function tellAgent(
  call: GuestCall,
  conversation: Conversation,
  service: Service,
  message: AgentMessage,
) {
  const { text, id, formData } = message;
  const last = conversation.agentTurns.at(-1);
  if (!last || last.kind === "left" || (!text && !formData) || (id && conversation.heard.has(id))) return;
  if (id) conversation.heard.add(id);
  record(conversation, { sender: "user", text, at: call.now() });

  const say = speaking(call);
  const { agentName } = last;
  const write = (words: AgentWords) => type(call, conversation, agentName, words);
  const then = (kind: "joined" | "transferred" | "held" | "left") =>
    plan(call, conversation, { kind, agentName });

  if (last.kind === "held") then("joined");
  if (formData) return write({ ...answerToForm(call, conversation, formData), offersForms: true });
  if (mentions(text, "bye", "goodbye", "adios")) {
    write({ text: say("Thanks for chatting with us. Take care!", "Gracias por escribirnos. ¡Cuídate!") });
    return then("left");
  }
  if (mentions(text, "transfer", "transferir")) {
    write({
      text: say("A colleague knows more about this. One moment.", "Un colega sabe más de esto. Un momento."),
    });
    // The chat knows no word for it: one agent leaves, and another comes.
    then(service === "chat" ? "left" : "transferred");
    return join(
      call,
      conversation,
      AGENTS.find((name) => name !== agentName) ?? agentName,
      service,
      paceOf(call).typingMs,
    );
  }
  if (service === "assistant") {
    const howToPay = say(
      "I can’t take a payment in this chat. “Make a payment” in the app does it right away.",
      "No puedo recibir pagos en este chat. Con “Hacer un pago”, en la aplicación, pagas enseguida.",
    );
    return write({ text: asksToPay(text) ? howToPay : smallTalk(call, conversation) });
  }
  if (mentions(text, "hold", "espera")) {
    write({
      text: say("Take your time. Write when you’re back.", "Tómate tu tiempo. Escribe cuando vuelvas."),
    });
    return then("held");
  }
  write(formAskedFor(call, conversation, text) ?? { text: smallTalk(call, conversation), offersForms: true });
}

/** What has happened from a position on, and whether the agent is typing what comes next. */
export function agentNews(call: GuestCall, { agentTurns }: Conversation, position: number) {
  const now = call.now();
  const coming = agentTurns.find(({ at }) => at > now);
  return {
    turns: agentTurns.slice(position).filter(({ at }) => at <= now),
    isTyping: coming?.kind === "message",
  };
}

/** How long the queue still takes; 0 once an agent has come. */
export function waitSeconds(call: GuestCall, { agentTurns }: Conversation): number {
  const comesAt = agentTurns.findLast(({ kind }) => kind === "joined")?.at ?? 0;
  return Math.max(0, Math.ceil((comesAt - call.now()) / SECOND_MS));
}

function join(
  call: GuestCall,
  conversation: Conversation,
  agentName: string,
  service: Service,
  afterMs: number,
) {
  const name = call.customer ? ` ${call.customer.firstName}` : "";
  const text = speaking(call)(
    `Hi${name}, I’m ${agentName}. What can I do for you?`,
    `Hola${name}, soy ${agentName}. ¿En qué te puedo ayudar?`,
  );
  plan(call, conversation, { kind: "joined", agentName }, afterMs);
  type(call, conversation, agentName, { text, offersForms: service === "chat" });
}

function type(call: GuestCall, conversation: Conversation, agentName: string, words: AgentWords) {
  const { at } = plan(call, conversation, { kind: "message", agentName, ...words }, paceOf(call).typingMs);
  record(conversation, { sender: "agent", text: words.text, at, agentName });
}

/** An agent does one thing after the other. */
function plan(call: GuestCall, { agentTurns }: Conversation, event: AgentEvent, afterMs = 0): AgentTurn {
  const turn = { ...event, at: Math.max(call.now(), agentTurns.at(-1)?.at ?? 0) + afterMs };
  agentTurns.push(turn);
  return turn;
}

/** Nothing here claims that anything was done. */
const SMALL_TALK = [
  { en: "Thanks, I’m looking at your account now.", es: "Gracias, estoy revisando tu cuenta." },
  { en: "I see. I’ve added that to my notes.", es: "Entiendo. Lo agregué a mis notas." },
  { en: "Thanks for telling me. Is there anything else?", es: "Gracias por contarme. ¿Algo más?" },
];

function smallTalk({ language }: GuestCall, { agentTurns }: Conversation): string {
  const said = agentTurns.filter(
    (turn) => turn.kind === "message" && SMALL_TALK.some((talk) => talk[language] === turn.text),
  );
  return SMALL_TALK[said.length % SMALL_TALK.length]?.[language] ?? "";
}
