import { logger } from "@quarvel/core/logger";
import { getErrorCode } from "@quarvel/core/network";
import { sessionValue } from "@quarvel/core/session";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { endConversation, getStaticContent, getThread, getThreads } from "./assistantService";
import { abortChatAPICall, getChatAPISignal } from "./chatSignal";
import { ConversationType } from "./items";
import { isAgentSessionActive, resumeLiveAgent, stopAgentPolling } from "./liveAgent";
import { messageIds } from "./messageIds";
import {
  currentChat,
  vozidiDispatch as dispatch,
  resetConversation,
  setThreadsState,
  staticContentLoaded,
  threadOpened,
  threadsLoaded,
} from "./state";
import { getThreadsHistoryDefaultPageSize, itemsOfThread, mapThreadsToHistoryItems } from "./threads";

const CHAT_TIMEOUT_MS = 30 * TimeInMs.MINUTE;

/**
 * What was typed and not sent. It is still there when the assistant is opened again, also if the chat has timed out or
 * given way to an earlier one, until the customer begins anew.
 */
export const draft = sessionValue(() => "");

/** Leaves the conversation and its agent: nothing of it arrives any more. The service is not told. */
export function forgetChat(): void {
  abortChatAPICall();
  stopAgentPolling();
  messageIds.value.forget();
  dispatch(resetConversation());
}

/** Leaves a conversation that stays among the customer's threads. */
export function endChat(): void {
  const { meta } = currentChat();
  forgetChat();
  if (meta)
    void endConversation(meta.conversationId).then(
      ([error]) => error && logger.warn("endConversation failed", getErrorCode(error, "VOZIDI")),
    );
}

/** Ends a chat in which nothing was said for a long time. A live agent decides that alone. */
export function checkChatSessionTimeout(): void {
  const last = currentChat().items.at(-1);
  if (last && !isAgentSessionActive() && Date.now() - Number(last.timestamp) > CHAT_TIMEOUT_MS) endChat();
}

/** The customer's last words, or the agent whom they asked for. */
const lastWish = () =>
  currentChat().items.findLast(
    ({ type }) => type === ConversationType.USER || type === ConversationType.AGENT,
  );

/** Makes a past thread the open conversation. When it does not load, the open one stays. */
export async function openThread(asyncId: string): Promise<boolean> {
  const signal = getChatAPISignal();
  const wish = lastWish();
  const [error, thread] = await getThread(asyncId, signal);
  if (error) logger.error("openThread failed", getErrorCode(error, "VOZIDI"));
  // A late thread does not take the place of a question that was asked meanwhile.
  if (error || signal.aborted || lastWish() !== wish) return false;

  const { conversationId, referenceId } = thread;
  if (conversationId === currentChat().meta?.conversationId) return true;
  endChat();
  dispatch(threadOpened({ items: itemsOfThread(thread), meta: { conversationId, referenceId } }));
  if (thread.agent) resumeLiveAgent(thread.agent);
  return true;
}

const historyRequest = sessionValue<AbortController | undefined>(() => undefined);

export const abortThreadHistoryAPICall = (): void => historyRequest.value?.abort();

interface HistoryRequest {
  userId: string;
  signal?: AbortSignal;
  /** Every thread, and not the first page alone. */
  isAll?: boolean;
}

export async function fetchThreadsHistory({ userId, signal, isAll }: HistoryRequest): Promise<void> {
  abortThreadHistoryAPICall();
  if (!userId) return void dispatch(threadsLoaded([]));
  const request = new AbortController();
  historyRequest.value = request;
  signal?.addEventListener("abort", () => request.abort());
  dispatch(setThreadsState("loading"));

  // The open chat is among them, and takes no row.
  const pageSize = isAll ? undefined : getThreadsHistoryDefaultPageSize() + (currentChat().meta ? 1 : 0);
  const [error, threads] = await getThreads({ userId, pageSize }, request.signal);
  if (historyRequest.value !== request) return;
  if (request.signal.aborted) dispatch(setThreadsState("idle"));
  else dispatch(error ? setThreadsState("failed") : threadsLoaded(mapThreadsToHistoryItems(threads)));
}

export async function fetchStaticCMSData(): Promise<void> {
  const [error, texts] = await getStaticContent();
  if (error) logger.warn("fetchStaticCMSData failed", getErrorCode(error, "VOZIDI"));
  else dispatch(staticContentLoaded(texts));
}
