import type { FormResponse } from "@quarvel/core/analytics";
import { isRecord } from "@quarvel/core/utils/pure";
import {
  type ChosenExtras,
  keepExtras,
  purchaseOf,
  type SelectedAccessories,
  type SelectedInsurance,
} from "@quarvel/features/buying/choice";
import { isNewToWireless } from "@quarvel/features/support/state";
import { createSkeletonSelector, useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { type AddOnsContext, type AddOnsStepParams, lineOf } from "./names";

/** What an add-ons page's cards share, and what the back end sends of its price. */

export interface AddOnsPageState extends AddOnsContext {
  skuid?: string;
  priceData?: unknown;
  selectedAccessory?: SelectedAccessories;
  selectedInsurance?: SelectedInsurance;
}

export interface AddOnsPriceCardData {
  labels?: {
    free?: string;
    monthly?: string;
    onetime?: string;
    plusTaxes?: string;
    continueLabel?: string;
    /** Beside the amount that is due today. */
    todayLabel?: string;
    goToCartLabel?: string;
    /** Said when chosen accessories are not confirmed yet. */
    openChoiceTitle?: string;
  };
}

export interface AddOnsPriceCardAnalytics {
  addToCartFormEvent?: { data?: FormResponse };
}

/** Links bring texts, and leave out what the app knows by itself. */
export function pageStateOf(params: AddOnsStepParams = {}): AddOnsPageState {
  const { context, priceData, ...fields } = params;
  const handedOver: AddOnsContext = isRecord(context) ? context : fields;
  // It may be the whole record of the page before, which also holds that page's cards.
  const { skeletonData, isInitialized, mandatoryCards, emptyCards, ...known } = handedOver;
  return {
    ...known,
    priceData,
    skuid: known.selectedSku,
    losgId: lineOf(params),
    pdpMonthlyPrice: Number(known.pdpMonthlyPrice) || 0,
    pdpOnetimePrice: Number(known.pdpOnetimePrice) || 0,
    isNonWirelessUser: isNewToWireless(known.isNonWirelessUser),
  };
}

/** By which extras know their phone. */
export const selectPhone = createSkeletonSelector<string | undefined>(({ productKey }) => productKey);

export const selectAccessoriesChoice = createSkeletonSelector<SelectedAccessories | undefined>(
  ({ selectedAccessory }) => selectedAccessory,
);

export const selectProtection = createSkeletonSelector<SelectedInsurance | undefined>(
  ({ selectedInsurance }) => selectedInsurance,
);

/** Keeps what the customer has pressed with the page's purchase. */
export function useKeepExtras(): (ticked: ChosenExtras) => void {
  const purchase = useSkeletonSelector(purchaseOf);
  return (ticked) => keepExtras(purchase, ticked);
}
