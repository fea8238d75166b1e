/*
 * Reports to analytics how adding the phone to the cart ended. The caller's form event is the
 * base, and the status, the success flag and the optional data are laid over it, replacing fields
 * of the same name.
 */
import { AnalyticsManager, type FormResponse } from "@quarvel/core/analytics";
import type { ByodDeviceDetails } from "@quarvel/features/buying/choice";
import { FlagCodes, NumberPortInSelectionEnum } from "@quarvel/features/buying/names";
import type { CartOutcome } from "@quarvel/features/buying/to-cart";

interface AddToCartReport {
  addToCartFormEvent: FormResponse;
  outcome: CartOutcome<string>;
  isPhysicalSim: boolean;
  deviceDetails: ByodDeviceDetails;
  option: NumberPortInSelectionEnum;
}

/** Whether a number comes along. */
const LNP_FLAGS = {
  [NumberPortInSelectionEnum.KEEP_MY_NUMBER]: "Y",
  [NumberPortInSelectionEnum.NEW_NUMBER]: "N",
  [NumberPortInSelectionEnum.NOTHING_SELECTED]: undefined,
};

export function sendAddToCartAnalyticsEvent(report: AddToCartReport): void {
  const { addToCartFormEvent, outcome, isPhysicalSim, deviceDetails, option } = report;
  const isAdded = outcome.kind === "added";
  // Describes the SIM card and not the phone, so it is sent for a physical SIM only.
  const card = {
    itemSku: deviceDetails.skuId,
    itemName: "Quarvel Universal SIM Card",
    itemQty: 1,
    itemOneTimePrice: "0.00",
    itemCategory: "device",
  };
  // A failure sends its reason as the status code, with a success flag of 0. A card with a kept
  // number gives "pSIM", one item and the lnpFlag "Y"; an eSIM with nothing selected gives "eSIM"
  // alone, as an undefined flag is left out.
  AnalyticsManager.sendRNFormResponse({
    ...addToCartFormEvent,
    statusCode: isAdded ? FlagCodes.STATUS_CODE : outcome.reason,
    successFlag: isAdded ? 1 : 0,
    optionalData: {
      simType: isPhysicalSim ? "pSIM" : "eSIM",
      ...(isPhysicalSim && { items: [card] }),
      ...(LNP_FLAGS[option] && { lnpFlag: LNP_FLAGS[option] }),
    },
  });
}
