import type { AccessoriesResponse } from "@quarvel/features/buying/add-ons";
import type { TradeInLabels } from "@quarvel/features/trade-in/offers";
import type { TradeInCardData } from "@quarvel/features/trade-in/option";

export interface DeviceMedia {
  /** Below the site's address. */
  masterImageUrl?: string;
  images?: { masterImageUrl?: string };
  /** All pictures of the phone, the first one included. */
  imageUrls?: string[];
}

interface PromoPricing {
  tradeInEligibilityReason?: string;
  /** "1" for the one that holds. */
  marketingPriority?: string;
  monthlyPromoPrice?: number;
}

/** One way to pay for a variant. Amounts are in dollars. */
export interface PriceEntry {
  /** "monthly" or "onetime". */
  type?: string;
  /** 0 for a plain monthly price. */
  monthlyTrevantCharge?: number;
  netPrice?: number;
  /** With the promotion that runs. */
  promoPrice?: number;
  promoReference?: string;
  promoPricing?: PromoPricing[];
  tradeinpromotype?: string;
  commitmentTerm?: string;
  commitmentTermId?: string;
  /** Months. */
  termLength?: number;
  contractType?: string;
}

/** One colour and capacity of a phone. */
export interface DeviceVariant {
  productId?: string;
  color?: { name: string; code: string };
  /** "256GB" */
  capacity?: string;
  inStock?: boolean;
  mediaTypes?: DeviceMedia;
  /** One entry for each way to pay. Without them the variant cannot be ordered. */
  price?: PriceEntry[];
  /** Keys of the tiered protection plans that cover it. */
  applicableInsurances?: string[];
  upc?: string;
}

export interface DeviceRecord {
  productKey: string;
  /** The brand. */
  manufacturer: string;
  model: string;
  defaultVariant?: { skuId?: string; mediaTypes?: DeviceMedia };
  /** By SKU. A phone that nobody has looked at yet has only one. */
  variants?: Record<string, DeviceVariant>;
  compatibleSimTypes?: string[];
}

interface ReferenceEntry {
  productKey: string;
  /** Small print for the prices. */
  shortLegal?: string;
  /** Goes along with a request for the full terms. */
  ipIdentifier?: string;
}

/** A plan's own texts, in HTML. */
export interface InsuranceLegalInfo {
  additionalInfo: string;
  deductibles: string;
  moreInfo: string;
  plainDetails: string;
  restored: string;
}

export interface LegacyInsurancePlan {
  itemName: string;
  legalInfo: InsuranceLegalInfo;
  monthlyPrice: number;
  offerId: string;
  skuId: string;
}

export interface LegacyInsurancePlans {
  guardovaFor1: LegacyInsurancePlan;
  guardovaFor4: LegacyInsurancePlan;
  mobileInsurance?: LegacyInsurancePlan;
}

export interface TieredInsuranceProduct {
  /** An `InsuranceTieredType`. */
  insuranceType: string;
  displayName: string;
  price: { /** A month. */ mrc?: number };
  productId: string;
  skuId: string;
  legalInfo?: InsuranceLegalInfo;
}

export interface TieredInsurancePlan {
  product: TieredInsuranceProduct;
}

export type TieredInsurancePlans = Record<string, TieredInsurancePlan>;

export interface InsuranceLabels {
  title?: string;
  description?: string;
  guardovaTab: string;
  basicInsuranceTab: string;
  noThanks: string;
  /** Stands after a price: "/mo." */
  pricingLabel: string;
  moreInfo?: string;
  deductiblesTitle?: string;
  noThanksTitle?: string;
  /** What declining means, in HTML. */
  noThanksInfo?: string;
}

/** The words of the upgrade's pages. */
export interface UpgradeLabels {
  upgradeHeader?: string;
  /** Stands after a price: "/mo." */
  pricingLabel?: string;
  colorHeader?: string;
  capacityHeader?: string;
  paymentHeader?: string;
  payInstallment?: string;
  payInFull?: string;
  trevantHeader?: string;
  trevantLabel?: string;
  trevantNoThanks?: string;
  trevantShortLegal?: string;
  /** Of the programme's full terms, below the site. */
  trevantRelativeUrl?: string;
  legalHeader?: string;
  /** Leads to the full terms. */
  seeDetailsLabel?: string;
  insurance?: InsuranceLabels;
  tradeIn?: TradeInLabels;
}

/** What the back end offers for one line: phones, protection, accessories and the words for them. */
export interface DeviceUpgradePayload {
  labels: UpgradeLabels;
  content: {
    wireless: {
      /** By product key. */
      devices: Record<string, DeviceRecord>;
      reference: ReferenceEntry[];
      insurances?: TieredInsurancePlans;
      insurance?: LegacyInsurancePlans;
      /** What the line has now, as an order takes it. */
      currentInsurance?: { skuId: string; offerId: string; price: number };
    };
  };
  /** For the phone whose details came along. */
  accessories?: AccessoriesResponse;
  /** What the partner takes and pays. */
  tradeIn?: Omit<TradeInCardData, "labels">;
}

type Wireless = DeviceUpgradePayload["content"]["wireless"];

/** The same as it is sent: whatever there is none of may be missing. */
export interface SentUpgradeDetails extends Omit<DeviceUpgradePayload, "labels" | "content"> {
  labels?: UpgradeLabels;
  content: {
    wireless: Omit<Wireless, "devices" | "reference"> & Partial<Pick<Wireless, "devices" | "reference">>;
  };
}
