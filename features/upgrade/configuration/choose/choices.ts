import { AddOnCardFlowTypes, SelectedInstallment, SelectedTrevant } from "@quarvel/features/buying/names";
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

/** In installments, and with nothing that costs more. The line's protection goes on where the page shows it. */
export const firstChoices = (
  { ban, subscriberNumber }: SelectedDeviceParams,
  payload: DeviceUpgradePayload,
  productKey: string,
): Choices => ({
  ban,
  subscriber: subscriberNumber,
  flowType: AddOnCardFlowTypes.NATIVE_UPGRADE,
  productKey,
  selectedSku: firstSkuOf(payload, productKey),
  selectedInstallment: SelectedInstallment.MONTHLY,
  selectedTrevant: SelectedTrevant.BASEPRICE,
});

export const selectChoices = createSkeletonSelector((choices) => choices as Choices);
