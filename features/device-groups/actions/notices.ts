import { mayHaveArrived } from "@quarvel/core/network";
import { getAppSelector, store } from "@quarvel/core/store";
import { failureWords } from "@quarvel/frame/failure-words";
import { showToastOfPage } from "@quarvel/frame/navigation/page-toast";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import type { GroupRequest } from "./deviceGroupsService";
import { type GroupProblem, PROBLEM_TEXTS } from "./rules";
import { selectGroupLabels, selectHeldHome, selectReadAt } from "./state";

/** A notice with a link would stay until it is closed, on whatever page the customer is by then. */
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

export function messageWithWarning(
  title?: string,
  text?: string,
  link?: { linkText?: string; onLinkPress: () => void },
): void {
  showToastOfPage({ title, text, iconType: ToastIconType.WARNING, showCloseButton: true, ...link });
}

/** Tells of a broken rule, and answers whether all is well. */
export function passes(problem: GroupProblem | undefined): boolean {
  const labels = getLabels();
  if (problem)
    showToastOfPage({
      title: labels[problem],
      text: labels[PROBLEM_TEXTS[problem]],
      iconType: ToastIconType.URGENT,
      showCloseButton: true,
    });
  return !problem;
}

/**
 * Tells of a failed change wherever the customer is by then. A first failure offers another try, the next asks for
 * patience, and a refusal says why. A change that may have been made all the same is none of these: another try tells,
 * and so may the groups, as long as the notice shows. Answers whether another try was offered.
 */
export function onApiFail(
  error: Error,
  retry: () => void,
  isRepeated: boolean,
  seeing?: { request: GroupRequest; onSeen: () => void },
): boolean {
  const labels = getLabels();
  const isOpen = mayHaveArrived(error);
  const reason = failureWords("refused", error);
  const offersRetry = isOpen || !(isRepeated || reason);
  const [title, text] = isOpen
    ? [labels.changeUnansweredTitle, labels.changeUnansweredDesc]
    : isRepeated && !reason
      ? [labels.failedAgainTitle, labels.failedAgainDesc]
      : [labels.changeFailedTitle, labels.changeFailedDesc];
  showToast({
    title,
    text,
    ...reason,
    iconType: offersRetry ? ToastIconType.WARNING : ToastIconType.URGENT,
    ...(offersRetry && { linkText: labels.retry, onLinkPress: retry }),
    showCloseButton: true,
    toastCustomTimeout: UNDO_SECONDS,
    onGone: isOpen && seeing ? onceSeen(seeing.request, seeing.onSeen) : undefined,
  });
  return offersRetry;
}

/** Waits until the home's groups, read anew, show the change. The answer ends that. */
function onceSeen({ ban, isMade }: GroupRequest, onSeen: () => void): () => void {
  const since = Date.now();
  const stop = store.subscribe(() => {
    if (getAppSelector(selectReadAt) <= since) return;
    const home = getAppSelector(selectHeldHome);
    if (home?.ban !== ban || !isMade(home.groups, undefined)) return;
    stop();
    onSeen();
  });
  return stop;
}
