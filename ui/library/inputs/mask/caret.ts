import type { MaskKind } from "./applyMask";

const digitCount = (text: string) => text.replace(/\D/g, "").length;

/** Where the caret belongs once the mask has rewritten what was typed: between the same digits as before. */
export function caretAfterMask(
  kind: MaskKind | (string & {}),
  typed: string,
  caret: number,
  masked: string,
): number {
  // An amount gains and loses zeros in front, so its digits are counted from the right.
  const digitsBefore =
    kind === "money"
      ? digitCount(masked) - digitCount(typed.slice(caret))
      : digitCount(typed.slice(0, caret));
  const places = [...masked.matchAll(/\d/g)].map(({ index }) => index);
  if (digitsBefore <= 0) return places[0] ?? masked.length;
  return (places[digitsBefore - 1] ?? masked.length - 1) + 1;
}
