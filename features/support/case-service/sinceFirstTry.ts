import { mayHaveArrived } from "@quarvel/core/network";
import { sessionValue } from "@quarvel/core/session";
import type { ServiceResult } from "@quarvel/core/utils/pure";

const knownAtFirst = sessionValue(() => new Map<string, unknown>());

/**
 * For what a look can tell only by its being new. While the outcome is open, each further try of the same name is
 * compared with what was known before the first one: a newer list may hold the thing already.
 */
export async function sinceFirstTry<Known, Payload>(
  name: string,
  known: Known,
  attempt: (known: Known) => Promise<ServiceResult<Payload>>,
): Promise<ServiceResult<Payload>> {
  const first = knownAtFirst.value.has(name) ? (knownAtFirst.value.get(name) as Known) : known;
  knownAtFirst.value.set(name, first);
  const result = await attempt(first);
  const [error] = result;
  if (!error || !mayHaveArrived(error)) knownAtFirst.value.delete(name);
  return result;
}
