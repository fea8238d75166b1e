import type { ForPhone } from "@quarvel/features/buying/choice";
import type { Variants } from "@quarvel/features/buying/price";
import type { SelectedTradeIn } from "@quarvel/features/trade-in/option";

/** What the cards of an upgrade's product page tell each other. */
export interface NativeUpgradePdpContext {
  /** The account and the number that get the new phone. */
  ban?: string;
  subscriber?: string;
  /** One of `AddOnCardFlowTypes`: with the number it tells whose extras are pressed. */
  flowType?: string;
  selectedSku?: string;
  /** Of the phone that is looked at, in its first color and capacity. */
  defaultSkuId?: string;
  productKey?: string;
  selectedInstallment?: string;
  selectedTrevant?: string;
  selectedTradeIn?: SelectedTradeIn;
  selectedInsurance?: ForPhone & {
    skuId?: string;
    offerId?: string;
    price?: number;
    /** Protection is declined by a line that has it. */
    endsCurrent?: boolean;
  };
  selectedAccessory?: ForPhone & {
    selectedAccessories: { productId?: string; skuId?: string; price?: number }[];
    isValid: boolean;
  };
  saleStatus?: string;
  deepLinkPpoParam?: string;
}

export interface PriceData {
  variants?: Variants;
}
