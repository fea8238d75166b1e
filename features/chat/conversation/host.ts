/*
 * Carries the chat's requests through the host that the app supplies. setChatHost must run first,
 * since it stores the host and, while none is set, the API domain that the requests go to. Of the
 * exported calls, post alone settles whatever becomes of the chat; the others are tied to it, and
 * their outcome never reaches code waiting on a chat that is over. Replies to the bot pass through
 * sendReply, while an initial message goes out directly.
 */
import { CHAT_ROUTES } from "@quarvel/core/config/routes";
import { logger } from "@quarvel/core/logger";
import { sessionValue } from "@quarvel/core/session";
import { isEmpty, isRecord, until } from "@quarvel/core/utils/pure";
import type { ChatHost } from "@quarvel/features/chat/entry";
import type { BotAnswer, BotRequest } from "@quarvel/features/chat/wire";
import { BOT_ANSWER_TIMEOUT_MS, type DialogPayment, sendReply } from "@quarvel/features/dialog";
import { chatAction } from "./chatSlice";
import { environmentAction } from "./environment";
import { duringChat } from "./lifetime";
import { chatDispatch, chatState, chatStore } from "./store";

export const chatEndpoints = {
  AGENT_ESCALATION: CHAT_ROUTES.agent,
  SEARCH_VOZIDI_URL: CHAT_ROUTES.searchEvent,
  /** The id of a bill follows. */
  BILL_PDF: `${CHAT_ROUTES.billPdf}/`,
};

/** What the app has handed to the chat. It stays while the modal is closed, for an agent's messages keep coming. */
export const chatHost = sessionValue<ChatHost | undefined>(() => undefined);

const apiDomain = () => chatStore.getState().environment.apiDomain;

function initializeApiDomain(domain: string) {
  if (domain) chatDispatch(environmentAction.updateApiDomain(domain));
  else logger.error("domain is empty from caller");
}

export function setChatHost(host: ChatHost) {
  chatHost.value = host;
  // The domain already in the store wins: a later host replaces the callbacks but not the domain.
  if (!apiDomain()) initializeApiDomain(host.domain);
  const id = host.pageAttributes?.userLevelAttributes?.id;
  if (id && !chatState().slidAssocAccts) chatDispatch(chatAction.updateSlidAssocAccts(id));
}

function knownHost(): ChatHost {
  if (!chatHost.value) throw new Error("The chat was never opened");
  return chatHost.value;
}

/**
 * Throws at once when no host is set, while the async functions below reject instead.
 */
export const authCookie = () => duringChat(knownHost().authCookie());

export const getFromChat = async <Data>(
  path: string,
  query: Record<string, unknown> = {},
  timeoutMs?: number,
) => duringChat(knownHost().sendGetRequest<Data>(apiDomain(), path, query, undefined, timeoutMs));

/** Its answer comes also when the chat is over by then. */
export const post = async <Data>(path: string, body: object, timeoutMs?: number) =>
  knownHost().sendPostRequest<Data>(apiDomain(), path, body, undefined, timeoutMs);

export const postToChat = async <Data>(path: string, body: object) => duringChat(post<Data>(path, body));

async function postMessage(message: BotRequest) {
  const answer = await post<BotAnswer>(CHAT_ROUTES.message, message, BOT_ANSWER_TIMEOUT_MS);
  // An empty object is refused too, so an answer without any field counts as a failure.
  const hasContent = isRecord(answer.data) && !isEmpty(answer.data);
  if (!hasContent) throw new Error("The answer is empty");
  return answer;
}

async function postReply(message: BotRequest, payment?: DialogPayment) {
  const { messageID = "" } = message;
  const [error, answer] = await sendReply({
    messageID,
    payment,
    // A failure is handed over as a value here, so sendReply receives a result and not a
    // rejection.
    send: () => until(postMessage(message)),
    refreshOf: ({ data }) => data.agentResponse?.refresh,
  });
  // Turns the pair back into a rejection, so askBot fails alike on both of its paths.
  if (error) throw error;
  return answer;
}

/** A payment outlasts the chat that it was made in: the other pages hear of it in any case. */
export const askBot = async (message: BotRequest, payment?: DialogPayment) =>
  duringChat(message.initialMessage ? postMessage(message) : postReply(message, payment));
