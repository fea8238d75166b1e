/*
 * Sends bill payment links to one fixed page of the site. The inherited `handleLink` calls
 * `buildNavigationLink` with the parsed link, reports the result to analytics and navigates to it.
 */
import { logger } from "@quarvel/core/logger";
import { isBillPaymentDeepLink, type LinkDescriptor, LinkType } from "@quarvel/frame/navigation/links";
import { RedirectionType } from "@quarvel/frame/web/types";
import { DeepLinksHandlerBase } from "./deepLinksHandlerBase";
import { describeDeepLink, type ParsedLink, requiresAuthOf } from "./parseLink";

export class BillPaymentsDeepLinksHandler extends DeepLinksHandlerBase {
  shouldHandleLink(url: string): boolean {
    return isBillPaymentDeepLink(url);
  }

  /**
   * The link's own path is not followed: its query goes on as `pageParams`, and also decides
   * whether a sign-in is required.
   */
  buildNavigationLink(url: string, { query }: ParsedLink): LinkDescriptor {
    logger.info(`DEEP LINKS:: handling bill payment deep links ${describeDeepLink(url)}`);
    return {
      type: LinkType.URL,
      redirectionType: RedirectionType.BRENLOW,
      url: "/acctmgmt/passthrough/billandpay",
      action: "BillPayment",
      isDeepLink: true,
      requiresAuth: requiresAuthOf(query),
      pageParams: query,
      originalUrl: url,
    };
  }
}
