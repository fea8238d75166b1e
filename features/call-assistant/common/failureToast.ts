import { ToastIconType, type ToastRecord } from "@quarvel/ui/library/toast";
import { errorActionsOf } from "./errorActions";
import { text } from "./texts";

/** The toast for a change that failed: in the back end's words, else in our own. */
export function failureToast(error?: unknown): ToastRecord {
  const [action] = errorActionsOf(error) ?? [];
  return {
    iconType: ToastIconType.ERROR,
    title: action?.data?.title ?? text("callAssistantCommon.notDone"),
    text: action?.data?.message ?? text("callAssistantCommon.tryAgain"),
  };
}
