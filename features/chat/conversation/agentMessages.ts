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
const NOBODY_THERE = "803";
const UNABLE_TO_CONNECT = ["801", NOBODY_THERE, "804"];

export const isUnableToConnect = (statusCode: unknown) => UNABLE_TO_CONNECT.includes(String(statusCode));

/** How far the agent's side of the transcript has been read. */
let position = 0;

/** An agent who answers when there is time has paused, and the customer has said nothing since. */
let isOnHold = false;

/** The customer's last words. A pause that is heard of soon after them may be older, and about to end. */
let spokenAt = 0;
const LISTENS_ON_MS = TimeInMs.MINUTE;

/** When the last agent left, or the queue for a colleague was heard of: they may have passed the chat on. */
let passedOnAt: number | undefined;

/** What was taken from raw records: each poll may bring them again. */
const rendered = new Set<string>();

const isGone = createLossWatch();

interface AwaitedPayment {
  id: string;
  end: (end: PaymentEnd) => void;
}

/** A payment's form has gone to the agent. It may take several words until one tells what came of it. */
let awaitedPayment: AwaitedPayment | undefined;

export function awaitPayment(payment: AwaitedPayment) {
  awaitedPayment = payment;
}

function hearOfChanges(refresh: unknown) {
  // One that was refused is no longer open: what an agent says later is about something else.
  const payment = awaitedPayment && isPaymentOpen(awaitedPayment.id) ? awaitedPayment : undefined;
  if (payment && tellsOfPayment(refresh)) return payment.end("made");
  announceReply(refresh);
  // The agent may have booked it and said so in words alone.
  if (payment) announceReply(UpdateTriggers.BILL_PAY_STATUS_CHANGED);
}

function addFrame(frame: AgentFrame) {
  chatDispatch(chatAction.updateAgentState(frame));
  if (frame.responseType === "agent") hearOfChanges(frame.agentResponse?.refresh);
  if (frame.responseType === "agentExited") passedOnAt = Date.now();
  if (frame.state !== "queued") chatHost.value?.onChatMessage?.();
  if (frame.responseType !== "agentConnected") return;
  passedOnAt = undefined;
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
    if (type !== "Message" || messageType !== "chat" || rendered.has(record)) continue;
    rendered.add(record);
    const agentResponse = { response: text, timestamp: utcTime, statusCode };
    addFrame({ responseType: "agent", agentResponse, agentName, state });
  }
}

async function askAgent(): Promise<AgentMessagesAnswer | undefined> {
  const { conversationId, isNetworkConnected } = chatState();
  if (!isNetworkConnected) return undefined;
  try {
    const query = { conversationId, position } satisfies AgentMessagesQuery;
    const { data } = await getFromChat<AgentMessagesAnswer>(chatEndpoints.AGENT_ESCALATION, query);
    isGone();
    return data;
  } catch (error) {
    if (isEscalated()) hearRefusal(error);
    return undefined;
  }
}

function hearRefusal(error: unknown) {
  resetInactiveChat(error);
  if (chatState().resetChat) return poller.stop();
  if (!isGone(error)) return;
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
  const isPassedOn = passedOnAt !== undefined && Date.now() - passedOnAt < TimeInMs.MINUTE;
  if (!isEscalated() && !isPassedOn) poller.stop();
}

function takeNews(answer: AgentMessagesAnswer) {
  const { entries = [], nextPosition = position, isTyping = false, statusCode } = answer;
  position = nextPosition;
  // Once an agent has left, the bot has the chat: until the next one comes, all else is about the one before.
  const wasEscalated = isEscalated();
  if (wasEscalated) renderUndeliveredMessages(answer);
  else if (answer.state === "queued") passedOnAt = Date.now();
  for (const frame of entries) addFrame(frame);
  chatDispatch(chatAction.setAgentIsTyping(isTyping && isEscalated()));
  if (wasEscalated && isEscalated() && isUnableToConnect(statusCode)) returnToBot(statusCode);

  const last = entries.at(-1);
  if (last)
    isOnHold = last.responseType === "asyncAgentHold" && isFeatureEnabled(...ChatExperiment.ASYNC_AGENT);
  const isAwaited = isTyping || Date.now() - spokenAt < LISTENS_ON_MS;
  if (isOnHold && !isAwaited) poller.stop();
}

const poller = createPoller({ ask: askAgent, onAnswer: hearAgent, intervalMs: POLL_INTERVAL_MS });

/** Fetches the agent's messages from now on, whether the chat is on the screen or not. Never twice at a time. */
export function getMessageFromLiveAgent({ isNewAgent = false } = {}) {
  if (isNewAgent) {
    position = 0;
    passedOnAt = undefined;
    isGone();
  }
  isOnHold = false;
  spokenAt = Date.now();
  poller.start();
}

/** Asks whether the agent of a chat on hold is back. Without news it is the only question. */
export function lookForAgent() {
  if (isOnHold) poller.askNow();
}

export const stopGettingMessages = poller.stop;

onChatOver(() => {
  awaitedPayment = undefined;
  isOnHold = false;
  passedOnAt = undefined;
  rendered.clear();
  isGone();
  stopGettingMessages();
});
