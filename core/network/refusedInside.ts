import { isRecord, type ServiceResult } from "@quarvel/core/utils/pure";
import { readJson } from "./answer";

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

export const under = (answer: unknown) => (isRecord(answer) ? answer.error : undefined);
