import { isRecord } from "@quarvel/core/utils/pure";
import { ToastIconType, type ToastRecord } from "@quarvel/ui/library/toast";
import type { ErrorAction } from "./records";
import { text } from "./texts";

/** What the back end wants the customer to read: nothing in a plain failure, an empty list for silence. */
export function errorActionsOf(error: unknown): ErrorAction[] | undefined {
  const body = isRecord(error) ? error.data : undefined;
  const actions = isRecord(body) ? body.actions : undefined;
  return Array.isArray(actions) ? (actions as ErrorAction[]) : undefined;
}

/** The toast for a change that failed: in the back end's words, else in our own. */
export function failureToast(error?: unknown): ToastRecord {
  const [action] = errorActionsOf(error) ?? [];
  return {
    iconType: ToastIconType.ERROR,
    title: action?.data?.title ?? text("callAssistantCommon.notDone"),
    text: action?.data?.message ?? text("callAssistantCommon.tryAgain"),
  };
}
