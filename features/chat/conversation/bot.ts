/*
 * Sends messages and forms to the bot and carries its answers into the chat state. A message is
 * first put in the transcript, then sent; the answer is stored, reported to analytics, and may
 * start a hand-over to an agent or a timed wait that posts again by itself. Failures are marked on
 * the message by its id. Ordinary messages then get a retry, while forms are taken out again.
 */
import { sessionDelay } from "@quarvel/core/session";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import {
  type AgentResponse,
  type BotAnswer,
  type BotRequest,
  ChatExperiment,
  EXPERIMENTS_HEADER,
} from "@quarvel/features/chat/wire";
import type { DialogPayment } from "@quarvel/features/dialog";
import { intentEventDispatch } from "./analytics";
import { awaitingAnswer } from "./awaitingAnswer";
import { chatAction } from "./chatSlice";
import { markFailed, mayBeExpired } from "./failures";
import { fetchChatHistory } from "./history";
import { askBot, authCookie } from "./host";
import { duringChat } from "./lifetime";
import { handleConnectToLiveAgent } from "./liveAgent";
import { messageAnswered, messageIdOf, outcomeOfMessage } from "./messageIds";
import { rememberRetry } from "./retries";
import { chatDispatch, chatState, isEscalated, isFeatureEnabled, tamrelFlagAction } from "./store";
import { textsOf } from "./transcript";

/**
 * The two ids are left out because `post` adds them when it sends, so a retry goes out under the
 * conversation id that the state holds by then.
 */
type Message = Omit<BotRequest, "conversationId" | "messageID">;

/** How long the bot asks to be left alone before it goes on; nothing when the answer is no wait task. */
export function waitTaskMs({ responseType, processingRules, ETTP }: AgentResponse = {}): number | undefined {
  const { responseTimer, taskName } = processingRules ?? {};
  // One of the three signs is enough: the response type, a timer other than zero, or the task name
  // in any case.
  if (responseType !== "WAIT" && !Number(responseTimer) && taskName?.toLowerCase() !== "wait")
    return undefined;
  // `ETTP` wins and is read as milliseconds, while `responseTimer` is in seconds. "2500" gives
  // 2500; without it a timer of "3" gives 3000. When neither can be read, the result is 0, which
  // is still a wait task.
  return Number.parseInt(String(ETTP ?? "") || String(Number(responseTimer) * 1000), 10) || 0;
}

/**
 * The count of answers is noted before the wait, so that an answer arriving meanwhile can be
 * noticed afterwards.
 */
async function runWaitTask(durationMs: number, taskName = "wait") {
  const { botCount } = chatState();
  await awaitingAnswer(duringChat(sessionDelay(durationMs)));
  // The wait's own share of `awaitedAnswers` has been taken back by now, so anything above zero is
  // other work. In each of these cases the follow-up post would cut into a chat that has gone on.
  const hasMovedOn = chatState().botCount !== botCount || chatState().awaitedAnswers > 0 || isEscalated();
  if (!hasMovedOn) await postMessageToBot({ requestMessage: "", payload: { taskName } });
}

/** Runs once for each answer, however often the chat is closed and opened. */
function followUp(answer: BotAnswer) {
  intentEventDispatch(answer, chatState().chatTranscript);
  // A hand-over comes before a wait task: when both are due, the wait is not started.
  if (chatState().initializeLiveAgentEscalation === "true") return void handleConnectToLiveAgent();
  const durationMs = waitTaskMs(answer.agentResponse);
  // Compared with undefined because 0 is a valid duration. The wait isn't awaited, so the message
  // counts as answered before the wait is over.
  if (durationMs !== undefined) void runWaitTask(durationMs, answer.agentResponse?.processingRules?.taskName);
}

/** The history that an answer has loaded may end with that answer. It holds words, never cards. */
function takeOutOfHistory(answer: BotAnswer) {
  const words = textsOf(answer).join("\n");
  const last = chatState().chatTranscript.findLast(({ isChatHistory }) => isChatHistory);
  // An answer without words matches nothing, so a card never removes a history entry.
  if (last && words && textsOf(last).join("\n") === words)
    chatDispatch(chatAction.removeEntry(last.responseId));
}

