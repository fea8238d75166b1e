/*
 * Builds the analytics event for an order that is already in the cart. The entry of the chosen way
 * to pay supplies the item's price fields, and the price after a trade-in is worked out separately
 * from the same variant and eligibility, so both rest on the same promotion.
 */
import { extrasOf } from "@quarvel/features/buying/choice";
import { SelectedInstallment, SelectedTrevant } from "@quarvel/features/buying/names";
import { getPhonePrices } from "@quarvel/features/buying/price";
import {
  getItemsArrayChooseNewDevice,
  sendAnalyticForTheNewDevice,
} from "@quarvel/features/upgrade/order/items";
import { type DeviceRecord, getInsuranceData, orderedInsurance } from "@quarvel/features/upgrade/state";
import type { Choices } from "./choices";
import { entriesFor, priceFor } from "./prices";
import type { Upgrade } from "./usePhone";

/** Tells reporting what has gone into the cart. */
export function reportOrder({ line, payload }: Upgrade, device: DeviceRecord, choices: Choices) {
  const { selectedSku, selectedInstallment, selectedTrevant, selectedTradeIn } = choices;
  const { selectedInsurance, selectedAccessory } = extrasOf(choices);
  // An unknown SKU gives an empty variant, and a way to pay without an entry an empty price.
  const variant = device.variants?.[selectedSku] ?? {};
  const { monthly, trevant, onetime } = entriesFor(variant, line.eligible);
  const inInstallments = selectedTrevant === SelectedTrevant.TREVANT ? trevant : monthly;
  // Paying at once goes before the trevant choice, which may still be set from earlier.
  const price = (selectedInstallment === SelectedInstallment.ONETIME ? onetime : inInstallments) ?? {};
  const credited = getPhonePrices(
    { [selectedSku]: priceFor(variant, line.eligible) },
    {
      skuId: selectedSku,
      installment: selectedInstallment,
      trevant: selectedTrevant,
      tradeIn: selectedTradeIn,
    },
  );
  const plans = Object.values(getInsuranceData(selectedSku, payload));
  const { brandName, modelDetails, capacity, tradeInDeviceCondition } =
    selectedTradeIn?.hylaTradeInInfo ?? {};
  // The credited price goes along only if the trade-in has a total discount. With a promotion at
  // 20 a month and 360 over 36 months it is 10; with a discount of 0, as for a reward card, it is
  // left undefined.
  sendAnalyticForTheNewDevice({
    price,
    items: getItemsArrayChooseNewDevice({
      sku: selectedSku,
      modelName: device.model,
      price,
      tradeInType: selectedTradeIn && "Single",
      tradeInPrice: selectedTradeIn?.totalDiscount ? credited?.monthlyPrice : undefined,
      insurance: plans.find((plan) => orderedInsurance(plan)?.offerId === selectedInsurance?.offerId),
      accessories: selectedAccessory?.selectedAccessories,
    }),
    trevantItems: trevant && [
      {
        itemQty: "1",
        itemSku: selectedSku,
        itemName: device.model,
        itemUpgradeTypeSelected: line.eligible,
        promotionCode: trevant.promoReference,
      },
    ],
    tradeIn: selectedTradeIn && {
      make: brandName,
      model: modelDetails?.name,
      value: selectedTradeIn.tradeInPrice,
      capacity,
      condition: tradeInDeviceCondition,
    },
  });
}
