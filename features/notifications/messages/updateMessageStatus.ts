/*
 * Changes the status of one message and shows the change before the back end has answered.
 * `updateMessageStatus` puts it into the store under a fresh key, lines the request up behind the
 * last one for the same message, and then confirms or refuses that key. The request runs through
 * `sendOrLook`, which gets a way to send, a way to load the list again and a test for the change
 * in it. Errors come back as the first item of a pair.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { logger } from "@quarvel/core/logger";
import {
  getErrorCode,
  HttpError,
  HttpStatusCode,
  isSuccessStatusCode,
  mayHaveArrived,
  RequestMethod,
  tell,
} from "@quarvel/core/network";
import { sendOrLook } from "@quarvel/core/sending";
import { sessionValue } from "@quarvel/core/session";
import { getAppDispatch } from "@quarvel/core/store";
import { generateUniqueId, getErrorStatus, isRecord, type ServiceResult } from "@quarvel/core/utils/pure";
import type { MessageCenterMessage, MessageStatus, StatusChangeEntry } from "./answers";
import { reportOutcome } from "./errorToasts";
import { loadMessages, syncHasUnreadMessages } from "./loading";
import { buildMessagesForUpdate } from "./messages";
import { changeConfirmed, changeRefused, changeSent, MESSAGES } from "./state";

const { baseUrl, updateStatus } = QUERY_API_ROUTES.MESSAGE_CENTER;

/** By message: "read" and "unread" must reach the back end in the order in which they were meant. */
const lastChanges = sessionValue(() => new Map<string, Promise<unknown>>());

/** Row, counts and dot change at once, and come back with a toast when the change wasn't made. */
export async function updateMessageStatus(
  message: MessageCenterMessage,
  status: MessageStatus,
): Promise<void> {
  const dispatch = getAppDispatch();
  const key = generateUniqueId();
  dispatch(changeSent({ key, messageId: message.id, status }));
  // Comes after the dispatch, so that the dot is worked out with the new status; the same order
  // holds again below.
  syncHasUnreadMessages();

  const change = () => changeStatus(message, status);
  // If "unread" is chosen while "read" is still on its way, it waits for that answer. Changes to
  // other messages don't wait. The new promise goes into the map before the first `await`, so the
  // next call finds it.
  const request = lastChanges.value.get(message.id)?.then(change) ?? change();
  lastChanges.value.set(message.id, request);
  const [error] = await request;

  dispatch(error ? changeRefused(key) : changeConfirmed(key));
  syncHasUnreadMessages();
  // An error without a status is reported as a 500. A success also passes "change", together with
  // a 200.
  reportOutcome(
    error ? (getErrorStatus(error) ?? HttpStatusCode.INTERNAL_SERVER_ERROR_500) : HttpStatusCode.OK_200,
    mayBeMade(error) ? "maybeChanged" : "change",
  );
}

const mayBeMade = (error: unknown) => !!error && mayHaveArrived(error);

const changeStatus = (message: MessageCenterMessage, status: MessageStatus) =>
  sendOrLook({
    name: { thing: `message ${message.id}`, wish: status },
    send: () => sendStatusChange(buildMessagesForUpdate(message, status)),
    look: () => loadMessages(),
    isMade({ messages }) {
      // A message that is found is judged by its status. One that is absent proves a "delete", but
      // for "read" the result is undefined: neither made nor refused.
      const now = messages?.find(({ id }) => id === message.id);
      // What was deleted may be left out.
      return now ? now.status === status : status === "delete" || undefined;
    },
    kept: {
      reading: MESSAGES,
      // Lays the wished status over a loaded answer. It copies the answer and the one message, and
      // the other messages stay the same objects.
      lay: ({ messages, ...answer }) => ({
        ...answer,
        messages: messages?.map((one) => (one.id === message.id ? { ...one, status } : one)),
      }),
      askAgain: () => loadMessages(),
    },
  });

async function sendStatusChange(messages: StatusChangeEntry[]): Promise<ServiceResult<unknown>> {
  const [error, answer] = await tell(`${baseUrl}/${updateStatus}`, {
    requestMethod: RequestMethod.POST,
    bodyParams: { messages },
  });
  if (error) {
    logger.error("updateMessageStatus failed", getErrorCode(error, "MESSAGES"));
    return [error, undefined];
  }
  // The back end may also put its status into the body of a 200, as a number or a text.
  const status = Number((isRecord(answer) ? answer.statusCode : undefined) ?? HttpStatusCode.OK_200);
  // A 200 whose body has a statusCode of "500" becomes an HttpError with status 500; a body
  // without one counts as 200.
  return isSuccessStatusCode(status) ? [undefined, answer] : [new HttpError({ status }), undefined];
}
