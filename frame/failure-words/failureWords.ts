import { refusalKind, refusalOf } from "@quarvel/core/network";
import { text } from "./texts";

interface Words {
  title: string;
  text: string;
}

/** The room's own title stays where it has none: that says what was refused, and this why. */
export type Reason = Partial<Words> & Pick<Words, "text">;

/**
 * What every room says of a change that has never left, or of which nobody knows what has become. Icon and place are the
 * room's own, and so are words that tell more.
 */
export function failureWords(fate: "unsent" | "unknown"): Words;
/** What is known not to be made has no title of its own, either. */
export function failureWords(fate: "unsent" | "unknown" | "notMade"): Reason;
/**
 * Why it was refused, to lay over the room's own words: the carrier's reason, else one true sentence. Without either
 * there is nothing, and the room's own words hold. With one, another try would fail the same way.
 */
export function failureWords(fate: "refused", failure: unknown): Reason | undefined;
export function failureWords(
  fate: "unsent" | "unknown" | "notMade" | "refused",
  failure?: unknown,
): Reason | undefined {
  if (fate === "notMade") return { text: text("failureWords.notMade") };
  if (fate !== "refused")
    return { title: text(`failureWords.${fate}.title`), text: text(`failureWords.${fate}.text`) };
  const kind = refusalKind(failure);
  return refusalOf(failure) ?? (kind && { text: text(`failureWords.${kind}`) });
}

/** The same reason for a room that has one line to say it in. */
export function refusalLine(failure: unknown): string | undefined {
  const { title, text } = failureWords("refused", failure) ?? {};
  if (!title || !text) return title || text;
  return /[.!?…]$/.test(title) ? `${title} ${text}` : `${title}. ${text}`;
}
