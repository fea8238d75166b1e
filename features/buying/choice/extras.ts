import type { LinkClick } from "@quarvel/core/analytics";

/** Protection, accessories and the discount for a kept number belong to the phone that they were chosen for. */
export interface ForPhone {
  /** Its product key. Without one they are for whatever phone is bought. */
  chosenFor?: string;
}

/** What was chosen, unless it was for another phone. */
export const keptFor = <Chosen extends ForPhone>(
  productKey: string | undefined,
  chosen: Chosen | undefined,
): Chosen | undefined => (!chosen?.chosenFor || chosen.chosenFor === productKey ? chosen : undefined);

/** An accessory as it is offered with a phone. The one without a SKU is the way to decline them all. */
export interface Accessory {
  productId?: string;
  skuId?: string;
  name?: string;
  /** In dollars, after all discounts. */
  price?: number;
  listPrice?: number;
  /** What a sale takes off, and what the customer's employer does. */
  onlineDiscount?: number;
  fanDiscountAmount?: number;
  masterImageUrl?: string;
  accessorySubCategory?: string;
  analytics?: LinkClick;
}

export interface SelectedAccessories extends ForPhone {
  selectedAccessories: Accessory[];
  /** False while the customer has still to confirm them. */
  isValid: boolean;
  /** The SKUs that are ticked and not confirmed: the list is drawn anew for another phone. */
  openSkus?: Accessory["skuId"][];
}

export interface SelectedInsurance extends ForPhone {
  skuId?: string;
  offerId?: string;
  /** A month, in dollars. */
  price?: number;
  /** Protection is declined by a line that has it. */
  endsCurrent?: boolean;
}

/** Strivo, if the customer wants it. */
export interface SelectedStrivo {
  addOnSkuId: string;
  addOnOfferId: string;
  monthlyPrice: number;
}

interface PageWithExtras {
  /** The phone that is looked at. */
  productKey?: string;
  selectedInsurance?: ForPhone;
  selectedAccessory?: ForPhone;
}

/**
 * What is ordered with the phone and counted in its price. The cards take over what fits another phone, too; where one
 * didn't load, the former phone's extras stay away, and are there again with that phone.
 */
export function extrasOf<Page extends PageWithExtras>({
  productKey,
  selectedInsurance,
  selectedAccessory,
}: Page): Pick<Page, "selectedInsurance" | "selectedAccessory"> {
  return {
    selectedInsurance: keptFor(productKey, selectedInsurance),
    selectedAccessory: keptFor(productKey, selectedAccessory),
  };
}
