import { LinkPosition } from "@quarvel/core/analytics";
import type { WbbAnalyticIds } from "@quarvel/features/wbb/analytics";
import {
  WBBLegalTypes,
  WbbAnalyticsComponentIds,
  WbbAnalyticsImpressionClickEventIds,
  WbbAnalyticsImpressionEventIds,
  WbbAnalyticsPageIds,
} from "@quarvel/features/wbb/names";

const Pages = WbbAnalyticsPageIds;
const { Checkout: links, CheckoutTC } = WbbAnalyticsComponentIds;

export const createCheckoutPageLoadAnalyticIDs = (): WbbAnalyticIds => ({ pageId: Pages.Checkout });

const link = (componentId: string, destinationPageId: string) => (): WbbAnalyticIds => ({
  pageId: Pages.Checkout,
  componentId,
  destinationPageId,
});

export const createEditShippingAddressLinkClickAnalyticIDs = link(links.EditAddress, Pages.ChangeAddress);
export const createEditPaymentLinkClickAnalyticIDs = link(links.EditPayment, Pages.PaymentMethodSelection);

export const createRewardImpressionAnalytics = (): WbbAnalyticIds => ({
  pageId: Pages.Checkout,
  eventId: WbbAnalyticsImpressionEventIds.Checkout.rewardBannerImpression,
});

export const createCkoRewardCardImpressionClickAnalytics = (): WbbAnalyticIds => ({
  pageId: Pages.Checkout,
  eventId: WbbAnalyticsImpressionClickEventIds.Checkout.rewardsBannerImpressionClick,
  linkPosition: LinkPosition.BODY,
  destinationPageId: Pages.Checkout,
});

/** Each kind of terms has a page of its own in the reports, and a link on the checkout. */
const TERMS: Record<WBBLegalTypes, { componentId: string; pageId: string }> = {
  [WBBLegalTypes.ELECTRONIC_CONSENT]: {
    componentId: links.ElectronicConsentTC,
    pageId: Pages.ElectronicConsentTC,
  },
  [WBBLegalTypes.COMSUMER_SERVICE]: {
    componentId: links.ConsumerServiceAgreementTC,
    pageId: Pages.ConsumerServiceAgreementTC,
  },
  [WBBLegalTypes.PAPERLESS]: { componentId: links.PaperlessBillingTC, pageId: Pages.PaperlessBillingTC },
  [WBBLegalTypes.AUTOPAY]: { componentId: links.AutopayTC, pageId: Pages.AutopayTC },
};

export const createOpenTCsModalLinkClick = (type: WBBLegalTypes): WbbAnalyticIds => ({
  pageId: Pages.Checkout,
  componentId: TERMS[type]?.componentId,
  destinationPageId: TERMS[type]?.pageId,
});

export const createTCsModalPageLoadAnalyticIDs = (type: WBBLegalTypes): WbbAnalyticIds => ({
  pageId: TERMS[type]?.pageId,
});

const leaveTerms =
  (componentId: string) =>
  (type: WBBLegalTypes): WbbAnalyticIds => ({
    pageId: TERMS[type]?.pageId,
    componentId,
    destinationPageId: Pages.Checkout,
  });

export const createIAgreeTCsModalLinkClick = leaveTerms(CheckoutTC.IAgree);
export const createCloseTCsModalLinkClick = leaveTerms(CheckoutTC.Close);
