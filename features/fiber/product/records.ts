import type {
  Impression,
  ImpressionClick,
  LinkClick,
  PageLoad,
  SheetReports,
  SystemEvent,
} from "@quarvel/core/analytics";
import type { ServiceFactSheetLabels } from "@quarvel/features/buying/fact-sheet";
import type { FiberAddonsNavigationPageName } from "@quarvel/features/fiber/names";

/** What the server sends for the product page's cards. Texts come ready to be shown. */

type ByPlan<Entry> = Record<string, Entry | undefined>;

/** How a card comes: what it shows, its words and what it reports. */
export interface FiberCard<Data, Labels = unknown, Analytics = unknown> {
  cardData?: Data;
  cardLabels?: Labels;
  cardAnalytics?: Analytics;
  /** The card's place on the page, from 0. */
  index?: number;
}

export type ServiceAddressCard = FiberCard<
  { address?: string; navigationUrl?: string },
  /** "Fiber at" */
  { addressLine?: string },
  { systemEvent?: { checkAvailability?: SystemEvent }; linkClick?: { serviceAddressBarButton?: LinkClick } }
>;

interface FiberPlanLegals {
  legalPlanText: string;
  legalPlanOfferingLinkLabel?: string;
  /** HTML. */
  htmlDetails?: string;
  legalModalHeader?: string;
}

export interface FiberPlan {
  id: string;
  /** "500 Mbps" */
  speed?: string;
  /** "500", beside the ring. */
  stationLabel?: string;
  /** "Fiber 500, $65 a month" */
  accessibilityLabel?: string;
  /** Dollars. */
  price?: number;
  /** "$75" */
  originalPrice?: string;
  /** "month" */
  billingRecurrence?: string;
  /** What a change to this plan is reported as. */
  linkName?: string;
  benefits?: { title: string; iconId: string }[];
  includedServices?: { isEligible: boolean; label: string; nativeUrlPath: string };
  /** The plan's price holds for the neighbourhood alone. */
  hyperLocalPricing?: { disclaimer: string };
  legals?: FiberPlanLegals;
  legalAccessibilityLabel?: string;
}

export interface PlanSelectionLabels {
  headerTitle?: string;
  /** "Your plan" */
  isPlanSelectedLabel?: string;
  /** "Download and upload" */
  planRingSpeedLabel?: string;
  /** "with AutoPay" */
  planRingFooterPriceLabel?: string;
  disclaimer?: {
    prefixLabel?: string;
    prefixAccessibilityLabel?: string;
    linkText?: string;
    linkAccessibilityLabel?: string;
  };
}

export interface PlanSelectionAnalytics {
  linkClick?: { seeOfferDetailsButton?: LinkClick; planChangeButton?: LinkClick };
  includedServices?: { impressionView?: Impression; impressionLinkClick?: ImpressionClick };
  offerDetailsPage?: SheetReports;
  hyperLocalPricing?: { impression?: Impression };
}

export type PlanSelectionCard = FiberCard<
  { defaultPlanId?: string; plans?: FiberPlan[] },
  PlanSelectionLabels,
  PlanSelectionAnalytics
>;

interface FiberPlanPrice {
  /** Dollars a month. */
  finalPrice?: number;
  /** The page of extras that goes with the plan. */
  addonsPageName?: FiberAddonsNavigationPageName;
}

export type PriceSummaryCard = FiberCard<
  { plans?: ByPlan<FiberPlanPrice>; cartId?: string },
  /** "Continue" and "Plus taxes and fees" */
  { buttonLabel?: string; priceSummaryFooterLabel?: string },
  { plans?: ByPlan<{ continueButton?: LinkClick }> }
>;

export interface FiberOffer {
  title: string;
  shortLegal: string;
  offerDetailsLinkLabel?: string;
  /** HTML. */
  offerDetailsContent: string;
  /** A picture, which the newer page replaces by the icon that its file is named after. */
  offerDetailsIconUrl?: string;
}

export interface FiberOfferAnalytics {
  impressionEvent?: Impression;
  impressionClick?: ImpressionClick;
  promoDetailsPage?: SheetReports;
}

export type RewardsCard = FiberCard<
  { specialOffers?: ByPlan<FiberOffer[]> },
  { title?: string },
  { specialOffers?: ByPlan<FiberOfferAnalytics[]> }
>;

export interface SpecialOffersCard {
  specialOffers?: ByPlan<FiberOffer[]>;
  index?: number;
}

export interface InternetCardLabels {
  headerTitle?: string;
  headerSubtitle?: string;
  bodyTitle?: string;
  bodySubtitle?: string;
  footerLine?: string;
  footerLineAccessibilityLabel?: string;
}

export interface ServiceInfoVideoUris {
  thumbnailUri: string;
  videoUri: string;
  lastFrameUri: string;
  /** Plays over the film. */
  overlayLottieUri?: string;
}

export interface ServiceInfoItem {
  itemLabels: { title: string; subtitle?: string; description?: string; videoAccessibilityLabel?: string };
  itemData: {
    isPrimary?: boolean;
    videoData: { lightModeUris: ServiceInfoVideoUris; darkModeUris?: ServiceInfoVideoUris };
  };
}

export type ServiceInfoCard = FiberCard<{ serviceInfoItems?: ServiceInfoItem[] }>;

interface BuyflowVideoUrls {
  videoUrl: string;
  videoFirstFrameUrl: string;
  videoLastFrameUrl: string;
}

export interface HeroItem {
  videoData: BuyflowVideoUrls & { videoAccessibility?: string; darkMode?: BuyflowVideoUrls };
  titleImageData: { imageUrl: string; imageAccessibility?: string };
  title: string;
  subtitle: string;
  legalText?: string;
}

export interface HeroCard {
  items?: HeroItem[];
  index?: number;
}

export interface IncludedService {
  title: string;
  /** The name of an icon. */
  iconUrl: string;
  disclaimer: string;
  details: { linkLabel: string; detailsPage: { pageName: string }; linkClick?: LinkClick };
  impression?: Impression;
}

export interface IncludedServicesCard {
  data?: { title?: string; items?: IncludedService[] };
  index?: number;
}

export type FactSheetCard = FiberCard<
  { plans?: ByPlan<{ htmlContentUrl?: string }> },
  ServiceFactSheetLabels,
  {
    linkClick?: { openInternetFactSheetPopup?: LinkClick; onClickSfsCallButton?: LinkClick };
    serviceFactDetailsPage?: { pageLoad?: PageLoad; linkClicks?: { closeButton?: LinkClick } };
  }
>;
