import { getErrorStatus, isClientErrorStatusCode, isFetchBaseQueryError } from "@quarvel/core/utils/pure";
import { HttpError, HttpStatusCode, NotMade } from "./errors";

/** What the back end said, also of a change that was seen not to be made. */
const answerOf = (error: unknown) => (error instanceof NotMade ? error.lostAnswer : error);

/** The status that a plain request failed with, or 0. */
export function getStatusCode(error: unknown): number {
  const answer = answerOf(error);
  return answer instanceof HttpError ? answer.response.status : 0;
}

/** The status of a failed query. A failure without one counts as 400. */
export function getErrorStatusCode(error: unknown): number {
  const answer = answerOf(error);
  return (
    (isFetchBaseQueryError(answer) ? getErrorStatus(answer) : undefined) ?? HttpStatusCode.BAD_REQUEST_400
  );
}

/** For queries and plain requests alike. */
export const statusOfFailure = (error: unknown) => getStatusCode(error) || getErrorStatusCode(error);

/** What was never made was nobody's refusal, though its lost answer may have no status. */
export const isStatusCode4xx = (error: unknown) =>
  !(error instanceof NotMade) && isClientErrorStatusCode(statusOfFailure(error));
