import { createPoller } from "@quarvel/core/polling";
import { TimeInMs } from "@quarvel/core/utils/pure";
import {
  type AgentConnectAnswer,
  type AgentFrame,
  type AgentMessagesAnswer,
  type AgentMessagesQuery,
  ChatExperiment,
} from "@quarvel/features/chat/wire";
import { announceReply, createLossWatch, tellsOfPayment } from "@quarvel/features/dialog";
import { isPaymentOpen, type PaymentEnd } from "@quarvel/features/payments/state";
import { UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { invokeAgentEscalationAgentTransferScenario } from "./analytics";
import { chatAction } from "./chatSlice";
import { resetInactiveChat } from "./failures";
import { chatEndpoints, chatHost, getFromChat } from "./host";
import { onChatOver } from "./lifetime";
import { chatDispatch, chatState, isEscalated, isFeatureEnabled } from "./store";

const POLL_INTERVAL_MS = 1500;
const LISTENS_ON_MS = TimeInMs.MINUTE;
const NOBODY_THERE = "803";
const UNABLE_TO_CONNECT = ["801", NOBODY_THERE, "804"];

export const isUnableToConnect = (statusCode: unknown) => UNABLE_TO_CONNECT.includes(String(statusCode));

/** Begins when an agent is called, and lasts while one passes the chat on to another. */
class HandOver {
  /** How far the agents' side of the transcript has been read. */
  position = 0;
  /** An agent who answers when there is time has paused, and the customer has said nothing since. */
  isOnHold = false;
  /** The customer's last words. A pause that is heard of soon after them may be older, and about to end. */
  spokenAt = 0;
  /** When the last agent left, or the queue for a colleague was heard of: they may have passed the chat on. */
  passedOnAt?: number;
  isGone = createLossWatch();
}

interface AwaitedPayment {
  id: string;
  end: (end: PaymentEnd) => void;
}

/** Begins anew with each chat, and lasts while the customer goes from the bot to agents and back. */
class Chat {
  handOver = new HandOver();
  /** What was taken from raw records: each poll may bring them again, and so may the call for the next agent. */
  rendered = new Set<string>();
  /** A payment's form has gone to the agent. It may take several words until one tells what came of it. */
  awaitedPayment?: AwaitedPayment;
}

/** All that this module remembers: nothing of it outlives its chat. */
let chat = new Chat();

export function awaitPayment(payment: AwaitedPayment) {
  chat.awaitedPayment = payment;
}

function hearOfChanges(refresh: unknown) {
  // One that was refused is no longer open: what an agent says later is about something else.
  const { awaitedPayment } = chat;
  const payment = awaitedPayment && isPaymentOpen(awaitedPayment.id) ? awaitedPayment : undefined;
  if (payment && tellsOfPayment(refresh)) return payment.end("made");
  announceReply(refresh);
  // The agent may have booked it and said so in words alone.
  if (payment) announceReply(UpdateTriggers.BILL_PAY_STATUS_CHANGED);
}

function addFrame(frame: AgentFrame) {
  chatDispatch(chatAction.updateAgentState(frame));
  if (frame.responseType === "agent") hearOfChanges(frame.agentResponse?.refresh);
  if (frame.responseType === "agentExited") chat.handOver.passedOnAt = Date.now();
  if (frame.state !== "queued") chatHost.value?.onChatMessage?.();
  if (frame.responseType !== "agentConnected") return;
  chat.handOver.passedOnAt = undefined;
  const { recentAgentResponse, waitTime, agentDetails } = chatState();
  const statusCode = frame.agentResponse?.statusCode ?? 200;
  const transfer = { statusCode, agentStatusMessage: "AGENT_STATUS_CONNECTED", agentWaitTime: waitTime };
  invokeAgentEscalationAgentTransferScenario(recentAgentResponse, transfer, agentDetails.agentName);
}

/** What an agent wrote just before leaving comes only in the raw record. */
export function renderUndeliveredMessages(answer: AgentConnectAnswer | AgentMessagesAnswer) {
  const { original, statusCode, agentName = "", state } = answer;
  if (!original?.messages?.some(({ type }) => type === "ParticipantLeft")) return;
  for (const { type, messageType, text, utcTime } of original.messages) {
    const record = `${utcTime} ${text}`;
    if (type !== "Message" || messageType !== "chat" || chat.rendered.has(record)) continue;
    chat.rendered.add(record);
    const agentResponse = { response: text, timestamp: utcTime, statusCode };
    addFrame({ responseType: "agent", agentResponse, agentName, state });
  }
}

async function askAgent(): Promise<AgentMessagesAnswer | undefined> {
  const { conversationId, isNetworkConnected } = chatState();
  if (!isNetworkConnected) return undefined;
  try {
    const query = { conversationId, position: chat.handOver.position } satisfies AgentMessagesQuery;
    const { data } = await getFromChat<AgentMessagesAnswer>(chatEndpoints.AGENT_ESCALATION, query);
    chat.handOver.isGone();
    return data;
  } catch (error) {
    if (isEscalated()) hearRefusal(error);
    return undefined;
  }
}

function hearRefusal(error: unknown) {
  resetInactiveChat(error);
  if (chatState().resetChat) return poller.stop();
  if (!chat.handOver.isGone(error)) return;
  if (chatState().agentDetails.status === "AGENT_STATUS_CONNECTED") addFrame({ responseType: "agentExited" });
  else returnToBot(NOBODY_THERE);
  poller.stop();
}

function returnToBot(statusCode: AgentMessagesAnswer["statusCode"]) {
  chatDispatch(chatAction.updateUnableToConnectToLiveAgent({ chatResponse: { statusCode } }));
  chatHost.value?.onChatMessage?.();
}

function hearAgent(answer: AgentMessagesAnswer | undefined) {
  if (answer) takeNews(answer);
  const { passedOnAt } = chat.handOver;
  const isPassedOn = passedOnAt !== undefined && Date.now() - passedOnAt < TimeInMs.MINUTE;
  if (!isEscalated() && !isPassedOn) poller.stop();
}

function takeNews(answer: AgentMessagesAnswer) {
  const { handOver } = chat;
  const { entries = [], nextPosition = handOver.position, isTyping = false, statusCode } = answer;
  handOver.position = nextPosition;
  // Once an agent has left, the bot has the chat: until the next one comes, all else is about the one before.
  const wasEscalated = isEscalated();
  if (wasEscalated) renderUndeliveredMessages(answer);
  else if (answer.state === "queued") handOver.passedOnAt = Date.now();
  for (const frame of entries) addFrame(frame);
  chatDispatch(chatAction.setAgentIsTyping(isTyping && isEscalated()));
  if (wasEscalated && isEscalated() && isUnableToConnect(statusCode)) returnToBot(statusCode);

  const last = entries.at(-1);
  if (last)
    handOver.isOnHold =
      last.responseType === "asyncAgentHold" && isFeatureEnabled(...ChatExperiment.ASYNC_AGENT);
  const isAwaited = isTyping || Date.now() - handOver.spokenAt < LISTENS_ON_MS;
  if (handOver.isOnHold && !isAwaited) poller.stop();
}

const poller = createPoller({ ask: askAgent, onAnswer: hearAgent, intervalMs: POLL_INTERVAL_MS });

/** Fetches the agent's messages from now on, whether the chat is on the screen or not. Never twice at a time. */
export function getMessageFromLiveAgent({ isNewAgent = false } = {}) {
  if (isNewAgent) chat.handOver = new HandOver();
  chat.handOver.isOnHold = false;
  chat.handOver.spokenAt = Date.now();
  poller.start();
}

/** Asks whether the agent of a chat on hold is back. Without news it is the only question. */
export function lookForAgent() {
  if (chat.handOver.isOnHold) poller.askNow();
}

export const stopGettingMessages = poller.stop;

onChatOver(() => {
  chat = new Chat();
  stopGettingMessages();
});
