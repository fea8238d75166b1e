import {
  AnalyticsManager,
  type ImpressionClick,
  LinkPosition,
  type PageModel,
  type PageName,
  PageUrl,
} from "@quarvel/core/analytics";
import { addBrenlowBaseUrl } from "@quarvel/core/utils/urls";
import type { Cta, WebLink } from "@quarvel/features/payments/model";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";

/** Where the site shows bills and changes AutoPay. */
export const BILLING_CENTER = "/acctmgmt/billing/mybillingcenter";

/** Where it helps with them. */
export const BILLING_SUPPORT = "/support/topic/my-account/";

export interface CardButton {
  title: string;
  onPress: () => void;
}

export interface CtaOptions {
  ctaButton: Cta | undefined;
  /** The account that the card is about. */
  accountNumber: string | undefined;
  serviceName?: string;
  componentOrder?: number;
  requiresAuth?: boolean;
  pageVisit?: PageModel;
  /** Serves the button where it names one of the payment flows. */
  openNativeScreen?: () => void;
  useTitleB?: boolean;
  isImpressionLinkClick?: boolean;
  /** Reported in place of what the button itself brings. */
  impressionLinkClickReport?: ImpressionClick;
}

/** A button as the server sends it, made into one that reports its press and follows its link. */
export function getCTAButton(options: CtaOptions): CardButton | undefined {
  const { ctaButton, useTitleB } = options;
  if (!ctaButton) return undefined;
  return {
    title: (useTitleB && ctaButton.titleB) || ctaButton.title || "",
    onPress: () => onButtonClicked(ctaButton, options),
  };
}

export const namesTheWay = ({ url, nativeFlowId, ctaActions }: Cta): boolean =>
  Boolean(url || nativeFlowId || ctaActions?.length);

function onButtonClicked(cta: Cta, options: CtaOptions): void {
  report(cta, options);
  const { url, nativeFlowId, handoffType, ctaActions } = cta;
  const { accountNumber, requiresAuth = false, openNativeScreen } = options;
  if (openNativeScreen && !namesTheWay(cta)) openNativeScreen();
  else
    nativeFlowNavigationHandler.navigate({
      url,
      nativeFlowId,
      handoffType,
      ctaActions,
      accountNumber,
      requiresAuth,
      openNativeScreen,
    });
}

function report({ adb_reporting, nativeFlowId }: Cta, options: CtaOptions): void {
  const { impressionLinkClickReport, isImpressionLinkClick = true } = options;
  if (impressionLinkClickReport) {
    AnalyticsManager.sendRNImpressionClick(impressionLinkClickReport);
  } else if (adb_reporting && isImpressionLinkClick) {
    AnalyticsManager.sendRNImpressionClick({
      ...cardImpression(options.serviceName, options.componentOrder),
      linkPosition: LinkPosition.BODY,
      ...adb_reporting,
      optionalData: options.pageVisit?.optionalData,
    });
  } else if (adb_reporting) {
    sendLinkClick(
      adb_reporting.linkDestinationUrl ?? "",
      adb_reporting.linkName ?? "",
      Boolean(nativeFlowId),
    );
  }
}

/** How analytics knows the card of a service. */
export const cardImpression = (serviceName: string | undefined, componentOrder = 1) => ({
  slotOrder: 1,
  componentOrder,
  contentSystem: "FOLGRANE",
  contentFriendlyName: serviceName,
  componentName: "MY PAYMENTS",
});

/** A page of the app is reported by the address that analytics knows it by, one of the web site by its whole address. */
export function sendLinkClick(target: string, linkName: string, isNative: boolean): void {
  const linkDestinationUrl = isNative ? (PageUrl[target as PageName] ?? target) : addBrenlowBaseUrl(target);
  AnalyticsManager.sendRNLinkClick({ linkDestinationUrl, linkName, linkPosition: LinkPosition.BODY });
}

export const openWebLink = ({ url, handoffType, actions }: WebLink, accountNumber: string): void =>
  nativeFlowNavigationHandler.onUrlNavigation({
    url,
    handoffType,
    ctaActions: actions,
    accountNumber,
    requiresAuth: true,
  });
