/*
 * Checks what createAddToCartInput makes of a phone: eSIM against card, new against existing
 * customers, and a line that the cart already has. Each case changes a few fields of one complete
 * phone. Missing values are logged and don't throw, so the number of logged errors is part of what
 * is expected.
 */
import { logger } from "@quarvel/core/logger";
import { beforeEach, expect, it, vi } from "vitest";
import { createAddToCartInput, type OwnPhoneToAdd } from "./addToCartInput";

/**
 * Complete enough to log no error: both commitment fields and the group are set. By itself it
 * stands for an eSIM on an existing customer's line.
 */
const phone: OwnPhoneToAdd = {
  simInfo: {
    productId: "P1",
    productSku: "SIM",
    commitmentTerm: "0",
    commitmentTermId: "none",
    offerId: "O1",
  },
  deviceDetails: { imei: "004402110000019", eid: "8900" },
  isPhysicalSim: false,
  isNonWirelessUser: false,
  groupId: "unlimited",
  purchase: { numberPortInSelection: { option: "NOTHING_SELECTED" } },
};

const complain = vi.spyOn(logger, "error").mockImplementation(() => {});
// The spy lasts for the whole file. Without the reset, the one error of the case without a plan
// group would be counted again in the cases after it.
beforeEach(() => complain.mockClear());

it("activates an eSIM in the phone, and sends a card without what belongs to an eSIM", () => {
  const [esim] = createAddToCartInput(phone).itemsList;
  expect(esim).toMatchObject({
    offerId: "O1",
    extraData: { simType: "eSIM", activation: true, eid: "8900", abpoptin: "true", edModel: "" },
  });
  // The card's extraData is compared in full, so a leftover eid or activation would fail here;
  // toMatchObject above lets further fields pass.
  const [card] = createAddToCartInput({ ...phone, isPhysicalSim: true }).itemsList;
  expect(card).not.toHaveProperty("offerId");
  expect(card?.extraData).toEqual({
    ...{ deviceTypeForByod: "", edModel: "", imei_number: "004402110000019", imei_type: "" },
    simType: "pSIM",
  });
});

// A new customer's line expects an empty planGroupId even where the base phone's "unlimited" is
// still set, and no error where it isn't.
it.each([
  { who: "a customer's line", change: {}, item: { losgType: "AL", planGroupId: "unlimited" }, errors: 0 },
  { who: "a line without a plan group", change: { groupId: "" }, item: { planGroupId: "" }, errors: 1 },
  {
    who: "a new customer's first line",
    change: { isNonWirelessUser: true, groupId: "" },
    item: { losgType: "NEW", planGroupId: "" },
    errors: 0,
  },
  {
    who: "a new customer's line with another's plans",
    change: { isNonWirelessUser: true },
    item: { losgType: "NEW", planGroupId: "" },
    errors: 0,
  },
  {
    who: "a line that the cart has",
    change: { line: { losgid: "12", skuId: "SKU9" } },
    item: { action: "MODIFY", losgId: "12", itemId: "12-li-SKU9" },
    errors: 0,
  },
])("sends $who as such", ({ change, item, errors }) => {
  expect(createAddToCartInput({ ...phone, ...change }).itemsList[0]).toMatchObject(item);
  expect(complain).toHaveBeenCalledTimes(errors);
});
