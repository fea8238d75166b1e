import { CHAT_ROUTES } from "@quarvel/core/config/routes";
import { logger } from "@quarvel/core/logger";
import { failureFate } from "@quarvel/core/network";
import { sendOrLook } from "@quarvel/core/sending";
import { until } from "@quarvel/core/utils/pure";
import type {
  AgentConnectAnswer,
  AgentConnectRequest,
  AgentFrame,
  AgentMessageRequest,
  AgentMessagesAnswer,
  AgentMessagesQuery,
} from "@quarvel/features/chat/wire";
import { currentDeviceToken } from "@quarvel/features/notifications/push";
import { beginPayment } from "@quarvel/features/payments/state";
import { permission } from "@quarvel/platform/permissions";
import {
  awaitPayment,
  getMessageFromLiveAgent,
  isUnableToConnect,
  renderUndeliveredMessages,
  stopGettingMessages,
} from "./agentMessages";
import { invokeAgentEscalationUserEvent } from "./analytics";
import { awaitingAnswer } from "./awaitingAnswer";
import { chatAction } from "./chatSlice";
import { markFailed, reasonOf, resetInactiveChat } from "./failures";
import { chatEndpoints, getFromChat, post, postToChat } from "./host";
import { duringChat, onChatOver } from "./lifetime";
import { outcomeOfMessage } from "./messageIds";
import { chatDispatch, chatState, isEscalated } from "./store";

const CONNECTED = ["200", "802"];

export async function checkNotificationsPermission(): Promise<boolean> {
  const [error, status] = await until(permission.check("notifications"));
  if (error) logger.error("Error in checkNotificationsPermission", reasonOf(error));
  return status === "granted";
}

/** "No message yet" means none. */
const wordsOf = ({ response }: AgentConnectAnswer) => (response === "No message yet" ? "" : response);

/** The first entry of the agent's side, made from the connect call's answer. */
export function getPayLoad(answer: AgentConnectAnswer): AgentFrame {
  const { statusCode, agentName = "", state, waitTime } = answer;
  const { components = [], values = [] } = (answer.components ? answer : answer.agentResponse) ?? {};
  return {
    responseType: "agent",
    agentResponse: {
      response: wordsOf(answer),
      statusCode,
      components,
      values,
    },
    agentName,
    state,
    waitTime,
  };
}

async function connectRequest(): Promise<AgentConnectRequest> {
  const { conversationId, recentAgentResponse } = chatState();
  const [notificationSettingsState, deviceToken] = await duringChat(
    Promise.all([checkNotificationsPermission(), currentDeviceToken()]),
  );
  return {
    conversationId,
    userMessage: "",
    liveAgentData: { ...recentAgentResponse.agentResponse?.agentDetails, intent: recentAgentResponse.intent },
    notificationSettingsState,
    channel: "APP",
    deviceToken: deviceToken || null,
  };
}

/** Whether an agent is there or on the way, as the connect call would have told it. */
async function findAgent(conversationId: string) {
  const query = { conversationId, position: 0 } satisfies AgentMessagesQuery;
  const { data } = await getFromChat<AgentMessagesAnswer>(chatEndpoints.AGENT_ESCALATION, query);
  const { entries = [], state, waitTime } = data;
  const isThere = (entries.at(-1)?.responseType ?? "agentExited") !== "agentExited";
  return { isServed: isThere || state === "queued", data: { statusCode: 200, state, waitTime } };
}

/** A second call would have the customer queue again, so a lost answer is looked for on the agent's side. */
async function callAgent(request: AgentConnectRequest): Promise<AgentConnectAnswer> {
  const { conversationId } = request;
  const [error, answer] = await sendOrLook({
    name: { thing: `agent of chat ${conversationId}`, wish: "connect" },
    send: () => until(postToChat<AgentConnectAnswer>(CHAT_ROUTES.connect, request)),
    look: () => until(findAgent(conversationId)),
    isMade: ({ isServed }) => isServed,
    once: true,
  });
  if (error) throw error;
  return answer.data;
}

