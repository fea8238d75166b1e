/*
 * Decides whether the text of a card's input may be sent, and what to say if not. Emptiness is
 * judged first, so an optional input left blank passes whatever its pattern demands.
 */
import type { CardNode } from "@quarvel/frame/adaptive-cards";
import { text } from "../texts";

export const isRequired = (element: CardNode) => Boolean(element.isRequired || element.required);

export function checkInput(element: CardNode, typed = ""): { valid: boolean; message?: string } {
  const value = typed.trim();
  // The card's own message takes precedence for a missing value and for a malformed one alike.
  const refused = (message: string) => ({ valid: false, message: element.errorMessage || message });
  if (!value) return isRequired(element) ? refused(text("assistantBlocks.required")) : { valid: true };
  return matches(value, element.regex) ? { valid: true } : refused(text("assistantBlocks.invalid"));
}

/** A pattern that does not compile lets nothing pass. */
function matches(value: string, pattern = ""): boolean {
  try {
    return new RegExp(pattern).test(value);
  } catch {
    return false;
  }
}
