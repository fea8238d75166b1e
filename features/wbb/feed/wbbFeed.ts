import type {
  FormResponse,
  Impression,
  ImpressionClick,
  LinkClick,
  PageLoad,
  SystemEvent,
} from "@quarvel/core/analytics";
import type {
  CartItemType,
  PdpInfoItem,
  PriceType,
  WbbAddress,
  WbbFlowType,
} from "@quarvel/features/wbb/names";
import type { WbbLegals } from "./legals";

/** In dollars. `dollarsOf` reads it. */
export interface PriceValue {
  value?: number | string;
}

interface Amount {
  dutyFreeAmount?: PriceValue;
  taxIncludedAmount?: PriceValue;
  taxAmount?: PriceValue;
}

export interface WbbPriceEntry {
  priceType?: PriceType;
  recurringChargePeriod?: string;
  /** "Excluded" when the price is quoted without tax. */
  taxIncluded?: string;
  /** The list price, and what is left of it after discounts. */
  price?: Amount;
  finalPrice?: Amount;
}

export interface ProductOffering {
  id?: string;
  name?: string;
  productOfferingType?: CartItemType;
  productOfferingTotalPrice?: WbbPriceEntry[];
  bundledProductOfferingOption?: {
    productOfferingTotalPrice?: WbbPriceEntry[];
    productOfferingPrice?: WbbPriceEntry[];
  }[];
  bundledProductOfferingGroupOption?: GroupOption[];
}

interface GroupOption {
  groupOptionId?: string;
  /** The first is the offering that the option stands for. */
  bundledProductOffering?: ProductOffering[];
}

/** The bundle that is sold at an address. Its second offering is the coverage, which holds the booster. */
export interface WbbOffer {
  id: string;
  bundledProductOffering?: ProductOffering[];
  bundledProductOfferingGroupOption?: GroupOption[];
}

export interface ProductCard {
  isPrimary?: boolean;
  title?: string;
  subtitle?: string;
  videoTitle?: string;
  videoUri?: string;
  lastFrameUri?: string;
  thumbnailUri?: string;
  extraDescription?: string;
  boldDescriptionText?: string;
}

/** What to report of one page of the flow; events and links go by ids. */
export interface WbbPageAnalytics {
  pageLoad?: PageLoad;
  /** Where links to the page lead. */
  pageUrl?: string;
  linkClick?: Record<string, LinkClick>;
  submitEvent?: Record<string, FormResponse>;
  systemEvent?: Record<string, SystemEvent>;
  impressionEvent?: Record<string, Impression>;
  impressionClickEvent?: Record<string, ImpressionClick>;
}

export type WbbAnalytics = Record<string, WbbPageAnalytics | undefined>;

/** Of a sheet that explains something. */
interface InformationLabels {
  title?: string;
  /** Its paragraphs are parted by a backslash and the letter n. */
  description?: string;
}

export interface WbbLabels {
  productDetailsPage?: {
    title?: string;
    subtitle?: string;
    checkBackLater?: { title?: string; contentMessage?: string };
    wbbPdpInfoItems?: PdpInfoItem[];
    pdpFooterBillingRecurrenceLabel?: string;
    pdpFooterBillingRegularAccessibilityLabel?: string;
    /** The address of the plan's fact sheet, and what is said to those who have not seen it. */
    serviceFactSheet?: { url?: string; toastMessageLabel?: string; toastCtaLabel?: string };
    /** What the customer gets for ordering now. */
    rewardBanner?: { eyebrow?: string; header?: string; title?: string; description?: string };
    terms?: { text?: string; html?: string };
  };
  serviceAddressSection?: {
    serviceAddressLabel?: string;
    addressServiceModal?: InformationLabels & { contactSupportLabel?: string };
  };
  upgradeCard?: {
    upgradeTitle?: string;
    boosterServiceVideo?: Pick<ProductCard, "videoTitle" | "videoUri" | "lastFrameUri" | "thumbnailUri">;
  };
  serviceReplacementCard?: { cardTitle?: string; cardSubtitle?: string };
  boosters?: BoosterLabels;
  checkout?: {
    pageTitle?: string;
    nonADSLUpgradeTitlePrefix?: string;
    nonADSLUpgradeTitleDefaultInternetType?: string;
    nonADSLUpgradeTitleAddressPrefix?: string;
    nonADSLUpgradeTitleSuffix?: string;
  };
  /** All that has to be accepted at the checkout. */
  legalsFooter?: WbbLegals;
  confirmationOrderDetails?: { header?: string; emailConfirmation?: string };
  orderConfirmation?: { upNextContent?: UpNextLabels };
  missingInfo?: MissingInfoLabels;
  /** In place of the flow, for a customer without an address. */
  noServiceAddress?: { title?: string; description?: string; buttonLabel?: string };
}

export interface BoosterLabels {
  title?: string;
  /** Paragraphs of the two descriptions are parted by a backslash and the letter n. */
  informationSheet?: {
    title?: string;
    titleDescription?: string;
    subtitle?: string;
    subtitleDescription?: string;
  };
  description?: string;
  imageUrl?: string;
  terms?: string;
  noBooster?: string;
  helpMeDecide?: string;
}

/** What happens after the order, and where the customer can follow it. */
export interface UpNextLabels {
  serviceSubHeader?: string;
  serviceDescription?: string;
  links?: { iconType: "phone" | "bell"; title: string; description?: string; url: string }[];
}

interface MissingInfoLabels {
  title?: string;
  description?: string;
  emailInputTitle?: string;
  consentText?: string;
  saveButton?: string;
  warningToastTitle?: string;
  warningToastMessage?: string;
  forgotSomethingToastTitle?: string;
  feelRequiredFieldsToastMessage?: string;
  phoneInputTitle?: string;
  selectPrimaryPhoneNumber?: string;
  enterNewPhoneLink?: string;
  useAsPrimaryContactNumber?: string;
  emailInputRequiredText?: string;
  emailInputInstructionsText?: string;
  phoneInputRequiredText?: string;
  phoneInputInstructionsText?: string;
}

/** One answer feeds the whole flow: whether and what is sold at an address, every text, and what to report. */
export interface WbbFeed {
  addressInfo?: WbbAddress;
  flowType?: WbbFlowType;
  /** Something better is sold there: its page takes the flow's place. */
  urlRedirect?: string;
  analytics?: WbbAnalytics;
  productsAndOffers?: WbbOffer;
  productCards?: ProductCard[];
  labels?: WbbLabels;
}

export interface WbbFeedRequest {
  address?: WbbAddress;
  flowType?: WbbFlowType;
}
