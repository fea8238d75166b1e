import {
  AddOnCardFlowTypes,
  AgnosticIntent,
  SelectedInstallment,
  SelectedTrevant,
} from "@quarvel/features/buying/names";
import type { NativeUpgradePdpContext } from "@quarvel/features/upgrade/order/hand-off";
import type { SelectedDeviceParams } from "@quarvel/features/upgrade/state";
import { createSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import type { UpgradePageParams } from "./names";

/** What the page's cards share. */
export interface UpgradePageContext extends NativeUpgradePdpContext {
  /** The phone that the cards are asked for; its colors are no reason to ask again. */
  newDeviceProductKey?: string;
  newDeviceSkuId?: string;
  /** The phone that the line has now. */
  userDeviceSkuId?: string;
  currentDeviceMake?: string;
  /** Of the phone, where the card that shows it knows it. */
  saleStatus?: string;
  [known: string]: unknown;
}

/** The cards' requests know the account and the line by names of their own. */
export function upgradePageContext(
  { skuId, promoSkuId, deepLinkPpoParam, selectedTrevant }: UpgradePageParams,
  line: Partial<SelectedDeviceParams> = {},
): UpgradePageContext {
  const { ban, subscriberNumber, skuId: userDeviceSkuId, make } = line;
  return {
    ban,
    subscriber: subscriberNumber,
    accountNumber: ban,
    lineNumber: subscriberNumber,
    userDeviceSkuId,
    currentDeviceMake: make,
    agnosticIntent: AgnosticIntent.UPGRADE,
    flowType: AddOnCardFlowTypes.NATIVE_UPGRADE,
    newDeviceSkuId: promoSkuId ?? skuId,
    defaultSkuId: promoSkuId ?? skuId,
    selectedInstallment: SelectedInstallment.MONTHLY,
    selectedTrevant: selectedTrevant ?? SelectedTrevant.BASEPRICE,
    deepLinkPpoParam,
  };
}

export const cardsParamsOf = ({
  newDeviceProductKey,
  newDeviceSkuId,
  userDeviceSkuId,
}: UpgradePageContext) => ({ productKey: newDeviceProductKey, skuId: newDeviceSkuId, userDeviceSkuId });

/** Another phone begins in its first color and capacity. A link names it by its SKU alone. */
export const anotherPhone = (
  productKey: string | undefined,
  defaultSkuId: string,
): Partial<UpgradePageContext> => ({
  newDeviceProductKey: productKey,
  newDeviceSkuId: defaultSkuId,
  productKey,
  defaultSkuId,
  selectedSku: undefined,
  passedCards: undefined,
});

const select = <Selected>(selector: (state: UpgradePageContext) => Selected) =>
  createSkeletonSelector<Selected>((state) => selector(state as UpgradePageContext));

export const selectSku = select(({ selectedSku, defaultSkuId }) => selectedSku ?? defaultSkuId);
export const selectTrevant = select(({ selectedTrevant }) => selectedTrevant);
export const selectProductKey = select(({ productKey }) => productKey);
