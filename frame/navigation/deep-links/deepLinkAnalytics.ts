/*
 * Builds one page-load event from a finished link. The referrer is read from `pageParams`, so a
 * link built without its query there reports none.
 */
import { analyticsHandler } from "@quarvel/core/analytics";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";

/**
 * Shared with the code that adds the referrer to addresses, so that writing and reading use the
 * same key.
 */
export const REFERRER_QUERY_PARAMETER_NAME = "aa_ref";

/** Reports that a campaign or another app has led the customer here. */
export function sendDeepLinkAnalytics({ action, originalUrl, pageParams, url }: LinkDescriptor): void {
  analyticsHandler.pageLoad(
    {
      action,
      "page.location._addressBarFullURL": originalUrl,
      "page.pageInfo.lineOfBusiness": "General",
      "page.category.pageFunction": "Service",
      referrer: pageParams?.[REFERRER_QUERY_PARAMETER_NAME],
      deferred: pageParams?.deferred,
      linkDestinationUrl: "/myquarvelapp/virtual/campaigncapturelistener",
      deepLinkDestinationUrl: url?.split("?", 1)[0],
    },
    "myQuarvel Native Campaign Capture Listener Pg",
  );
}
