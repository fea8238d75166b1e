import { duringSession } from "@quarvel/core/session";
import { useIsMounted } from "@quarvel/core/utils/hooks";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { useRef } from "react";

/** For what is asked while somebody types: answers overtake each other, and only the newest question's counts. */
export function useNewestAnswer<Question, Answer>(ask: (question: Question) => Promise<Answer>) {
  const questions = useRef(0);
  const isMounted = useIsMounted();
  return {
    /** Answers nothing when another question has come since. */
    async ask(question: Question): Promise<ServiceResult<Answer> | undefined> {
      const own = ++questions.current;
      const result = await duringSession(until(ask(question)));
      return own === questions.current && isMounted.current ? result : undefined;
    },
    forget: () => void questions.current++,
  };
}