async function connect() {
  const request = await connectRequest();
  const answer = await callAgent(request);
  const { statusCode, waitTime } = answer;
  const isConnected = CONNECTED.includes(String(statusCode));
  invokeAgentEscalationUserEvent(chatState().recentAgentResponse, {
    statusCode,
    agentStatusMessage: isConnected ? "AGENT_STATUS_CONNECTING" : "",
    agentWaitTime: waitTime,
  });
  if (isUnableToConnect(statusCode))
    return void chatDispatch(
      chatAction.updateUnableToConnectToLiveAgent({ chatResponse: { ...answer, response: wordsOf(answer) } }),
    );
  if (!isConnected) throw new Error(`Status ${statusCode}`);
  chatDispatch(chatAction.updateLiveAgentEscalationDetails(request));
  chatDispatch(chatAction.updateAgentState(getPayLoad(answer)));
  renderUndeliveredMessages(answer);
  getMessageFromLiveAgent({ isNewAgent: true });
}

let isConnecting = false;

onChatOver(() => {
  isConnecting = false;
});

/** Two answers can offer the hand-over, but the customer stands in one queue. */
export async function handleConnectToLiveAgent() {
  chatDispatch(chatAction.updateInitializeLiveAgentEscalation("false"));
  if (isConnecting || isEscalated()) return;
  isConnecting = true;
  // Positions begin anew: a late answer about the agent before would skip the first words of the next one.
  stopGettingMessages();
  chatDispatch(chatAction.setFailedStep(null));
  try {
    await awaitingAnswer(connect());
  } catch (error) {
    logger.error("agent res erro", reasonOf(error));
    chatDispatch(chatAction.setFailedStep("handOver"));
  }
  isConnecting = false;
}

export const postToAgent = (body: AgentMessageRequest) =>
  postToChat<{ statusCode?: number | string } | undefined>(chatEndpoints.AGENT_ESCALATION, body);

export async function postMessageToLiveAgent(
  body: AgentMessageRequest & { messageID: string },
  shownText = body.userMessage,
): Promise<boolean> {
  const { messageID } = body;
  chatDispatch(chatAction.updateUserMessage({ userMessage: shownText, messageID }));
  getMessageFromLiveAgent();
  try {
    await postToAgent(body);
    // A hold that came meanwhile is older than these words, which end it.
    if (isEscalated()) getMessageFromLiveAgent();
    return true;
  } catch (error) {
    markFailed(messageID, error);
    chatDispatch(chatAction.saveFailedUserMessage({ messageID, messageRequestPayload: body }));
    return false;
  }
}

/** Once the agent has the form, only their words tell whether they have booked it. */
async function postPayment(body: AgentMessageRequest, id: string, amount: string, formId?: string) {
  const end = beginPayment({ id, formId, amount, isWithAgent: true });
  awaitPayment({ id, end });
  const [error] = await until(post(chatEndpoints.AGENT_ESCALATION, body));
  end(error ? failureFate(error) : "unknown");
  if (error) throw error;
}

/** Rejects when the record did not arrive. It is kept nowhere: it may hold a card's number. */
export async function submitFormDataToAgent(
  formData: Record<string, unknown>,
  messageID: string,
  formId?: string,
): Promise<void> {
  const { conversationId } = chatState();
  const { payment_amount: amount } = formData;
  const body = { conversationId, userMessage: "", messageID, formData: { ...formData }, channel: "APP" };
  try {
    await (amount ? duringChat(postPayment(body, messageID, String(amount), formId)) : postToAgent(body));
    getMessageFromLiveAgent();
  } catch (error) {
    resetInactiveChat(error);
    throw outcomeOfMessage(messageID, error);
  }
}

/** The form of that entry is not offered again. */
export function updateFormDisplayed(responseId: string) {
  chatDispatch(chatAction.markFormDisplayed(responseId));
}
