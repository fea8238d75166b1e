import { logger } from "@quarvel/core/logger";
import { failureFate, NotSent } from "@quarvel/core/network";
import { createPoller } from "@quarvel/core/polling";
import { sendOrLook } from "@quarvel/core/sending";
import { sessionValue } from "@quarvel/core/session";
import {
  getErrorMessage,
  getErrorStatus,
  isEmpty,
  type ServiceResult,
  TimeInMs,
} from "@quarvel/core/utils/pure";
import { createLossWatch, mayBeForWords, reasonGiven } from "@quarvel/features/dialog";
import { uuid } from "@quarvel/platform/uuid";
import { getD2AAgentDetailsFromAggregateInfo, getD2ADefaultLobKey } from "./agentRouting";
import {
  connectingTurn,
  getAgentConnectMeConversation,
  getAgentConversation,
  getAgentNotificationIndex,
  getAgentStatusFromNotification,
  getNoAgentConversation,
  getUpdatedAgentConversation,
  normalizeAgentResult,
} from "./agentTurns";
import type { ConversationMeta } from "./answer";
import {
  getAggregateInfo,
  getConversationMeta,
  getLiveAgentResponse,
  postToAgent,
  requestAgent,
} from "./assistantService";
import { getChatAPISignal } from "./chatSignal";
import { forgetLostConversation, showFailure } from "./failures";
import { type AgentItem, ConversationType, getUserConversation } from "./items";
import { messageIdOf, messageIds } from "./messageIds";
import { ConversationReqType, type ConversationRequest, connectRequest } from "./request";
import {
  addConversation,
  currentChat,
  vozidiDispatch as dispatch,
  removeConversation,
  removeMessage,
  setAgentLob,
  setAgentStatus,
  setConversationMeta,
  setGenesysData,
  setIsAgentTyping,
  setIsAgentUnreadMessage,
  setTranscriptIndex,
  updateConversation,
} from "./state";
import {
  AgentConnectionState,
  getAgentTypingStatus,
  isAgentAvailable,
  isAgentConnectionActive,
  NotificationType,
  type TranscriptAnswer,
} from "./transcript";

const POLLING_INTERVAL_MS = TimeInMs.TWO_SECONDS;

export const isAgentSessionActive = () => isAgentAvailable(currentChat().agentStatus);

/** When an agent was called last. */
const calledAt = sessionValue<number | undefined>(() => undefined);

const LONGEST_ARRIVAL_MS = 30 * TimeInMs.SECOND;

/** The contact centre may know a conversation only some seconds after the call: who gave up would lose their place. */
const mayBeKnownSoon = (error: Error) =>
  getErrorStatus(error) === 404 && Date.now() - (calledAt.value ?? 0) < LONGEST_ARRIVAL_MS;

const isGone = createLossWatch();

/** Belongs to no screen: the agent's reply arrives while the customer is elsewhere in the app. */
const polling = createPoller({
  ask(signal) {
    const { meta, transcriptIndex } = currentChat();
    return getLiveAgentResponse(meta?.conversationId ?? "", transcriptIndex, signal);
  },
  onAnswer: getMessageFromLiveAgent,
  intervalMs: POLLING_INTERVAL_MS,
});

function getMessageFromLiveAgent([error, turn]: ServiceResult<TranscriptAnswer>): void {
  const hasEnded = isGone(error);
  if (error) {
    dispatch(setIsAgentTyping(false));
    logger.error(`Error in fetchAgentResponse - getAgentResponse: ${getErrorMessage(error)}`);
    if (!hasEnded) return;
    // Asking on would leave the customer waiting for an agent who cannot come.
    takeTurn({ state: AgentConnectionState.CLOSED });
    forgetLostConversation(error);
    return;
  }
  try {
    takeTurn(turn);
  } catch (failure) {
    logger.error(`Unhandled error in fetchAgentResponse: ${getErrorMessage(failure)}`);
  }
}

function takeTurn(answer: TranscriptAnswer): void {
  const { meta, transcriptIndex, agentStatus } = currentChat();
  // First of all, so that a turn that cannot be read is not asked for again and again.
  dispatch(setTranscriptIndex(answer.original?.nextPosition ?? transcriptIndex));
  dispatch(setIsAgentTyping(getAgentTypingStatus(answer) === AgentConnectionState.AGENT_IS_TYPING));
  if (!isEmpty(answer.genesysData ?? {}))
    dispatch(
      setGenesysData({
        ...answer.genesysData,
        chatSessionId: meta?.conversationId,
        state: answer.state ?? "",
      }),
    );

  const turn = normalizeAgentResult(answer);
  const status = getAgentStatusFromNotification(turn.agentResponse);
  const endsUntold = !isAgentConnectionActive(answer) && (!status || isAgentAvailable(status));
  if (status || endsUntold)
    dispatch(setAgentStatus(status && !endsUntold ? status : NotificationType.AGENT_CLOSED));
  if (!isAgentSessionActive()) polling.stop();

  const shown = showTurn(turn);
  // An error says by itself why nobody is there, and so does any word to who was still waiting.
  const wasThere = agentStatus === NotificationType.AGENT_CONNECTED;
  if (!endsUntold || (wasThere ? shown?.response.agentErrorNotification : shown)) return;
  const offer = wasThere ? getAgentConnectMeConversation() : getNoAgentConversation();
  showTurn({ ...offer, disableConnectMeButton: turn.disableConnectMeButton });
}

function pendingNotice() {
  const { items } = currentChat();
  const index = getAgentNotificationIndex(items);
  const item = items[index];
  return item?.type === ConversationType.AGENT ? { index, item } : undefined;
}

