import type { BlockPayload } from "../records";
import { type ReplyOutcome, type SentForm, useAnswer } from "./AnswerContext";
import { memoryOf } from "./useRemembered";

/** A reply that changes something: it goes out once, and can be repeated only after it has failed. */
export function useSubmission(record: object) {
  const { isCurrent, reply } = useAnswer();
  const progress = memoryOf<"open" | "sending" | "sent">(record, "submission", () => "open");
  const state = progress.useValue();

  async function submit(words: string, payload: BlockPayload, form: SentForm): Promise<ReplyOutcome> {
    if (!isCurrent || progress.value !== "open") return "unsent";
    progress.value = "sending";
    const outcome = await reply(words, payload, form);
    progress.value = outcome === "taken" ? "sent" : "open";
    return outcome;
  }

  return { submit, state: state === "open" && !isCurrent ? ("closed" as const) : state };
}
