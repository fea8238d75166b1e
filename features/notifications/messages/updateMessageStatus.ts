import { appConfig } from "@quarvel/core/config";
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { logger } from "@quarvel/core/logger";
import {
  getErrorCode,
  HttpError,
  HttpStatusCode,
  isSuccessStatusCode,
  network,
  RequestMethod,
} from "@quarvel/core/network";
import { sessionValue } from "@quarvel/core/session";
import { getAppDispatch } from "@quarvel/core/store";
import { generateUniqueId, until } from "@quarvel/core/utils/pure";
import type { MessageCenterMessage, MessageStatus, StatusChangeEntry } from "./answers";
import { reportOutcome } from "./errorToasts";
import { syncHasUnreadMessages } from "./loading";
import { buildMessagesForUpdate } from "./messages";
import { changeConfirmed, changeRefused, changeSent } from "./state";

const { baseUrl, updateStatus } = QUERY_API_ROUTES.MESSAGE_CENTER;

/** By message: "read" and "unread" must reach the back end in the order in which they were meant. */
const lastRequests = sessionValue(() => new Map<string, Promise<number>>());

/** Row, counts and dot change at once, and come back with a toast when the back end refuses. */
export async function updateMessageStatus(
  message: MessageCenterMessage,
  status: MessageStatus,
): Promise<void> {
  const dispatch = getAppDispatch();
  const key = generateUniqueId();
  dispatch(changeSent({ key, messageId: message.id, status }));
  syncHasUnreadMessages();

  const send = () => sendStatusChange(buildMessagesForUpdate(message, status));
  const request = lastRequests.value.get(message.id)?.then(send) ?? send();
  lastRequests.value.set(message.id, request);
  const statusCode = await request;

  dispatch(isSuccessStatusCode(statusCode) ? changeConfirmed(key) : changeRefused(key));
  syncHasUnreadMessages();
  reportOutcome(statusCode, "change");
}

/** Answers the status code, which the back end may also put into the body of a 200, as a number or a text. */
async function sendStatusChange(messages: StatusChangeEntry[]): Promise<number> {
  const [error, answer] = await until(
    network.sendRequest<{ statusCode?: number | string } | undefined>(
      appConfig.brenlowBaseUrl,
      `${baseUrl}/${updateStatus}`,
      { requestMethod: RequestMethod.POST, bodyParams: { messages } },
    ),
  );
  if (!error) return Number(answer.payload?.statusCode ?? HttpStatusCode.OK_200);
  logger.error("updateMessageStatus failed", getErrorCode(error, "MESSAGES"));
  return error instanceof HttpError ? error.response.status : HttpStatusCode.INTERNAL_SERVER_ERROR_500;
}
