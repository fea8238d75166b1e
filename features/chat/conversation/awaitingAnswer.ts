import { chatAction } from "./chatSlice";
import { chatDispatch } from "./store";

/** The chat shows that it is thinking for as long as the work lasts. */
export function awaitingAnswer<Value>(work: Promise<Value>): Promise<Value> {
  chatDispatch(chatAction.countAwaitedAnswers(1));
  return work.finally(() => chatDispatch(chatAction.countAwaitedAnswers(-1)));
}
