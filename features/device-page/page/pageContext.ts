import { SelectedInstallment, SelectedTrevant } from "@quarvel/features/buying/names";
import { ownWirelessAccounts } from "@quarvel/features/support/state";
import type { AgnosticPdpParams } from "../names";

/** What the cards share from the start. Their requests know the account and the line by names of their own. */
export function pageContextOf(params: AgnosticPdpParams = {}) {
  const { ban, subscriber, newDeviceProductKey, newDeviceSkuId, isWirelessUser } = params;
  return {
    ...params,
    accountNumber: ban,
    lineNumber: subscriber,
    // Links bring texts.
    isWirelessUser: String(isWirelessUser ?? ownWirelessAccounts().length > 0) === "true",
    productKey: newDeviceProductKey,
    defaultSkuId: newDeviceSkuId,
    selectedInstallment: SelectedInstallment.MONTHLY,
    selectedTrevant: SelectedTrevant.BASEPRICE,
  };
}
