import { useEffect, useState } from "react";
import type { TextInputChangeEvent } from "react-native";

type Edit = { typed: string; caret: number };

/**
 * An input whose text is rewritten, as a card number is put into groups, throws its caret to the end. This gives
 * the place where it belongs, once for each time that the text is written.
 */
export function useCaret(text: string | undefined) {
  const [edit, setEdit] = useState<Edit>();
  const [placed, setPlaced] = useState<{ edit: Edit; text: string }>();

  const isPlaced = placed?.edit === edit && placed?.text === text;
  const place = edit && text !== undefined && !isPlaced ? caretAfterRewriting(edit, text) : undefined;
  useEffect(() => {
    if (edit && text !== undefined && place !== undefined) setPlaced({ edit, text });
  }, [edit, text, place]);

  return {
    selection: place === undefined ? undefined : { start: place, end: place },
    noteChange: (event: TextInputChangeEvent) => {
      const typed = event.nativeEvent.text;
      setEdit({ typed, caret: caretOf(event) ?? typed.length });
    },
    forget: () => setEdit(undefined),
  };
}

/** Phones tell it with the change, browsers on the input itself. */
function caretOf({ nativeEvent }: TextInputChangeEvent): number | null | undefined {
  const { selection, target } = nativeEvent as { selection?: { end: number }; target?: unknown };
  return selection?.end ?? (target as { selectionEnd?: number | null } | undefined)?.selectionEnd;
}

const LETTER_OR_DIGIT = /[\p{L}\p{N}]/gu;
const signsOf = (text: string) => (text.match(LETTER_OR_DIGIT) ?? []).join("").toLowerCase();

/** The place between the same letters and digits as before; none where the caret may stay as it is. */
function caretAfterRewriting({ typed, caret }: Edit, text: string): number | undefined {
  if (text === typed || caret === typed.length) return undefined;
  const before = signsOf(typed.slice(0, caret));
  const after = signsOf(typed.slice(caret));
  const all = signsOf(text);
  // Rewriting adds nothing but zeros. What is longer came from elsewhere, such as a picked suggestion.
  if (all.replace(/^0+/, "").length > before.length + after.length) return undefined;
  // A card number is cut at its end. An amount gains and loses zeros in front, so it is counted from the right.
  const isCutAtEnd = all.length <= before.length + after.length && all.startsWith(before);
  const count = isCutAtEnd ? before.length : all.length - after.length;
  const places = [...text.matchAll(LETTER_OR_DIGIT)].map(({ index }) => index);
  if (count <= 0) return places[0] ?? text.length;
  return (places[count - 1] ?? text.length - 1) + 1;
}
