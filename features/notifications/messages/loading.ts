import { HttpStatusCode } from "@quarvel/core/network";
import { sessionValue } from "@quarvel/core/session";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import {
  isEmpty,
  isFetchBaseQueryError,
  type ServiceResult,
  toErrorWithMessage,
} from "@quarvel/core/utils/pure";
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

interface Outcome {
  data?: MessagesAnswer;
  error?: unknown;
}

/** What came without a status of its own came with the request's. */
function statusOf({ data, error }: Outcome): RequestStatus {
  if (!error) return Number(data?.statusCode ?? HttpStatusCode.OK_200);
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
  prefetch.value = { isDone: requestMessages(prefetchConfig.MESSAGES_REQUEST_LIMIT), isCurrent: true };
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
  const outcome = await requestMessages();
  if (!outcome.error) syncHasUnreadMessages();
  return statusOf(outcome);
}

const requestMessages = (limit?: number): Promise<Outcome> =>
  getAppDispatch()(getMessages.initiate({ limit }, { forceRefetch: true, subscribe: false }));

/** The whole list as the back end has it, which the screens show from then on. */
export async function loadMessages(): Promise<ServiceResult<MessagesAnswer>> {
  const { data, error } = await requestMessages();
  // After a failure `data` is still the list of before.
  return data && !error ? [undefined, data] : [toErrorWithMessage(error), undefined];
}

export const hasTexts = () => !isEmpty(getAppSelector(selectExtendedData)?.texts ?? {});

/** Texts and analytics records; once they are there, they hold for the session. */
export async function loadExtendedData(): Promise<RequestStatus> {
  const options = { forceRefetch: !hasTexts(), subscribe: false };
  return statusOf(await getAppDispatch()(messagesExtendedData.initiate(undefined, options)));
}

/** The dot follows the list without waiting for a poll. Only a whole list can tell that nothing is unread. */
export function syncHasUnreadMessages(): void {
  const hasUnread = getAppSelector(selectMessages)?.some(isUnread);
  if (hasUnread === undefined) return;
  if (hasUnread || !getAppSelector(selectMessagesAnswer)?.hasMoreMessages) {
    getAppDispatch()(setHasUnreadMessages(hasUnread));
  }
}
