/*
 * Holds the names and values that the waiting room uses for analytics and for its cookie; the
 * cookie's domain is read from the app settings once, when the module loads.
 */
import { PageName, PageUrl } from "@quarvel/core/analytics";
import { settings } from "@quarvel/core/config";

export const queueItReferralFlow = "Queue IT";

/** Tells the site that the customer has waited already. */
export const queueItCookieName = "nativeQueueStatus";
export const queueItCookieValue = "true_";
export const queueItCookieDomain = settings.initialCookies.domain;

export const queueItLinkName = "QueueIT_Go to your account";
export const accountDestinationUrl = PageUrl[PageName.HOME_PAGE];

export const QueueItEvents = {
  OPENING_QUEUE_VIEW: "openingQueueView",
  WEB_VIEW_CLOSED: "webViewClosed",
} as const;
