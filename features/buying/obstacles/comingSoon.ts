/*
 * Tells the customer in a toast that a phone isn't on sale yet, and reports the impression if the
 * content brings a record for it. The toast waits for the check whether a reminder is already
 * saved, because that decides whether it gets a button.
 */
import { AnalyticsManager, type ImpressionClick } from "@quarvel/core/analytics";
import { showToastOfPage } from "@quarvel/frame/navigation/page-toast";
import { isReminderSaved, type LaunchReminder, remindOfLaunch } from "@quarvel/frame/prompts/launch-reminder";
import { RetryPositions, ToastIconType } from "@quarvel/ui/library/toast";
import { text } from "./texts";

/** Why a phone can't be had yet, and the day on which it can. */
export interface ComingSoon {
  /**
   * An empty title counts as missing and gives way to the "Coming soon" text; a missing body
   * becomes an empty one.
   */
  toastMessageTitle?: string;
  toastMessageBody?: string;
  impressionClickAnalytics?: ImpressionClick;
  addToCalendar?: LaunchReminder;
}

/**
 * Applies only to a toast with the calendar button; without it no timeout is passed.
 */
const TOAST_SECONDS = 6;

/** Offers the day for the calendar until it stands there. */
export async function tellComingSoon(
  comingSoon: ComingSoon = {},
  deviceName: string | undefined,
): Promise<void> {
  const { toastMessageTitle, toastMessageBody = "", impressionClickAnalytics, addToCalendar } = comingSoon;
  if (impressionClickAnalytics) AnalyticsManager.sendRNImpressionClick(impressionClickAnalytics);
  const isOffered = addToCalendar && !(await isReminderSaved(addToCalendar));
  showToastOfPage({
    title: toastMessageTitle || text("buyingObstacles.notOnSale"),
    text: toastMessageBody,
    iconType: ToastIconType.CLOCK_ALERT,
    showCloseButton: false,
    ...(isOffered && {
      actionButtonLabel: addToCalendar.buttonText,
      // The reminder's promise isn't awaited, so the toast's action returns at once.
      action: () => void remindOfLaunch(addToCalendar, deviceName),
      actionPosition: RetryPositions.RIGHT_MULTILINE,
      toastCustomTimeout: TOAST_SECONDS,
    }),
  });
}
