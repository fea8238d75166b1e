import { getAppDispatch } from "@quarvel/core/store";
import { CartItemType, PriceKind, PriceType } from "@quarvel/features/wbb/names";
import { startAs } from "@quarvel/testing/services";
import { describe, expect, it, vi } from "vitest";
import {
  getBoostersNumber,
  getItemsCart,
  getItemsToAddDto,
  getItemsToAddDtoV3,
  getServiceAddress,
  getWbbPayment,
  isBoostersOfferExist,
  isItemsToAdd,
  offerOf,
  setCustomerId,
  validate,
  type WbbFeed,
  type WbbPriceEntry,
} from ".";
import { fetchVeloraFeed } from "./fetchVeloraFeed";

const address = { addressId: "GL1", fullAddress: { addressLine1: "15 Maple Creek Road" } };
const qualified = { ...address, serviceQualification: { isAddressWbbQualified: true } };

describe("the feed", () => {
  const asking = (eligibility: object, offer: object) => {
    const ask = vi.fn(async ({ method }: { method?: string }) => (method === "POST" ? offer : eligibility));
    return { ask, sent: () => ask.mock.calls.map(([{ method }]) => method) };
  };
  const offer = { data: { flowType: "CROSS_SELL", labels: {} } };

  it.each([
    {
      what: "a sold address",
      answer: { addressInfo: qualified, flowType: "MIGRATION" },
      sent: ["GET", "POST"],
    },
    {
      what: "one with something better",
      answer: { addressInfo: qualified, urlRedirect: "/fiber" },
      sent: ["GET"],
    },
    { what: "one that does not say that it is sold", answer: { addressInfo: address }, sent: ["GET"] },
  ])("asks $sent about $what", async ({ answer, sent }) => {
    const service = asking({ data: answer }, offer);
    const { data } = await fetchVeloraFeed(service.ask as never, { address });
    expect(service.sent()).toEqual(sent);
    // What the offer says of the same thing counts.
    expect(data).toEqual(sent.length === 2 ? { ...answer, ...offer.data } : answer);
  });

  it("asks at once for the offer at an address that was typed, and keeps it beneath what is said of it", async () => {
    const serviceQualification = { isServed: false };
    const sold = { data: { productsAndOffers: { id: "bundle" }, addressInfo: { serviceQualification } } };
    const service = asking({}, sold);
    const { data = {} } = await fetchVeloraFeed(service.ask as never, { address, flowType: "MIGRATION" });
    expect([data.addressInfo, offerOf(data).kind]).toEqual([{ ...address, serviceQualification }, "offered"]);
    expect(service.ask.mock.calls).toMatchObject([
      [{ method: "POST", body: { receivedAddressInfo: address, flowType: "MIGRATION" } }],
    ]);
  });

  it("has failed without an offer, whatever is known of the address", async () => {
    const error = { status: 503 };
    const service = asking({ data: { addressInfo: qualified } }, { error });
    expect(await fetchVeloraFeed(service.ask as never, { address })).toEqual({ error });
  });
});

const price = (value: number | string, more: Partial<WbbPriceEntry> = {}): WbbPriceEntry => ({
  priceType: PriceType.REOCCURRING,
  recurringChargePeriod: "month",
  finalPrice: { dutyFreeAmount: { value: 0 }, taxIncludedAmount: { value } },
  ...more,
});

it.each([
  {
    what: "two monthly and one that is paid once",
    entries: [price(30), price(5), price(99, { priceType: "OC" })],
    sum: { monthlyPrice: 35, oneTimePrice: 99 },
  },
  { what: "nothing", entries: undefined, sum: {} },
  {
    what: "one without tax, whose other amount does not count",
    entries: [price(32, { taxIncluded: "Excluded" })],
    sum: {},
  },
  { what: "prices that come as texts", entries: [price("30.00"), price("5.00")], sum: { monthlyPrice: 35 } },
  { what: "a yearly one", entries: [price(32, { recurringChargePeriod: "year" })], sum: {} },
  {
    what: "the list price",
    kind: PriceKind.REGULAR,
    entries: [price(50, { price: { taxIncludedAmount: { value: 60 } } })],
    sum: { monthlyPrice: 60 },
  },
])("sums up $what", ({ kind = PriceKind.FINAL, entries, sum }) => {
  expect(getWbbPayment(kind, entries)).toEqual(sum);
});

it.each([
  { choice: "1 booster", exists: true, count: 1, listed: 1 },
  { choice: "2 boosters", exists: true, count: 2, listed: 1 },
  { choice: "2", exists: true, count: 0, listed: 0 },
  { choice: "10 boosters", exists: false, count: 10, listed: 0 },
  { choice: "no boosters", exists: false, count: 0, listed: 0 },
])("reads $count boosters in '$choice'", ({ choice, exists, count, listed }) => {
  expect([isBoostersOfferExist(choice), getBoostersNumber(choice), getItemsCart(choice).length]).toEqual([
    exists,
    count,
    listed,
  ]);
});

it("writes an address after a blank, from its line or its parts", () => {
  const parts = { streetNumber: "12", streetName: "Oak", streetType: "St" };
  expect([{}, parts, { ...parts, addressLine1: "12 Oak Street" }].map(getServiceAddress)).toEqual([
    "",
    " 12 Oak St",
    " 12 Oak Street",
  ]);
});

it("adds a booster below its coverage, and the customer's ids for those who had to register", async () => {
  await startAs("jane");
  getAppDispatch()(setCustomerId("C-1"));
  const booster = { id: "booster", productOfferingType: CartItemType.EQUIPMENT };
  const feed: WbbFeed = {
    addressInfo: qualified,
    flowType: "CROSS_SELL",
    productsAndOffers: {
      id: "bundle",
      bundledProductOffering: [
        { id: "plan", productOfferingType: CartItemType.WBB_PLAN },
        {
          id: "coverage",
          productOfferingType: CartItemType.COVERAGE,
          bundledProductOfferingGroupOption: [{ groupOptionId: "g", bundledProductOffering: [booster] }],
        },
      ],
      bundledProductOfferingGroupOption: [
        {
          groupOptionId: "gateway",
          bundledProductOffering: [{ id: "box", productOfferingType: "Rented_Equipment" }],
        },
      ],
    },
  };
  const roots = (isWithBooster: boolean) =>
    getItemsToAddDtoV3(feed, isWithBooster)?.items.map((item) => [
      item.offerId,
      item.rootBundleProductOfferId,
    ]);
  const included = [
    ["bundle", "bundle"],
    ["plan", "bundle"],
    ["box", "bundle"],
  ];
  expect(roots(false)).toEqual(included);
  expect(roots(true)).toEqual([...included, ["coverage", "bundle"], ["booster", "coverage"]]);
  expect(isItemsToAdd(getItemsToAddDtoV3(feed, true))).toBe(true);
  expect(getItemsToAddDto(feed, false)).toMatchObject({ serviceAddressId: "GL1", customerId: "C-1" });
  expect(getItemsToAddDtoV3(feed, false)).not.toHaveProperty("customerId");
});

it("refuses items that the cart does not take, and says which", () => {
  const delivery = { action: "add", itemType: "Delivery_Method", offerId: "d", product: {}, quantity: 1 };
  expect(() => validate({ items: [delivery] })).toThrow("ItemsToAdd.items[0].itemType should be one of");
});
