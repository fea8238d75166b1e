import { HttpStatusCode } from "@quarvel/core/network";
import { sessionValue } from "@quarvel/core/session";
import { askAnew, getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { isEmpty, isFetchBaseQueryError, type ServiceResult } from "@quarvel/core/utils/pure";
import type { MessagesAnswer } from "./answers";
import { isUnread } from "./messages";
import {
  messageCenterApi,
  selectExtendedData,
  selectHasUnreadMessages,
  selectMessages,
  selectMessagesAnswer,
  setHasUnreadMessages,
} from "./state";

export const prefetchConfig = { MESSAGES_REQUEST_LIMIT: 20 };

const { getMessages, messagesExtendedData } = messageCenterApi.endpoints;

/** An HTTP status, or a word such as "FETCH_ERROR". */
export type RequestStatus = number | string;

/** What came without a status of its own came with the request's. */
function statusOf([error, answer]: ServiceResult<Pick<MessagesAnswer, "statusCode">>): RequestStatus {
  if (!error) return Number(answer.statusCode ?? HttpStatusCode.OK_200);
  return isFetchBaseQueryError(error) ? error.status : "CUSTOM_ERROR";
}

/** The messages of the sign-in, while they may still be all there is to know. */
const prefetch = sessionValue<{ isDone: Promise<unknown>; isCurrent: boolean }>(() => ({
  isDone: Promise.resolve(),
  isCurrent: false,
}));

export function prefetchInbox(): void {
  void loadExtendedData();
  // A session that was silently restored keeps its list.
  if (getAppSelector(selectMessages)) return;
  prefetch.value = { isDone: loadMessages(prefetchConfig.MESSAGES_REQUEST_LIMIT), isCurrent: true };
}

export function outdatePrefetch(): void {
  prefetch.value.isCurrent = false;
}

/** On the first visit a whole prefetched list spares the request, unless the dot knows better. */
export async function initialLoadFlow(): Promise<RequestStatus> {
  await prefetch.value.isDone;
  const { messages, hasMoreMessages } = getAppSelector(selectMessagesAnswer) ?? {};
  const fitsDot = messages?.some(isUnread) === getAppSelector(selectHasUnreadMessages);
  const stands = prefetch.value.isCurrent && !hasMoreMessages && fitsDot;
  outdatePrefetch();
  return stands ? HttpStatusCode.OK_200 : reloadAll();
}

export async function reloadAll(): Promise<RequestStatus> {
  // One request at a time fills the list: asked meanwhile, the short answer would pass for the whole.
  await prefetch.value.isDone;
  const outcome = await loadMessages();
  if (!outcome[0]) syncHasUnreadMessages();
  return statusOf(outcome);
}

/** The list as the back end has it, which the screens show from then on. Without a limit it is whole. */
export const loadMessages = (limit?: number) => askAnew(getMessages, { limit });

export const hasTexts = () => !isEmpty(getAppSelector(selectExtendedData)?.texts ?? {});

/** Texts and analytics records; once they are there, they hold for the session. */
export async function loadExtendedData(): Promise<RequestStatus> {
  return hasTexts() ? HttpStatusCode.OK_200 : statusOf(await askAnew(messagesExtendedData, undefined));
}

/** The dot follows the list without waiting for a poll. Only a whole list can tell that nothing is unread. */
export function syncHasUnreadMessages(): void {
  const hasUnread = getAppSelector(selectMessages)?.some(isUnread);
  if (hasUnread === undefined) return;
  if (hasUnread || !getAppSelector(selectMessagesAnswer)?.hasMoreMessages) {
    getAppDispatch()(setHasUnreadMessages(hasUnread));
  }
}
