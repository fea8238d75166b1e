import { SelectedInstallment, SelectedTrevant } from "@quarvel/features/buying/names";
import { isNewToWireless } from "@quarvel/features/support/state";
import type { DevicePageState } from "../devicePage";
import type { AgnosticPdpParams } from "../names";

/** What the cards share from the start. Their requests know the account and the line by names of their own. */
export function pageContextOf(params: AgnosticPdpParams = {}): DevicePageState {
  const { ban, subscriber, isWirelessUser } = params;
  return {
    ...params,
    accountNumber: ban,
    lineNumber: subscriber,
    // Links bring texts.
    isWirelessUser: String(isWirelessUser ?? !isNewToWireless()) === "true",
    selectedInstallment: SelectedInstallment.MONTHLY,
    selectedTrevant: params.selectedTrevant ?? SelectedTrevant.BASEPRICE,
    ...otherPhone(params),
  };
}

type NamedPhone = Pick<AgnosticPdpParams, "newDeviceProductKey" | "newDeviceSkuId">;

/** Another phone begins in the color and capacity that it was named with, or in its first ones. */
export const otherPhone = ({
  newDeviceProductKey,
  newDeviceSkuId,
}: NamedPhone): Partial<DevicePageState> => ({
  newDeviceProductKey,
  newDeviceSkuId,
  productKey: newDeviceProductKey,
  defaultSkuId: newDeviceSkuId,
  selectedSku: undefined,
  selectedColor: undefined,
  selectedCapacity: undefined,
  passedCards: undefined,
});

/**
 * By what the cards' data differ. Never by the chosen color or capacity: each choice would load the page anew. What the
 * cards themselves learn of the phone is no reason either.
 */
export const cardsParamsOf = ({
  agnosticIntent,
  newDeviceProductKey,
  newDeviceSkuId,
  userDeviceSkuId,
}: DevicePageState) => ({
  agnosticIntent,
  productKey: newDeviceProductKey,
  skuId: newDeviceSkuId,
  userDeviceSkuId,
});
