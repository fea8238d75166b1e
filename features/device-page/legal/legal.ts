import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { AgnosticIntent, SelectedInstallment, SelectedTrevant } from "@quarvel/features/buying/names";

export const LegalCardType = { offerDetails: "offerDetails", pricingOptions: "pricingOptions" } as const;
export type LegalCardType = (typeof LegalCardType)[keyof typeof LegalCardType];

/** Reported while the full terms are read. */
interface LongLegalAnalytics {
  longLegalOpenModalLinkClick?: LinkClick;
  longLegalModalPageLoad?: PageLoad;
  longLegalCloseModalLinkClick?: LinkClick;
}

/** An upgrade reports its two kinds of terms apart, a new line has one kind. */
export interface LegalAnalytics {
  offerDetailsAnalytics?: LongLegalAnalytics;
  pricingOptionsAnalytics?: LongLegalAnalytics;
  seePriceDetailsLinkClick?: LinkClick;
  seePriceDetailsPageLoadAnalytics?: PageLoad;
  closePriceDetailsModalLinkClick?: LinkClick;
}

const isUpgrade = (intent: string | undefined) => intent === AgnosticIntent.UPGRADE;

/** Where the full terms are asked for. */
export const generateRequestUrl = (path?: string): string =>
  `/${appConfig.microServiceEndpoint}${path || API_ROUTES.DEVICE_UPGRADE.generalLegal}`;

export function getAnalytics(
  analytics: LegalAnalytics | undefined,
  intent: string | undefined,
  type: LegalCardType = LegalCardType.offerDetails,
): LongLegalAnalytics | undefined {
  if (isUpgrade(intent))
    return type === LegalCardType.offerDetails
      ? analytics?.offerDetailsAnalytics
      : analytics?.pricingOptionsAnalytics;
  return {
    longLegalOpenModalLinkClick: analytics?.seePriceDetailsLinkClick,
    longLegalModalPageLoad: analytics?.seePriceDetailsPageLoadAnalytics,
    longLegalCloseModalLinkClick: analytics?.closePriceDetailsModalLinkClick,
  };
}

export const getShowButtonLink = (intent: string | undefined, value: unknown): boolean =>
  !isUpgrade(intent) || !!value;

export const getLongLabel = (intent: string | undefined, upgradeLabel?: string, otherLabel?: string) =>
  isUpgrade(intent) ? upgradeLabel : otherLabel;

/** What stands for each way to pay, such as its terms. */
export interface ByPayment<Entry> {
  monthly?: { base?: Entry; trevant?: Entry };
  onetime?: Entry;
}

/** Whoever takes the programme reads the plain price's terms where it has none of its own. */
export function getVariantObjectLegal<Entry>(
  variant: ByPayment<Entry> | undefined,
  installment: string | undefined,
  trevant: string | undefined,
): Entry | undefined {
  if (installment === SelectedInstallment.ONETIME) return variant?.onetime;
  if (installment !== SelectedInstallment.MONTHLY) return undefined;
  const { base, trevant: programme } = variant?.monthly ?? {};
  return trevant === SelectedTrevant.TREVANT && programme ? programme : base;
}
