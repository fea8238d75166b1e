import { refusalKind } from "@quarvel/core/network";
import { getErrorStatus, TimeInMs } from "@quarvel/core/utils/pure";

/** A bot may read three bills before it answers, or book a payment. */
export const BOT_ANSWER_TIMEOUT_MS = 30 * TimeInMs.SECOND;

const LOST_AFTER_MS = 30 * TimeInMs.SECOND;

/** The service no longer knows the conversation, or not as this customer's. A 403 that comes as a page is a firewall's. */
export const isConversationLost = (failure: unknown): boolean =>
  [404, 410].includes(getErrorStatus(failure) ?? 0) || refusalKind(failure) === "notAllowed";

/**
 * Tells whether the live chat is gone. It takes the outcome of each poll, a failure or nothing: contact centres lose
 * sight of a chat for some seconds, as while it changes hands.
 */
export function createLossWatch() {
  let lostSince: number | undefined;

  return function isGone(failure?: unknown): boolean {
    // Without any answer nobody knows more than before.
    if (failure && getErrorStatus(failure) === undefined) return false;
    lostSince = failure && isConversationLost(failure) ? (lostSince ?? Date.now()) : undefined;
    return lostSince !== undefined && Date.now() - lostSince >= LOST_AFTER_MS;
  };
}
