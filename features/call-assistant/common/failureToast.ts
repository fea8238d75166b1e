import { mayHaveArrived } from "@quarvel/core/network";
import { failureWords } from "@quarvel/frame/failure-words";
import { ToastIconType, type ToastRecord } from "@quarvel/ui/library/toast";
import { errorActionsOf } from "./errorActions";
import type { ErrorAction } from "./records";
import { text } from "./texts";

/** For a refusal whose action does not say what to tell. */
export const unknownError = () =>
  ({
    actionType: "SHOW_TOAST",
    data: {
      title: text("callAssistantCommon.unknownErrorTitle"),
      message: text("callAssistantCommon.unknownErrorText"),
    },
  }) satisfies ErrorAction;

type Words = NonNullable<ErrorAction["data"]>;

/** The toast for a change that failed: in the back end's words, else in our own, or in those for what was not made. */
export function failureToast(error?: unknown, notMade: Words = notDone()): ToastRecord {
  const [action] = errorActionsOf(error) ?? [];
  const own = () => (error && mayHaveArrived(error) ? notKnown() : withReason(notMade, error));
  const { title, message } = action ? (action.data ?? unknownError().data) : own();
  return { iconType: ToastIconType.ERROR, title, text: message };
}

function withReason(words: Words, error: unknown): Words {
  const reason = failureWords("refused", error);
  return reason ? { title: reason.title ?? words.title, message: reason.text } : words;
}

const notDone = (): Words => ({
  title: text("callAssistantCommon.notDone"),
  message: text("callAssistantCommon.tryAgain"),
});
const notKnown = (): Words => ({
  title: failureWords("unknown").title,
  message: text("callAssistantCommon.lookAgain"),
});
