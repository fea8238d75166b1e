import type { ImpressionClick } from "@quarvel/core/analytics";
import type { LaunchReminder } from "@quarvel/frame/prompts/launch-reminder";

/** What the back end says of a phone that can't be had yet. */
export interface ComingSoon {
  title?: string;
  body?: string;
  /** Its day, for the customer's calendar. */
  addToCalendar?: LaunchReminder;
  impressionClickAnalytics?: ImpressionClick;
}
