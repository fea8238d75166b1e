/*
 * Turns a phone and its prices into the record that analytics get. The monthly price comes in with
 * the programme's charge included, so the charge is taken out of the phone's item and listed as a
 * second one. Details of a trade-in are added when there is one.
 */
import { centsToDecimal, toCents } from "@quarvel/core/utils/pure";
import { NumberPortInSelectionEnum, PaymentOptionType } from "@quarvel/features/buying/names";
import { contractOf } from "@quarvel/features/buying/price";
import type { DeviceToAdd } from "./addToCart";

export interface DeviceInfo {
  model?: string;
  manufacturer?: string;
  capacity?: string;
  color?: string;
}

interface Reported extends DeviceToAdd {
  /** In dollars. */
  monthlyPrice?: number;
  monthlyTrevantCharge?: number;
}

/** How reports name the number of a new line. */
const LNP_FLAGS = {
  [NumberPortInSelectionEnum.KEEP_MY_NUMBER]: "1",
  [NumberPortInSelectionEnum.NEW_NUMBER]: "0",
  [NumberPortInSelectionEnum.NOTHING_SELECTED]: undefined,
};

/** What was added, as analytics report it. */
export function buildDeviceAnalytics(device: Reported, { model, capacity, color }: DeviceInfo) {
  // Without a charge the default of 0 leaves the monthly price whole and keeps the second item out
  // of the list.
  const { selectedPrice, hylaTradeInInfo: tradeIn, monthlyPrice, monthlyTrevantCharge = 0 } = device;
  const price = selectedPrice?.price;
  // A phone paid in full reports its price as a one-time amount; otherwise the price is the rack
  // rate beside a recurring amount. The subtraction is done in whole cents, 4110 - 600 = 3510,
  // because fractions of dollars can pick up rounding errors.
  const deviceItem = {
    itemCategory: "Device",
    itemQty: "1",
    itemSku: device.skuId,
    itemName: [model, capacity, color].join(" - "),
    itemProductId: device.productId,
    itemTradeInFlag: tradeIn ? "1" : "0",
    promotionCode: tradeIn?.hylaOfferCode,
    ...(device.selectedInstallment === PaymentOptionType.PAY_IN_FULL
      ? { itemOneTimePrice: price, itemOneTimePriceTotal: price }
      : {
          itemRackRatePrice: price,
          itemRecurringPrice: centsToDecimal(centsOf(monthlyPrice) - centsOf(monthlyTrevantCharge)),
        }),
  };
  const chargeItem = {
    itemSku: "NOT_AVAILABLE",
    itemName: "MONTHLY TREVANT CHARGE",
    itemQty: "1",
    itemCategory: "QUARVELTREVANT_FEE",
    itemRecurringPrice: monthlyTrevantCharge,
  };
  return {
    contractLength: contractOf(selectedPrice).contractLength,
    contractType: "QB36MTVP",
    items: monthlyTrevantCharge ? [deviceItem, chargeItem] : [deviceItem],
    lnpFlag: LNP_FLAGS[device.purchase.numberPortInSelection.option],
    ...(tradeIn && {
      tradeInDeviceCapacity: tradeIn.capacity,
      tradeInDeviceCondition: tradeIn.tradeInDeviceCondition,
      tradeInDeviceMake: tradeIn.brandName,
      tradeInDeviceModel: tradeIn.modelDetails.name,
      tradeInValue: tradeIn.finalDiscount,
    }),
  };
}

/**
 * An amount that is missing counts as 0, which keeps the subtraction from giving NaN.
 */
const centsOf = (dollars?: number) => toCents(dollars) ?? 0;
