import { NO_THANKS_OPTION, SelectedInstallment, SelectedTrevant } from "@quarvel/features/buying/names";
import {
  getAccessoriesPrice,
  getMonthlyPrice,
  getVariantPriceDetails,
  type Variants,
} from "@quarvel/features/buying/price";
import type { NativeUpgradePdpContext } from "@quarvel/features/upgrade/order/hand-off";
import type { DeviceUpgradePayload, SelectedDeviceParams } from "@quarvel/features/upgrade/state";
import { createSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";

/** All that is chosen on the page: its parts share it, and the order is made of it. */
export interface Choices extends NativeUpgradePdpContext {
  productKey: string;
  selectedSku: string;
}

export const firstSkuOf = ({ content }: DeviceUpgradePayload, productKey: string): string => {
  const { defaultVariant, variants = {} } = content.wireless.devices[productKey] ?? {};
  return defaultVariant?.skuId || Object.keys(variants)[0] || "";
};

/** In installments, and with nothing that costs more. */
export const firstChoices = (
  { ban, subscriberNumber }: SelectedDeviceParams,
  payload: DeviceUpgradePayload,
  productKey: string,
): Choices => ({
  ban,
  subscriber: subscriberNumber,
  productKey,
  selectedSku: firstSkuOf(payload, productKey),
  selectedInstallment: SelectedInstallment.MONTHLY,
  selectedTrevant: SelectedTrevant.BASEPRICE,
  selectedInsurance: { offerId: NO_THANKS_OPTION },
});

export const selectChoices = createSkeletonSelector((choices) => choices as Choices);

export interface Totals {
  /** In dollars. */
  monthly: number;
  /** Without what a phone in trade takes off. */
  formerMonthly: number;
  today: number;
}

export function totalsOf(choices: Choices, variants: Variants): Totals {
  const { selectedSku, selectedInstallment, selectedTrevant, selectedTradeIn } = choices;
  const isMonthly = selectedInstallment === SelectedInstallment.MONTHLY;
  const phone = (credit = 0) =>
    isMonthly
      ? getMonthlyPrice(variants, selectedSku, { tradeInPrice: credit }, selectedTrevant, undefined)
      : 0;
  const protection = choices.selectedInsurance?.price ?? 0;
  const onetime = getVariantPriceDetails(variants, selectedSku, selectedInstallment)?.price ?? 0;
  return {
    monthly: phone(selectedTradeIn?.totalDiscount) + protection,
    formerMonthly: phone() + protection,
    today:
      (isMonthly ? 0 : onetime) + (getAccessoriesPrice(choices.selectedAccessory?.selectedAccessories) ?? 0),
  };
}
