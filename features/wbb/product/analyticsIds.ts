/*
 * Builds the id objects that the product pages hand to the analytics hook; nothing is sent from
 * here. An object names the page where something happened and, where it applies, the component
 * that was used and the destination, as a page id or as a URL. Most builders fix the page
 * themselves. Those that take a `pageId` are for parts that stand on a page of the caller's
 * choice.
 */
import { getPageUrl, PageName } from "@quarvel/core/analytics";
import type { WbbAnalyticIds } from "@quarvel/features/wbb/analytics";
import { WbbAnalyticsComponentIds, WbbAnalyticsPageIds } from "@quarvel/features/wbb/names";

const { PDP, ContactSupport, NoServiceAddress, RewardModal } = WbbAnalyticsComponentIds;
const Pages = WbbAnalyticsPageIds;

export const createPDPPageLoadAnalyticIDs = (): WbbAnalyticIds => ({ pageId: Pages.PDP });

export const createEquipmentDetailsLinkClickAnalyticIDs = (): WbbAnalyticIds => ({
  pageId: Pages.PDP,
  componentId: PDP.EquipmentDetails,
  destinationPageId: Pages.WhatsIncluded,
});

/** Only the first of the info pages is reported. */
export const createPDPInfoPageLoadAnalyticIDs = (index: number): WbbAnalyticIds => ({
  pageId: index === 0 ? Pages.WhatsIncluded : undefined,
});

export const createPDPLetsGoLinkClickAnalyticIDs = (): WbbAnalyticIds => ({
  pageId: Pages.PDP,
  componentId: PDP.LetsGo,
  destinationPageId: Pages.Configuration,
});

/**
 * Unlike the enabled button, this one has no destination.
 */
export const createPDPDisabledLetsGoLinkClickAnalyticIDs = (): WbbAnalyticIds => ({
  pageId: Pages.PDP,
  componentId: PDP.DisabledLetsGo,
});

export const createPDPTermsLinkClickAnalyticIDs = (): WbbAnalyticIds => ({
  pageId: Pages.PDP,
  componentId: PDP.Terms,
});

/** The terms have a window of their own, on the configuration, too. */
export const createTermsWindowAnalyticIDs = (): WbbAnalyticIds => ({
  pageId: Pages.Terms,
  componentId: WbbAnalyticsComponentIds.Terms.Close,
});

export const createRewardBannerLinkClickAnalyticIDs = (): WbbAnalyticIds => ({
  pageId: Pages.PDP,
  componentId: PDP.RewardBanner,
});

// The reward's window stands on the page that opened it.

export const createCloseXLinkClickAnalyticIDs = (pageId: string): WbbAnalyticIds => ({
  pageId,
  componentId: RewardModal.closeX,
});

export const createRewardBackArrowLinkClickAnalyticIDs = (pageId: string): WbbAnalyticIds => ({
  pageId,
  componentId: RewardModal.backArrow,
});

export const createCloseDrawerLinkClickAnalyticIDs = (pageId: string): WbbAnalyticIds => ({
  pageId,
  componentId: RewardModal.closeDrawer,
});

/**
 * The bar's page and component come from the caller, but the destination is fixed. It is the page
 * id that the sheet reports when it is shown, so the click and the page load that follows it fit
 * together.
 */
export const createServiceAddressBarLinkClickAnalyticIDs = (
  pageId: string,
  componentId: string,
): WbbAnalyticIds => ({ pageId, componentId, destinationPageId: Pages.ContactSupport });

export const createChangeAddressActionSheetPageLoadAnalyticIDs = (): WbbAnalyticIds => ({
  pageId: Pages.ContactSupport,
});

/**
 * The sheet counts as a page of its own here, so the page beneath it can appear only as the
 * destination. Closing passes that page, and going to support passes undefined. `componentId` is
 * typed as one of the values of `ContactSupport`.
 */
export const createChangeAddressActionSheetLinkClickAnalyticIDs = (
  destinationPageId: string | undefined,
  componentId: (typeof ContactSupport)[keyof typeof ContactSupport],
): WbbAnalyticIds => ({ pageId: Pages.ContactSupport, componentId, destinationPageId });

/**
 * A function, so the URL is looked up when a click is reported and not when the module loads.
 */
const accountOverview = () => getPageUrl(PageName.ACCOUNT_OVERVIEW_PAGE);

export const createNoServiceAddressPageLoadAnalyticIDs = (): WbbAnalyticIds => ({
  pageId: Pages.NoServiceAddress,
});

/**
 * Shares its page and destination with the OK button's ids below; the component alone tells which
 * way out was taken.
 */
export const createBackArrowLinkClickAnalyticIDs = (): WbbAnalyticIds => ({
  pageId: Pages.NoServiceAddress,
  componentId: NoServiceAddress.BackArrow,
  destinationUrl: accountOverview(),
});

export const createOkButtonLinkClickAnalyticIDs = (): WbbAnalyticIds => ({
  pageId: Pages.NoServiceAddress,
  componentId: NoServiceAddress.OkButton,
  destinationUrl: accountOverview(),
});
