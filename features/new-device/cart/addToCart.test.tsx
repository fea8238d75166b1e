/*
 * Checks what is sent and reported for a phone, without a cart or a server. One basic device is
 * varied case by case, turned into an item by `itemOf` and into a request by `newDeviceRequestOf`.
 * A separate test covers the amounts in the analytics.
 */
import type { CartItemId, NumberFields } from "@quarvel/features/buying/choice";
import { newDeviceRequestOf } from "@quarvel/features/buying/to-cart";
import { TradeInDeviceCondition } from "@quarvel/features/trade-in/offers";
import { expect, it } from "vitest";
import { type DeviceToAdd, itemOf } from "./addToCart";
import { buildDeviceAnalytics } from "./deviceAnalytics";

const hylaTradeInInfo: DeviceToAdd["hylaTradeInInfo"] = {
  capacity: "128GB",
  tradeInDeviceCondition: TradeInDeviceCondition.GOOD_CONDITION,
  questions: [],
  modelDetails: { name: "Lumo 10", image: "/lumo-10.svg" },
  brandName: "Lumo",
  productSKU: "6712A",
  hylaOfferCode: "OFFER",
  finalDiscount: 360,
};

/**
 * The starting point of each case: 36 installments, a customer who has wireless service already,
 * and a new number. A case states just what differs.
 */
const device: DeviceToAdd = {
  skuId: "6712A",
  productId: "lumo-12",
  planGroupId: "unlimited",
  selectedInstallment: "installment",
  selectedPrice: {
    price: 41.1,
    termLength: 36,
    legalDetails: { commitmentTerm: "36", commitmentTermId: "installments-36" },
  },
  isNonWirelessUser: false,
  purchase: { numberPortInSelection: { option: "NEW_NUMBER" } },
};

/**
 * `change` is laid over the basic device, while `line` stands for an entry that the cart has
 * already. `item` and `request` are partial expectations, so fields they leave out go unchecked.
 */
interface Case {
  when: string;
  change?: Partial<DeviceToAdd>;
  number?: NumberFields;
  line?: CartItemId;
  item?: object;
  request?: object;
}

it.each<Case>([
  {
    when: "the cart has no line yet",
    item: {
      action: "ADD",
      losgType: "AL",
      planGroupId: "unlimited",
      commitmentTerm: "36",
      commitmentTermId: "installments-36",
      contractLength: 36,
    },
  },
  {
    when: "its line is changed",
    line: { losgid: "5", skuId: "A" },
    item: { action: "MODIFY", losgId: "5", itemId: "5-li-A" },
  },
  {
    when: "it is the customer's first line",
    change: { isNonWirelessUser: true },
    item: { losgType: "NEW", planGroupId: "" },
  },
  {
    when: "it is paid at once",
    change: { selectedInstallment: "payInFull", selectedPrice: { price: 1263.6 } },
    item: { contractType: "onetime", contractLength: 0, commitmentTermId: "" },
  },
  {
    when: "a phone is handed in",
    change: { hylaTradeInInfo },
    request: {
      hylatradeInIntentIndicator: true,
      shoppingContext: { make: "Lumo", model: "Lumo 10", hylaImageUrl: "/lumo-10.svg", hylaTradeInInfo },
    },
  },
  {
    when: "a number is kept",
    number: { portInIntentIndicator: true, checkoutNumberSelection: { ctn: "5125550123" } },
    request: { portInIntentIndicator: true, hylatradeInIntentIndicator: false },
  },
])("asks for a phone when $when", ({ change, number = {}, line, item = {}, request = {} }) => {
  // The trade-in is passed separately because `itemOf` puts nothing of it into the item. With line
  // "5" and SKU "A" the item id is "5-li-A": it comes from the cart's line, not from the device's
  // own SKU "6712A".
  const body = newDeviceRequestOf(itemOf({ ...device, ...change }, line), number, change?.hylaTradeInInfo);
  expect(body).toMatchObject(request);
  // The array has to match in length too, so even an empty `item` proves that the request holds
  // exactly one.
  expect(body.itemsList).toMatchObject([item]);
});

it("reports the upgrade programme's charge beside the phone, and not twice", () => {
  // 41.10 less 6.00 leaves "35.10" for the phone, and the charge follows as an item of its own.
  const { items } = buildDeviceAnalytics({ ...device, monthlyPrice: 41.1, monthlyTrevantCharge: 6 }, {});
  expect(items).toMatchObject([{ itemRecurringPrice: "35.10" }, { itemRecurringPrice: 6 }]);
});
