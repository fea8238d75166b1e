import { refusalKind, refusalOf } from "@quarvel/core/network";
import { text } from "./texts";

interface Words {
  title: string;
  text: string;
}

/**
 * What every room says of a change that has never left, or of which nobody knows what has become. Icon and place are the
 * room's own, and so are words that tell more.
 */
export function failureWords(fate: "unsent" | "unknown"): Words;
/** Why it was refused, to lay over the room's own words: the carrier's reason, else one true sentence, else nothing. */
export function failureWords(fate: "refused", failure: unknown): Partial<Words>;
export function failureWords(fate: "unsent" | "unknown" | "refused", failure?: unknown): Partial<Words> {
  if (fate !== "refused")
    return { title: text(`failureWords.${fate}.title`), text: text(`failureWords.${fate}.text`) };
  const kind = refusalKind(failure);
  return refusalOf(failure) ?? (kind ? { text: text(`failureWords.${kind}`) } : {});
}
