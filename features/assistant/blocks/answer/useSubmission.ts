import { uuid } from "@quarvel/platform/uuid";
import type { BlockPayload } from "../records";
import { useAnswer } from "./AnswerContext";
import { memoryOf } from "./useRemembered";

/** A reply that changes something: it goes out once, and can be repeated only after it has failed. */
export function useSubmission(record: object) {
  const { isCurrent, reply } = useAnswer();
  const progress = memoryOf<"open" | "sending" | "sent">(record, "submission", () => "open");
  /** Stays until an answer comes, so that what is sent again after a lost one pays and books nothing twice. */
  const messageID = memoryOf(record, "messageID", uuid);
  const state = progress.useValue();

  async function submit(words: string, payload?: BlockPayload): Promise<boolean> {
    if (!isCurrent || progress.value !== "open") return false;
    progress.value = "sending";
    const outcome = await reply(words, payload, messageID.value);
    if (outcome === "refused") messageID.value = uuid();
    progress.value = outcome === "taken" ? "sent" : "open";
    return outcome === "taken";
  }

  return { submit, state: state === "open" && !isCurrent ? ("closed" as const) : state };
}