async function takeAnswer(answer: BotAnswer, askedAt: number) {
  const loadsPrevious = isFeatureEnabled(...ChatExperiment.LOAD_PREVIOUS_CONVERSATION);
  if (loadsPrevious && answer.agentResponse?.loadPrevConv) {
    // The history must be in the state before the answer is added; otherwise the double at its end
    // could not be found and taken out first.
    await fetchChatHistory(answer.conversationId ?? chatState().conversationId);
    takeOutOfHistory(answer);
  }
  chatDispatch(chatAction.updateSuccessChatResponse({ chatResponse: answer, askedAt }));
  // Only the copy in `recentAgentResponse` loses its `jsondata`; the transcript entry keeps it.
  if (loadsPrevious && chatState().botCount === 1)
    chatDispatch(chatAction.updateRecentAgentResponse({ jsondata: {} }));
  followUp(answer);
}

async function ask(message: BotRequest, payment?: DialogPayment) {
  const askedAt = Date.now();
  const { data, headers } = await askBot({ ...message, cookie: await authCookie() }, payment);
  // The flags go in before the answer is taken, since `takeAnswer` asks `isFeatureEnabled`
  // straight away.
  chatDispatch(tamrelFlagAction.setTAMRELFlags(headers?.[EXPERIMENTS_HEADER] ?? ""));
  await takeAnswer(data, askedAt);
}

/** A continue prompt holds for the next message alone. */
function takeContinuation(): Partial<BotRequest> {
  const { isContinuePrompt, isAsyncAgentContinuePrompt } =
    chatState().recentAgentResponse.agentResponse ?? {};
  // The values were read out above, so the reset doesn't change what is returned below.
  if (isContinuePrompt) chatDispatch(chatAction.setRecentAgentResponse({ isContinuePrompt: false }));
  return {
    ...(isContinuePrompt && { isContinueRequest: true }),
    ...(isAsyncAgentContinuePrompt && { isAsyncAgentContinueRequest: true }),
  };
}

async function post(
  message: Message,
  messageID: string,
  payment?: DialogPayment,
): Promise<ServiceResult<true>> {
  const userMessage = message.displayUserMessage ?? message.requestMessage;
  chatDispatch(chatAction.updateUserMessage({ userMessage, messageID }));
  const { conversationId } = chatState();
  const request = { ...message, conversationId, messageID, channel: "APP" };
  // Whatever fails inside `ask`, from the cookie to the storing of the answer, ends up here as
  // `error` instead of being thrown.
  const [error] = await until(awaitingAnswer(ask(request, payment)));
  if (error) {
    markFailed(messageID, error, { isExpired: mayBeExpired(error) });
    return [outcomeOfMessage(messageID, error), undefined];
  }
  messageAnswered(messageID);
  return [undefined, true];
}

/** Answers whether the message arrived. One that did not stays in the transcript and can be sent again. */
export async function postMessageToBot(
  message: Message,
  messageID = messageIdOf({ words: message.requestMessage, payload: message.payload }),
): Promise<boolean> {
  // The continue flags are fixed into the message here, because the prompt is already reset when a
  // retry runs.
  const continued = { ...message, ...takeContinuation() };
  const [error] = await post(continued, messageID);
  // The retry reuses the same id, so the failed entry is replaced by the new one instead of
  // standing twice.
  if (error) rememberRetry(messageID, () => postMessageToBot(continued, messageID));
  return !error;
}

/** What was typed in a form is kept nowhere but there, so one that fails leaves nothing to send again. */
export async function postFormToBot(
  form: Message,
  messageID: string,
  payment?: DialogPayment,
): Promise<ServiceResult<true>> {
  const result = await post({ ...form, ...takeContinuation() }, messageID, payment);
  if (result[0]) chatDispatch(chatAction.removeUserMessage({ messageID }));
  return result;
}