function showTurn(turn: TranscriptAnswer): AgentItem | undefined {
  const item = getAgentConversation(turn);
  if (!item) return undefined;
  if (item.response.isAgentMessage) dispatch(setIsAgentUnreadMessage(true));
  const pending = pendingNotice();
  dispatch(
    pending
      ? updateConversation({ index: pending.index, item: getUpdatedAgentConversation(item, pending.item) })
      : addConversation(item),
  );
  return item;
}

/** What was last asked of the contact centre. A message waits for it, to arrive in order and after the connect. */
const lastCall = sessionValue<Promise<unknown>>(() => Promise.resolve());

/** The next chat waits for nothing of this one. */
export function stopAgentPolling(): void {
  polling.stop();
  lastCall.value = Promise.resolve();
}

function inTurn<Result>(call: () => Promise<Result>): Promise<Result> {
  const result = lastCall.value.then(call);
  lastCall.value = result;
  return result;
}

/** Asks for an agent, unless one is there or on the way, and polls from then on. */
export async function connectToLiveAgent(request: Pick<ConversationRequest, "lob">): Promise<void> {
  if (isAgentSessionActive()) return;
  const { lob = currentChat().agentLob } = request;
  dispatch(setAgentLob(lob));
  const signal = getChatAPISignal();
  takeTurn(connectingTurn());

  const [error, turn] = await inTurn(() => askForAgent(lob, signal));
  if (signal.aborted) return;
  if (error) {
    const pending = pendingNotice();
    if (pending) dispatch(removeConversation(pending.item.id));
    dispatch(setAgentStatus(NotificationType.SYSTEM_ERROR));
    showFailure({ ...connectRequest(lob), searchTerm: "" }, error);
    logger.error(`Error initialising conversation meta: ${getErrorMessage(error)}`);
    return;
  }
  followAgent(turn);
}

function followAgent(turn: TranscriptAnswer): void {
  getMessageFromLiveAgent([undefined, turn]);
  if (isAgentSessionActive()) polling.askNow();
}

/** Goes on with the agent of a conversation that is opened again: it may have been left in the queue. */
export function resumeLiveAgent(turn: TranscriptAnswer): void {
  if (turn.state !== AgentConnectionState.ASSIGNED) takeTurn(connectingTurn());
  followAgent(turn);
}

async function askForAgent(
  lob: string | undefined,
  signal: AbortSignal,
): Promise<ServiceResult<TranscriptAnswer>> {
  const [[infoError, info], [metaError, meta]] = await Promise.all([
    getAggregateInfo(signal),
    ensureMeta(signal),
  ]);
  if (infoError) return [new Error("AggregateInfo is missing", { cause: infoError }), undefined];
  if (metaError) return [metaError, undefined];

  const business = lob ?? getD2ADefaultLobKey(info);
  const routing = getD2AAgentDetailsFromAggregateInfo(info, business);
  if (!routing) return [new Error(`Missing agent details for lob: ${business}`), undefined];
  const { searchTerm, requestType } = connectRequest();
  const { conversationId } = meta;
  const request = { searchTerm, requestType, ...meta, agentDetails: routing.agentDetails };
  // A second call would have the customer queue again.
  return sendOrLook({
    name: { thing: `agent of ${conversationId}`, wish: "connect" },
    send() {
      calledAt.value = Date.now();
      return requestAgent(request, signal);
    },
    async look() {
      const result = await getLiveAgentResponse(conversationId, currentChat().transcriptIndex, signal);
      // The next press then calls in a new one. Not this press: where the answer is always so, calls would never end.
      if (result[0] && !mayBeKnownSoon(result[0])) forgetLostConversation(result[0]);
      return result;
    },
    // Without a state nobody is there, or whoever was never heard could never call again.
    isMade: (turn) => !!turn.state && isAgentConnectionActive(turn),
    once: true,
  });
}

async function ensureMeta(signal: AbortSignal): Promise<ServiceResult<ConversationMeta>> {
  const known = currentChat().meta;
  if (known?.referenceId) return [undefined, known];
  const result = await getConversationMeta(known?.conversationId, signal);
  if (result[1] && !signal.aborted) dispatch(setConversationMeta(result[1]));
  return result;
}

/** A message that does not arrive stays in the conversation, marked as failed. */
export async function postMessageToLiveAgent(request: ConversationRequest): Promise<void> {
  const { searchTerm, requestType, additionalParams } = request;
  const isWritten = requestType !== ConversationReqType.APP_STATE_CHANGE;
  const { messageID = isWritten ? messageIdOf({ words: searchTerm }) : uuid() } = request;
  const signal = getChatAPISignal();
  const item = getUserConversation(searchTerm, requestType, messageID);
  dispatch(removeMessage(messageID));
  if (isWritten) dispatch(addConversation(item));

  const [error] = await inTurn(async () => {
    // Written while connecting, and the connect has failed.
    if (!isAgentSessionActive()) return [new NotSent()];
    const { meta, genesysData } = currentChat();
    const message = {
      searchTerm,
      requestType,
      additionalParams,
      messageID,
      conversationId: meta?.conversationId,
      genesysData,
    };
    return postToAgent(message, signal);
  });
  if (signal.aborted) return;
  if (!error) return polling.isRunning ? polling.askNow() : undefined;

  logger.error(`postMessageToLiveAgent failed: ${getErrorMessage(error)}`);
  const failure = failureFate(messageIds.value.outcomeOf(messageID, error));
  const index = currentChat().items.findIndex(({ id }) => id === item.id);
  const refusal = { canEdit: isWritten && mayBeForWords(error), reason: reasonGiven(error) };
  dispatch(updateConversation({ index, item: { ...item, failure, ...refusal } }));
}
