/*
 * Reports payment clicks with the link position fixed to BODY. The two sendAnalytics functions
 * pass their fields to AnalyticsManager, while the others meet in sendLinkClick, which gives
 * analyticsHandler a page model as well.
 */
import {
  AnalyticsManager,
  analyticsHandler,
  type ImpressionClick,
  LinkPosition,
  type PageModel,
} from "@quarvel/core/analytics";
import { makePaymentMethodSelectionPage, makePaymentPage, type PaymentLink } from "./vocabulary";

/**
 * The position is left out of the accepted type and written after the spread, so it wins over a
 * stray one in the click.
 */
export const sendAnalyticsImpressionClick = (click: Omit<ImpressionClick, "linkPosition">): void =>
  AnalyticsManager.sendRNImpressionClick({ ...click, linkPosition: LinkPosition.BODY });

export const sendAnalyticsLinkClick = (
  linkDestinationUrl: string | undefined,
  linkName: string | undefined,
): void =>
  AnalyticsManager.sendRNLinkClick({ linkDestinationUrl, linkName, linkPosition: LinkPosition.BODY });

export const sendLinkClick = ({ url, title }: PaymentLink, page: PageModel): void =>
  analyticsHandler.trackLinkClick(
    { linkName: title, linkPosition: LinkPosition.BODY },
    { linkDestinationUrl: url },
    page,
  );

export const sendMakePaymentLinkClick = (link: PaymentLink): void => sendLinkClick(link, makePaymentPage);

export const sendMakePaymentMethodSelectionLinkClick = (link: PaymentLink): void =>
  sendLinkClick(link, makePaymentMethodSelectionPage);
