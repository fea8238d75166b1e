import { getErrorStatus, isFetchBaseQueryError, isRecord } from "@quarvel/core/utils/pure";
import { HttpError, mayHaveArrived } from "./errors";
import { type Refusal, RefusedInside, under } from "./refusedInside";

/** What the back end answered to a request or a query that failed, also if the failure was wrapped on its way. */
export function answerTo(failure: unknown): unknown {
  const answer = unwrapped(failure);
  if (answer instanceof HttpError || answer instanceof RefusedInside) return answer.error;
  return isFetchBaseQueryError(answer) ? answer.data : undefined;
}

/** All that the back end says of a refusal, word for word: most of it is for logs. */
export function refusalRecordOf(failure: unknown): Refusal {
  if (mayHaveArrived(unwrapped(failure))) return {};
  const answer = answerTo(failure);
  const said = [answer, under(answer)].filter((one): one is Refusal => isRecord(one));
  return said.find(({ errorTitle }) => errorTitle) ?? said.find(({ errorMessage }) => errorMessage) ?? {};
}

/** Why the back end refuses, where it says so to the customer: a locked account, a phone that has just sold out. */
export function refusalOf(failure: unknown): { title: string; text: string } | undefined {
  const { errorTitle, errorMessage } = refusalRecordOf(failure);
  return errorTitle ? { title: String(errorTitle), text: String(errorMessage ?? "") } : undefined;
}

/**
 * What a refusal tells where it says nothing: this user may not do that, or it is no longer as the app shows it. A 403
 * that comes as a page is a bot defence's, and another try may pass.
 */
export function refusalKind(failure: unknown): "notAllowed" | "hasChanged" | undefined {
  const status = getErrorStatus(unwrapped(failure)) ?? 0;
  if (status === 403 && isRecord(answerTo(failure))) return "notAllowed";
  return [404, 409, 410].includes(status) ? "hasChanged" : undefined;
}

const isAnswered = (failure: unknown) => failure instanceof HttpError || isFetchBaseQueryError(failure);

const unwrapped = (failure: unknown): unknown =>
  failure instanceof Error && failure.cause && !isAnswered(failure) ? unwrapped(failure.cause) : failure;
