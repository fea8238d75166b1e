/*
 * Shows the toast that follows a dismissed card and runs its button. An action arrives as a name
 * in the card's data and is matched when the button is pressed, not when the toast appears.
 */
import { AnalyticsManager, type ImpressionClick } from "@quarvel/core/analytics";
import { appLinkingHub } from "@quarvel/frame/navigation/stack";
import { RetryPositions, showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { Spacing } from "@quarvel/ui/theme";

const TOAST_SECONDS = 10;

/** Numbered: it also tells the name of a number. */
enum ForYouOnClickToastActions {
  NAVIGATE_NOTIFICATION_SETTINGS = 0,
}

/**
 * The member names as strings, not their numbers, since the data names its action.
 */
type ActionName = keyof typeof ForYouOnClickToastActions;

export interface ForYouToast {
  text: string;
  actionLabel?: string;
  action?: ActionName;
  analytics?: ImpressionClick;
}

/**
 * An absent or unknown action ends here, with neither navigation nor a click reported. Otherwise
 * the click is sent before the settings open.
 */
function forYouToastAction(action?: ActionName, analytics?: ImpressionClick): void {
  if (action !== "NAVIGATE_NOTIFICATION_SETTINGS") return;
  if (analytics) AnalyticsManager.sendRNImpressionClick(analytics);
  appLinkingHub.openLinkingUrl("NotificationSettings");
}

/**
 * Without actionLabel both the action and the label are undefined, and the toast is plain text.
 */
export function showForYouToast({ text, actionLabel, action, analytics }: ForYouToast): void {
  showToast({
    show: true,
    text,
    toastCustomTimeout: TOAST_SECONDS,
    iconType: ToastIconType.NOTIFICATION,
    // Without its own word the button would say "Try again", where nothing failed.
    action: actionLabel ? () => forYouToastAction(action, analytics) : undefined,
    toastPosition: Spacing["3XL"] + Spacing.M,
    actionPosition: RetryPositions.RIGHT_MULTILINE,
    actionButtonLabel: actionLabel,
    showCloseButton: false,
  });
}
