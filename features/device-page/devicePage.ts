import type { LinkClick } from "@quarvel/core/analytics";
import type { AgnosticIntent } from "@quarvel/features/buying/names";
import type { ComingSoon } from "@quarvel/features/buying/obstacles";
import type { Promotion } from "@quarvel/features/buying/pieces";
import type { Variants } from "@quarvel/features/buying/price";
import type { WebRedirectionToast } from "@quarvel/features/buying/to-cart";
import type { TradeInPageValues } from "@quarvel/features/trade-in/option";
import { createSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import type { AgnosticPdpParams } from "./names";

/** What the back end sends of the product page's cards, and what these share. */

/** What one color and capacity costs, written as the server wants it read: "$35.10". */
export interface FormattedPrices {
  onetime?: { price?: string };
  monthly?: { base?: { price?: string }; trevant?: { price?: string } };
}

export interface PhoneCapacity {
  skuId: string;
  /** "256 GB" */
  capacity: string;
  capacityDescription?: string;
  inStock: boolean;
  price?: FormattedPrices;
}

export interface PhoneColor {
  common: { name: string; htmlColor: string };
  /** Those that this color is made in. */
  capacities: PhoneCapacity[];
}

/** As the back end sends it: one of its parts may be missing. */
type SentColor = Partial<PhoneColor>;

export interface ColorCapacityCardData {
  productKey?: string;
  /** Of the variant to begin with. */
  defaultSkuId?: string;
  /** "Lumo 12" */
  deviceName: string;
  manufacturer?: string;
  colors?: SentColor[];
  labels?: { color?: string; capacity?: string; perMonth?: string; viewDeviceDetails?: string };
  /** One of `DeviceSaleStatus`. */
  saleStatus?: string;
  comingSoon?: ComingSoon;
}

export interface PhoneModel {
  pkey: string;
  defaultSkuId: string;
  model: string;
  manufacturer?: string;
}

export interface ModelsCardData {
  title?: string;
  models?: PhoneModel[];
  /** "See all phones" */
  fullCatalog?: string;
  analytics?: { modelLinkClick?: LinkClick };
}

export interface InstallmentsCardData {
  variants?: Variants;
  /** "[[months]] monthly payments" */
  labels?: { title?: string; installment?: string; payInFull?: string; perMonth?: string };
}

/** The icon of a line about the programme. */
export const TrevantOffersIconsTypes = {
  DEVICE: "device",
  DOLLAR: "dollar",
  GRAPH: "graph",
  CHECK: "check",
} as const;
export type TrevantOffersIconsTypes = (typeof TrevantOffersIconsTypes)[keyof typeof TrevantOffersIconsTypes];

export interface TrevantCardData {
  variants?: Variants;
  labels?: {
    title?: string;
    bodyText?: string;
    confirm?: string;
    noThanks?: string;
    perMonth?: string;
    seeDescription?: string;
    whatsNew?: string;
  };
  offers?: { icon?: string; title?: string; description?: string }[];
}

export interface IntentOption {
  intent: string;
  title?: string;
  subtitle?: string;
  imageUrl?: string;
  /** Where something has to be chosen first. An upgrade without a line leads to the lines by itself. */
  url?: string;
}

export interface IntentCardData {
  title?: string;
  options?: IntentOption[];
  /** "Choose a different phone" */
  differentDevice?: string;
}

/** The texts of the price summary. */
interface PriceSummaryLabels {
  /** For a line that can only be added on the site. */
  webRedirectionToast?: WebRedirectionToast;
  toastMessageTitle?: string;
  toastMessageBody?: string;
  comingSoon?: ComingSoon;
  continueLabel?: string;
  todayLabel?: string;
}

export interface PriceSummaryCardData {
  agnosticIntent?: AgnosticIntent;
  manufacturer?: string;
  /** One of `DeviceSaleStatus`. */
  saleStatus?: string;
  variants?: Variants;
  /** Variants that are sold out. */
  soldOut?: string[];
  isUpSellEnabled?: boolean;
  /** The site's cart, for a new line that goes on there; holds a "?" already. */
  handOffURL?: string;
  labels?: PriceSummaryLabels;
}

export type PromoCardData = Promotion[];

/** What the page's cards tell each other. */
export interface DevicePageState extends AgnosticPdpParams, TradeInPageValues {
  isWirelessUser?: boolean;
  productKey?: string;
  defaultSkuId?: string;
  selectedSku?: string;
  selectedColor?: PhoneColor;
  selectedCapacity?: PhoneCapacity;
  /** One of `SelectedTrevant`. */
  selectedTrevant?: string;
}

const select = <Selected>(selector: (state: DevicePageState) => Selected) =>
  createSkeletonSelector<Selected>((state) => selector(state as DevicePageState));

export const selectIntent = select(({ agnosticIntent }) => agnosticIntent);
export const selectSku = select(({ selectedSku, defaultSkuId }) => selectedSku ?? defaultSkuId);
export const selectInstallment = select(({ selectedInstallment }) => selectedInstallment);
export const selectTrevant = select(({ selectedTrevant }) => selectedTrevant);
export const selectTradeIn = select(({ selectedTradeIn }) => selectedTradeIn);
