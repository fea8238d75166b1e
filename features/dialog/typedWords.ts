import { refusalOf } from "@quarvel/core/network";
import { getErrorStatus } from "@quarvel/core/utils/pure";
import { refusalLine } from "@quarvel/frame/failure-words";

/** Refusals that the same words may get again: they are too long, or hold one that a filter knows. */
export const mayBeForWords = (failure: unknown): boolean =>
  [400, 413, 422].includes(getErrorStatus(failure) ?? 0);

/** Why the service has refused a message, if it says so. */
export const reasonGiven = (failure: unknown): string | undefined =>
  refusalOf(failure) && refusalLine(failure);

/** Words that come back to the input bar stand before what was typed there since. */
export function returnWords(draft: { value: string }, words: string): void {
  draft.value = [words, draft.value].filter((part) => part.trim()).join("\n");
}
