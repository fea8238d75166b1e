/*
 * Lets the chat follow the device: the app going to the background or coming back, and the
 * connection being lost or found. `followDevice` subscribes one handler for each and also asks for
 * the connection as it is now. While an agent has the chat, changes of the app's state are posted
 * to them; when the connection returns, messages that failed are sent again. The end of the chat
 * drops the subscriptions and the resend guard, so the next chat can follow anew.
 */
import { until } from "@quarvel/core/utils/pure";
import type { BotAnswer } from "@quarvel/features/chat/wire";
import { type AppState, onAppState } from "@quarvel/platform/app-state";
import { type Connection, connection, onConnection } from "@quarvel/platform/connection";
import { getMessageFromLiveAgent, lookForAgent } from "./agentMessages";
import { chatAction, type FailedMessage } from "./chatSlice";
import { resetInactiveChat } from "./failures";
import { duringChat, onChatOver } from "./lifetime";
import { checkNotificationsPermission, postToAgent } from "./liveAgent";
import { chatDispatch, chatState, isEscalated } from "./store";

const getPayloadForLiveAgent = ({ conversationId, referenceId }: BotAnswer) => ({
  channel: "APP",
  userMessage: "",
  conversationId: conversationId ?? chatState().conversationId,
  referenceId,
  isEscalation: true,
  senderName: "LIVE",
});

/** The agent's desk sends push messages while the app is in the background. */
export async function appStateHandler(appState: AppState) {
  if (appState === "active") lookForAgent();
  const notificationSettingsState = await duringChat(checkNotificationsPermission());
  // Checked after the wait for the permission, so an agent who left meanwhile is told nothing.
  if (appState === "inactive" || !isEscalated()) return;
  const { recentAgentResponse, deviceToken } = chatState();
  const body = { ...getPayloadForLiveAgent(recentAgentResponse), deviceToken, appState };
  await postToAgent({ ...body, notificationSettingsState }).catch(resetInactiveChat);
}

async function resendFailedMessageToLiveAgent({ messageID, messageRequestPayload }: FailedMessage) {
  const [, answer] = await until(postToAgent(messageRequestPayload));
  // A refusal can come as a delivered answer with, say, `statusCode` 500. The message then stays
  // in the failed list.
  if (Number(answer?.data?.statusCode) !== 200) return;
  chatDispatch(chatAction.failedMessageSentToLiveAgent({ messageID }));
  getMessageFromLiveAgent();
}

let isResending = false;

async function resendFailedMessages() {
  if (isResending) return;
  isResending = true;
  // One after the other, so the agent gets them in the order typed.
  for (const message of chatState().failedUserMessagesToLiveAgent)
    await resendFailedMessageToLiveAgent(message);
  isResending = false;
}

export async function connectionHandler({ isConnected }: Pick<Connection, "isConnected">) {
  // Must be read before the dispatch overwrites the old value, or no report would count as a
  // return.
  const isBack = isConnected && !chatState().isNetworkConnected;
  chatDispatch(chatAction.setIsNetworkConnected(isConnected));
  if (isBack) await resendFailedMessages();
}

let subscriptions: (() => void)[] = [];

/** Lasts as long as the chat, also while it is off the screen. */
export function followDevice() {
  if (subscriptions.length > 0) return;
  subscriptions = [onAppState(appStateHandler), onConnection(connectionHandler)];
  void duringChat(connection()).then(connectionHandler);
}

onChatOver(() => {
  for (const unsubscribe of subscriptions) unsubscribe();
  subscriptions = [];
  isResending = false;
});
