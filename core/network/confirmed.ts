import { isRecord } from "@quarvel/core/utils/pure";
import { readJson } from "./exchange";
import type { RequestResult } from "./types";

/** A change got an answer, but none of the back end: whether it was made is open. */
export class NotConfirmed extends Error {
  override name = "NotConfirmed";
  /** It is told like a bad gateway: no refusal, and another try may help. */
  readonly status = 502;

  constructor() {
    super("The answer does not confirm the change");
  }
}

/** A hotel's sign-in page takes the place of any answer, and some errors call themselves a success. */
export function isForeignAnswer(payload: unknown): boolean {
  if (typeof payload !== "string") return isRecord(payload) && /^error$/i.test(String(payload.status));
  return payload.trimStart().startsWith("<") || isForeignAnswer(readJson(payload).value ?? {});
}

/** For the answer of a change: silence is no word of the back end's either. */
export function confirmed<Payload>(result: RequestResult<Payload>): RequestResult<Payload> {
  const isSilent = typeof result.payload === "string" ? !result.payload.trim() : result.payload === undefined;
  if (isSilent || isForeignAnswer(result.payload)) throw new NotConfirmed();
  return result;
}
