import { CHAT_ROUTES } from "@quarvel/core/config/routes";
import { mayHaveArrived } from "@quarvel/core/network";
import { until } from "@quarvel/core/utils/pure";
import type { SurveyAnswer, SurveyRecord, SurveyRequest } from "@quarvel/features/chat/wire";
import { lookForAgent, stopGettingMessages } from "./agentMessages";
import { triggerChatLeaveAdobeEvent } from "./analytics";
import { postMessageToBot } from "./bot";
import { chatAction } from "./chatSlice";
import { followDevice } from "./device";
import { chatHost, postToChat } from "./host";
import { dropChat } from "./lifetime";
import { markResumed } from "./replies";
import { chatDispatch, chatState } from "./store";

export function endChat() {
  dropChat();
  chatDispatch(chatAction.clearChatData());
}

/** Begins a new conversation, whatever there was before. */
export async function startChat() {
  const { muted, slidAssocAccts } = chatState();
  endChat();
  chatDispatch(chatAction.setMuted(muted));
  chatDispatch(chatAction.updateSlidAssocAccts(slidAssocAccts));
  chatDispatch(chatAction.setChatInitializing(true));
  followDevice();
  const routeName = chatHost.value?.deepLinkParams?.params?.routeName;
  const hasArrived = await postMessageToBot({ requestMessage: "", initialMessage: true, routeName });
  if (!hasArrived) chatDispatch(chatAction.setFailedStep("start"));
  chatDispatch(chatAction.setChatInitializing(false));
}

/** The chat comes on the screen: a running one goes on. */
export function openChat() {
  const { chatInProgress, failedStep, isEndChatSession } = chatState();
  if (!chatInProgress || failedStep === "start" || isEndChatSession) return void startChat();
  markResumed();
  lookForAgent();
}

/** Without a record it is the exit. Answers whether the call arrived, or may have. */
export async function surveyAndExitApiCall(record?: SurveyRecord & { stayPut?: boolean }): Promise<boolean> {
  const body: SurveyRequest = { ...record, conversationId: chatState().conversationId, channel: "APP" };
  chatDispatch(chatAction.setFailedStep(null));
  const [error, answer] = await until(postToChat<SurveyAnswer>(CHAT_ROUTES.survey, body));
  if (!error) {
    const chatResponse = { ...answer.data, stayPut: body.stayPut };
    chatDispatch(chatAction.surveySuccessChatResponse({ chatResponse }));
    return true;
  }
  // A second survey would count twice.
  if (mayHaveArrived(error)) return true;
  chatDispatch(chatAction.surveyFailureChatResponse());
  return false;
}

export function finishChat() {
  chatDispatch(chatAction.surveySuccessChatResponse({ chatResponse: { isEndChatSession: true } }));
}

/** The customer leaves for good. The service may ask for the survey first; nobody is held here when it fails. */
export async function leaveChat() {
  triggerChatLeaveAdobeEvent(chatState().recentAgentResponse);
  stopGettingMessages();
  if (chatState().conversationId) await surveyAndExitApiCall();
  if (!chatState().isSurvey) finishChat();
}
