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

/** The toast for a change that failed: in the back end's words, else in our own. */
export function failureToast(error?: unknown): ToastRecord {
  const [action] = errorActionsOf(error) ?? [];
  const { title, message } = action
    ? (action.data ?? unknownError().data)
    : { title: text("callAssistantCommon.notDone"), message: text("callAssistantCommon.tryAgain") };
  return { iconType: ToastIconType.ERROR, title, text: message };
}
