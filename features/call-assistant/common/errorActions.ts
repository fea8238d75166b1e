import { NotMade } from "@quarvel/core/network";
import { isRecord } from "@quarvel/core/utils/pure";
import type { ErrorAction } from "./records";

/** What the back end wants the customer to read: nothing in a plain failure, an empty list for silence. */
export function errorActionsOf(failure: unknown): ErrorAction[] | undefined {
  const error = failure instanceof NotMade ? failure.lostAnswer : failure;
  const body = isRecord(error) ? error.data : undefined;
  const actions = isRecord(body) ? body.actions : undefined;
  return Array.isArray(actions) ? (actions as ErrorAction[]) : undefined;
}
