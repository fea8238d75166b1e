/*
 * Sends the analytics of the internet service rows and carries out their presses. Impressions and
 * clicks start from the same slot description, so that a click can be matched to the row that was
 * shown. A press on a row selects the service, navigates and then reports where it led. A press on
 * a status box takes its own link or flow if it has one, and otherwise goes the way of the row.
 */
import { AnalyticsManager, ContentSystem, getPageUrl, LinkPosition, PageName } from "@quarvel/core/analytics";
import { getAppDispatch } from "@quarvel/core/store";
import { addBrenlowBaseUrl } from "@quarvel/core/utils/urls";
import { type InternetService, setSelectedInternetIndex } from "@quarvel/features/internet/details";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { AccountOverviewRoute } from "@quarvel/frame/navigation/screen-names";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";

/**
 * `index` counts from zero and the slot from one: the service at index 4 is reported as slot 5.
 */
const slotOf = ({ internetType, statusDetails }: InternetService, index: number) => ({
  slotOrder: index + 1,
  componentOrder: 8,
  contentSystem: ContentSystem.FOLGRANE,
  contentFriendlyName: `${internetType} card`,
  componentName: "WBB Card",
  optionalData: { serviceStatus: statusDetails?.status },
});

export function sendImpressionAnalytics(service: InternetService, index: number): void {
  const { internetType, statusDetails } = service;
  // The later spread replaces the slot's friendly name: a suspended WBB service gives "WBB -
  // SUSPENDED card". Without a status it adds nothing, and "WBB card" stays.
  AnalyticsManager.sendRNImpression({
    ...slotOf(service, index),
    ...(internetType === "WBB" &&
      statusDetails?.status && { contentFriendlyName: `WBB - ${statusDetails.status} card` }),
  });
}

function sendImpressionClickAnalytics(
  service: InternetService,
  index: number,
  linkDestinationUrl = "",
): void {
  const slot = slotOf(service, index);
  // The slot's optional data is spread again inside the new object, since replacing it outright
  // would drop the service status.
  AnalyticsManager.sendRNImpressionClick({
    ...slot,
    linkDestinationUrl,
    linkName: service.internetType ?? "",
    linkPosition: LinkPosition.BODY,
    optionalData: { ...slot.optionalData, "page.pageInfo.lineOfBusiness": "HOME SOLUTIONS" },
  });
}

/** Broadband and DSL are managed on the web site, fixed wireless in the internet hub. */
export function openInternetService(service: InternetService, index: number): void {
  // Dispatched before any navigation, so that the hub finds the pressed service selected. The
  // index has to be the service's place in the stored list of account services.
  getAppDispatch()(setSelectedInternetIndex(index));
  const { internetType, bbLink, dslLink, accountNumber } = service;
  if (internetType === "BB" || internetType === "DSL") {
    const urlToNavTo = addBrenlowBaseUrl(internetType === "BB" ? bbLink : dslLink);
    urlNavigationHandler.navigateToURL({
      urlToNavTo,
      requiresAuth: true,
      alwaysUseFirstTimeUrl: true,
      inFocus: { ban: accountNumber },
    });
    sendImpressionClickAnalytics(service, index, urlToNavTo);
  } else {
    rootNavigation.navigate(AccountOverviewRoute.InternetHub);
    sendImpressionClickAnalytics(service, index, getPageUrl(PageName.INTERNET_HUB));
  }
}

/** The action of a status box: what the server names, else the hub, where a suspension by choice is ended. */
export function followStatusAction(service: InternetService, index: number): void {
  const { ctaLink, ctaNativeFlowId } = service.statusDetails ?? {};
  // Also the way for a service without status details. The return matters: `openInternetService`
  // reports the click itself, and going on would report it twice.
  if (!ctaLink && !ctaNativeFlowId) {
    openInternetService(service, index);
    return;
  }
  const url = addBrenlowBaseUrl(ctaLink);
  const { accountNumber } = service;
  nativeFlowNavigationHandler.navigate({
    nativeFlowId: ctaNativeFlowId,
    url,
    accountNumber,
    requiresAuth: true,
  });
  sendImpressionClickAnalytics(service, index, url);
}
