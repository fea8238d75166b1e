import {
  getErrorStatus,
  isFetchBaseQueryError,
  isRecord,
  type ServiceResult,
} from "@quarvel/core/utils/pure";
import { readJson } from "./answer";
import { HttpError, mayHaveArrived } from "./errors";

/** How the back end says no. Only a refusal with a title speaks to customers: the rest is for logs. */
export interface Refusal {
  errorId?: string;
  errorTitle?: string;
  errorMessage?: string;
}

/** The back end understood and said no, inside an answer that reads as a success. The message is its code. */
export class RefusedInside extends Error {
  override name = "RefusedInside";
  /** Like any refusal, it leaves nothing open. */
  readonly status = 400;

  constructor(readonly error: Refusal) {
    super(error.errorId ?? "");
  }
}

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

/** The refusal in an answer that reads as a success: it has an id. A bare `error` tells nothing. */
export function refusalInside(answer: unknown): Refusal | undefined {
  const said = typeof answer === "string" ? readJson(answer).value : answer;
  return [said, under(said)].find((one): one is Refusal => isRecord(one) && Boolean(one.errorId));
}

/** What has become of a change, where any answer would do but a refusal. */
export function unlessRefused<Answer>(result: ServiceResult<Answer>): ServiceResult<Answer> {
  const refusal = refusalInside(result[1]);
  return refusal ? [new RefusedInside(refusal), undefined] : result;
}

const under = (answer: unknown) => (isRecord(answer) ? answer.error : undefined);

const isAnswered = (failure: unknown) => failure instanceof HttpError || isFetchBaseQueryError(failure);

const unwrapped = (failure: unknown): unknown =>
  failure instanceof Error && failure.cause && !isAnswered(failure) ? unwrapped(failure.cause) : failure;
