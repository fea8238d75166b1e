import { NO_THANKS_OPTION, SelectedInstallment, SelectedTrevant } from "@quarvel/features/buying/names";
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
  const { skuId = "" } = defaultVariant ?? {};
  return variants[skuId] ? skuId : (Object.keys(variants)[0] ?? skuId);
};

/** In installments, and with nothing that costs more. The line's protection goes on. */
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
  selectedInsurance: payload.content.wireless.currentInsurance ?? { offerId: NO_THANKS_OPTION },
});

export const selectChoices = createSkeletonSelector((choices) => choices as Choices);
