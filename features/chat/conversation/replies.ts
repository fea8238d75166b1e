import { isRecord, type ServiceResult, until } from "@quarvel/core/utils/pure";
import type { DialogPayment } from "@quarvel/features/dialog";
import {
  triggerChatLiveAgentButtonLinkCLickEvent,
  triggerChatStartAdobeEvent,
  triggerChatTopicPickerSelectionAdobeEvent,
  triggerResumeChatAdobeEventPayload,
} from "./analytics";
import { postFormToBot, postMessageToBot } from "./bot";
import { onChatOver } from "./lifetime";
import { postMessageToLiveAgent, submitFormDataToAgent } from "./liveAgent";
import { messageIdOf, typedMessageId } from "./messageIds";
import { rememberRetry } from "./retries";
import { chatState, isEscalated } from "./store";

export interface Reply {
  /** What the customer's bubble shows. Without one there is no bubble. */
  text?: string;
  /** What is sent; the text when left out. */
  value?: string;
  formData?: Record<string, unknown>;
  /** All that a form holds, as an object that every edit replaces. */
  draft?: object;
  /** Absent for what pays nothing. */
  payment?: DialogPayment;
}

let isResumed = false;

onChatOver(() => {
  isResumed = false;
});

/** The next reply is the first of a chat that was opened again. */
export function markResumed() {
  isResumed = true;
}

function reportFirstUtterance() {
  const { userMessageCount, agentExited, recentAgentResponse } = chatState();
  if (userMessageCount === 0 && !agentExited && !isEscalated())
    triggerChatStartAdobeEvent(recentAgentResponse);
  else if (isResumed) triggerResumeChatAdobeEventPayload(recentAgentResponse);
  isResumed = false;
}

const idOf = ({ text = "", value = text, formData, draft }: Reply) =>
  messageIdOf({ words: value, payload: formData, draft });

async function tellAgent(reply: Reply, messageID: string): Promise<boolean> {
  const { text = "", value = text, formData } = reply;
  const body = { conversationId: chatState().conversationId, userMessage: value, messageID, formData };
  const hasArrived = await postMessageToLiveAgent({ ...body, channel: "APP" }, text);
  if (!hasArrived) rememberRetry(messageID, () => send(reply, messageID));
  return hasArrived;
}

const botMessage = ({ text = "", value = text, formData }: Reply) => ({
  requestMessage: value,
  ...(value !== text && { displayUserMessage: text }),
  payload: formData,
});

function send(reply: Reply, messageID = idOf(reply)): Promise<boolean> {
  reportFirstUtterance();
  return isEscalated() ? tellAgent(reply, messageID) : postMessageToBot(botMessage(reply), messageID);
}

/** What the customer typed. Like all replies it goes to the agent while one holds the chat, else to the bot. */
export const sendText = (text: string) => send({ text }, typedMessageId(text));

const choicesUnderWay = new Set<string>();

onChatOver(() => choicesUnderWay.clear());

/**
 * A chip or a choice from a list. If it does not arrive, its bubble offers to send it again. A second press sends
 * nothing while the first is under way: cards stay in the transcript, and sheets take presses while they slide away.
 */
export async function optionButtonClickHandler(reply: Reply): Promise<void> {
  const choice = JSON.stringify(reply);
  if (choicesUnderWay.has(choice)) return;
  choicesUnderWay.add(choice);
  const { recentAgentResponse: answer } = chatState();
  const displayType = answer.agentResponse?.displayType;
  if (reply.text && (displayType === "topicPicker" || displayType === "subTopicOptions"))
    triggerChatTopicPickerSelectionAdobeEvent(answer, reply.text);
  await send(reply);
  choicesUnderWay.delete(choice);
}

/** A filled form. If it does not arrive, nothing of it is kept: the form says so itself. */
export async function onButtonClick(reply: Reply): Promise<ServiceResult<true>> {
  reportFirstUtterance();
  const { formData = {} } = reply;
  const messageID = idOf(reply);
  if (!isEscalated()) return postFormToBot(botMessage(reply), messageID, reply.payment);
  const [error] = await until(submitFormDataToAgent(formData, messageID));
  return error ? [error, undefined] : [undefined, true];
}

/** A chip that asks for a person. */
export function connectMeHandler(text: string): Promise<boolean> {
  triggerChatLiveAgentButtonLinkCLickEvent(chatState().recentAgentResponse, text);
  if (isEscalated()) return sendText(text);
  reportFirstUtterance();
  return postMessageToBot({ requestMessage: text, connectMe: true });
}

/** What an adaptive card submits. */
export const sendMessage = (title: string, data?: unknown) =>
  send({ text: title, formData: isRecord(data) || data === undefined ? data : { value: data } });
