import { mayHaveArrived } from "@quarvel/core/network";
import { getAppSelector } from "@quarvel/core/store";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { type GroupProblem, PROBLEM_TEXTS } from "./rules";
import { selectGroupLabels } from "./state";

/** A notice with a link would stay until it is closed, and that of an undo has no button for it. */
const UNDO_SECONDS = 15;

export const getLabels = () => getAppSelector(selectGroupLabels);

export const hideNotice = () => showToast({ show: false });

export function showSuccessMessage(title: string | undefined, onUndoPress?: () => void): void {
  const undo = onUndoPress && {
    linkText: getLabels().undo,
    onLinkPress: onUndoPress,
    showCloseButton: false,
    toastCustomTimeout: UNDO_SECONDS,
  };
  showToast({ title, iconType: ToastIconType.SUCCESS, ...undo });
}

export function messageWithWarning(title?: string, text?: string): void {
  showToast({ title, text, iconType: ToastIconType.WARNING, showCloseButton: true });
}

function messageWithError(title?: string, text?: string): void {
  showToast({ title, text, iconType: ToastIconType.URGENT, showCloseButton: true });
}

/** Tells of a broken rule, and answers whether all is well. */
export function passes(problem: GroupProblem | undefined): boolean {
  const labels = getLabels();
  if (problem) messageWithError(labels[problem], labels[PROBLEM_TEXTS[problem]]);
  return !problem;
}

/** A first failure offers another try; the next asks for patience. */
export function onApiFail(error: Error, retry: (() => void) | undefined) {
  const labels = getLabels();
  if (!retry) return messageWithError(labels.failedAgainTitle, labels.failedAgainDesc);
  showToast({
    title: labels.changeFailedTitle,
    text: mayHaveArrived(error) ? labels.changeUnansweredDesc : labels.changeFailedDesc,
    linkText: labels.retry,
    onLinkPress: retry,
    iconType: ToastIconType.WARNING,
    showCloseButton: true,
  });
}
