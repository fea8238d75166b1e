import { useRef, useState } from "react";

/**
 * A field is judged once the customer has gone on from it. Not at its blur: in a browser that comes in the middle
 * of a press, and the error's line would move what is being pressed from under it.
 */
export function useJudgedFields<Name extends string>() {
  const [judged, setJudged] = useState<Name[] | "all">([]);
  const lastEntered = useRef<Name>(undefined);
  const judge = (name: Name) => setJudged((before) => (before === "all" ? before : [...before, name]));

  return {
    isJudged: (name: Name) => judged === "all" || judged.includes(name),
    judgeAll: () => setJudged("all"),
    handlersOf: (name: Name) => ({
      onFocus() {
        if (lastEntered.current && lastEntered.current !== name) judge(lastEntered.current);
        lastEntered.current = name;
      },
      // Phones alone tell of this, and after the finger has lifted.
      onEndEditing: () => judge(name),
    }),
  };
}
