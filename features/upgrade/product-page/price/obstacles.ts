/*
 * Tells the customer in a toast why the order can't go on. `tell` takes title and body from a
 * table of text keys, while `tellComingSoon` uses wording that comes with the data and can add a
 * button for a calendar reminder.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import type { ComingSoon } from "@quarvel/features/device-page";
import { remindOfLaunch } from "@quarvel/frame/prompts/launch-reminder";
import { RetryPositions, showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { text } from "../texts";
import type { Obstacle } from "./priceSummary";

/**
 * Used only for a toast that carries the reminder button.
 */
const REMINDER_TOAST_SECONDS = 6;

const REASONS = {
  noPrice: ["upgradePage.priceNotThere", "upgradePage.priceNotThereText"],
  soldOut: ["upgradePage.soldOut", "upgradePage.soldOutText"],
  openAccessories: ["upgradePage.openAccessories", "upgradePage.openAccessoriesText"],
} as const satisfies Record<Exclude<Obstacle, "notOnSale">, readonly [string, string]>;

/** A press on the dead button says why it is dead. */
export function tell(obstacle: Exclude<Obstacle, "notOnSale">): void {
  const [title, body] = REASONS[obstacle];
  showToast({
    title: text(title),
    text: text(body),
    iconType: ToastIconType.ERROR_ALERT_ICON,
    showCloseButton: false,
  });
}

/** The day on which the phone can be had goes into the calendar, if the customer likes. */
export function tellComingSoon(comingSoon: ComingSoon = {}, deviceName: string | undefined): void {
  // Without any `comingSoon` the toast still appears: it has the page's own title, an empty body
  // and no button, and no impression is reported.
  const { toastMessageTitle, toastMessageBody = "", impressionClickAnalytics, addToCalendar } = comingSoon;
  if (impressionClickAnalytics) AnalyticsManager.sendRNImpressionClick(impressionClickAnalytics);
  // Spreading `undefined` adds nothing, so without `addToCalendar` all four fields of the button
  // stay out of the toast.
  showToast({
    title: toastMessageTitle ?? text("upgradePage.notOnSale"),
    text: toastMessageBody,
    iconType: ToastIconType.CLOCK_ALERT,
    showCloseButton: false,
    ...(addToCalendar && {
      actionButtonLabel: addToCalendar.buttonText,
      // The reminder starts only when the button is pressed, and `void` drops its result: the
      // toast does not wait for it.
      action: () => void remindOfLaunch(addToCalendar, deviceName),
      actionPosition: RetryPositions.RIGHT_MULTILINE,
      toastCustomTimeout: REMINDER_TOAST_SECONDS,
    }),
  });
}
