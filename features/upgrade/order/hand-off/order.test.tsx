/*
 * Submits upgrade orders within the test world that `renderInApp` sets up. The first cases compare
 * the request as text, field by field in order. The later ones look at the order and the cart
 * after repeated submissions, a slow cart and a lost answer, and at the reasons given for a
 * refusal. Clock and faults are moved by hand, so the sequence of calls inside a test is part of
 * what it checks.
 */
import { refusalOf } from "@quarvel/core/network";
import type { CartOutcome } from "@quarvel/features/buying/to-cart";
import { getCartMetaData } from "@quarvel/features/cart";
import type { SelectedTradeIn } from "@quarvel/features/trade-in/option";
import { updateWalStatus } from "@quarvel/features/wireless/account-lock";
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import type { NativeUpgradePdpContext, PriceData } from "./context";
import { getVariantObjectLegal, submitOrder } from "./order";

const ORDER = "/msapi/myquarvel-native-experience/v1/device-upgrade/order";
const SKU = "6712A";
/**
 * Has no entry among the variants of `priceData`; it stands for a change of color in the cart
 * test.
 */
const GRAPHITE = "6712A4";
const THEO = { ban: "004417285", subscriber: "5550100143" };

/**
 * The base price has its contract length as text while the expected body has the number 36, so the
 * conversion is covered too. The price at once has no length, which its own test relies on.
 */
const priceData: PriceData = {
  variants: {
    [SKU]: {
      productId: "lumo-12",
      monthly: {
        base: { price: 35.1, contractLength: "36", contractType: "monthly", commitmentTerm: "36" },
        trevant: { price: 41.1, contractLength: 36, contractType: "trevant" },
      },
      onetime: { price: 1263.6, contractType: "onetime" },
    },
  },
};
const page: NativeUpgradePdpContext = {
  ...THEO,
  selectedSku: SKU,
  productKey: "lumo-12",
  selectedInstallment: "monthly",
  selectedTrevant: "base",
};
/**
 * The model's price of 240 differs from the trade-in's 480, so the expected body shows which of
 * them is sent. Likewise `productSKU` is filled here, yet the item must go out with "NA".
 */
const tradeIn: SelectedTradeIn = {
  tradeInPrice: 480,
  totalDiscount: 480,
  hylaTradeInInfo: {
    hylaOfferCode: "H-1",
    brandName: "Lumo",
    capacity: "128 GB",
    tradeInDeviceCondition: "Good Condition",
    questions: [],
    productSKU: SKU,
    finalDiscount: 480,
    modelDetails: { name: "Lumo 10", modelCode: "LUMO-10-128", modelPrice: 240, image: "/lumo-10.png" },
  },
};

const asJane = () => renderInApp(null, { customer: "jane" });

/**
 * Renders the app anew for each call and reads the first journal entry of the order route, so it
 * fits a single submission.
 */
const sent = async (change: NativeUpgradePdpContext) => {
  const world = await asJane();
  await submitOrder({ ...page, ...change }, priceData);
  const [entry] = await world.journal(ORDER);
  // Read as text: the back end knows the fields by their order.
  return JSON.stringify(entry?.body);
};

/**
 * Written out as text, not built from an object, so that a builder whose fields change places
 * fails here even if the values are right.
 */
const DEVICE =
  '{"action":"ADD","commitmentTerm":"36","commitmentTermId":"","contractLength":36,"contractType":"monthly","itemType":"DEVICE","losgType":"UP","ctn":"5550100143","productId":"lumo-12","productGroup":"WIRELESS","productSKU":"6712A","productKey":"lumo-12","quantity":1}';
const TRADE_IN =
  '{"action":"ADD","itemType":"hardgoodtradein","losgType":"UP","offerId":"H-1","productGroup":"WIRELESS","productSKU":"NA","ctn":"5550100143","productId":"H-1","quantity":1,"hylaImageUrl":"/lumo-10.png","make":"Lumo","model":"Lumo 10","hylaTradeInInfo":{"modelCode":"LUMO-10-128","capacity":"128 GB","tradeInDeviceCondition":"Good Condition","questions":[],"modelPrice":240}}';
const accessory = (id: string) =>
  `{"action":"ADD","productId":"${id}","itemType":"ACCESSORY","losgType":"UP","ctn":"5550100143","offerId":"${id}","productGroup":"WIRELESS","productSKU":"sku-${id}","quantity":1}`;
const PROTECTION =
  '{"action":"ADD","itemType":"FEATURE","losgType":"UP","productGroup":"WIRELESS","ctn":"5550100143","quantity":1,"productSKU":"sku-device-protection","productId":"device-protection"}';
/**
 * Its last brace closes the request itself, which is why the expected bodies open one and don't
 * close it.
 */
const REST =
  '"serviceContext":{"salesChannel":"WEB","salesChannelType":"NATIVEAPP"},"shoppingContext":{"paymentType":"postpaid"}}';

// The three cases cover the intent indicator: false without a trade-in, true for one that is worth
// nothing, and absent when the trade-in is an item of its own. The first also shows that declined
// protection adds no item.
it.each<{ what: string; change: NativeUpgradePdpContext; body: string }>([
  {
    what: "a phone alone",
    change: { selectedInsurance: { skuId: "none", offerId: "no_thanks" } },
    body: `{"hylaTradeInIntentIndicator":false,"itemsList":[${DEVICE}],${REST}`,
  },
  {
    what: "a phone with all that goes along",
    change: {
      selectedTradeIn: tradeIn,
      selectedAccessory: {
        selectedAccessories: [
          { productId: "a", skuId: "sku-a" },
          { productId: "b", skuId: "sku-b" },
        ],
        isValid: true,
      },
      selectedInsurance: { skuId: "sku-device-protection", offerId: "device-protection" },
    },
    body: `{"itemsList":[${DEVICE},${TRADE_IN},${accessory("a")},${accessory("b")},${PROTECTION}],${REST}`,
  },
  {
    what: "a trade-in that is worth nothing",
    change: { selectedTradeIn: { ...tradeIn, tradeInPrice: 0 } },
    body: `{"hylaTradeInIntentIndicator":true,"itemsList":[${DEVICE}],${REST}`,
  },
])("orders $what", async ({ change, body }) => {
  expect(await sent(change)).toBe(body);
});

// A choice of "trevant" left over from monthly payment must not bring in its 36 months. The price
// at once has no length, so NaN is written as null.
it("takes the terms of a payment at once from its own price, whatever the programme choice was", async () => {
  const body = await sent({ selectedInstallment: "onetime", selectedTrevant: "trevant" });
  expect(body).toContain('"contractLength":null,"contractType":"onetime"');
});

// Only `base` exists under `monthly`, and the answer has to be undefined: falling back to "plain"
// would pass off another price's terms as those of the programme.
it("has no terms for whoever takes the programme where it brings none, not those of the plain price", () => {
  expect(getVariantObjectLegal({ monthly: { base: "plain" } }, "monthly", "trevant")).toBeUndefined();
});

/**
 * An outcome without an `error` hands false to `refusalOf`, so a test needn't check the kind of
 * outcome first.
 */
const reasonOf = (outcome: CartOutcome<unknown>) => refusalOf("error" in outcome && outcome.error);

it("has one phone for a number in the cart, however often the customer continues", async () => {
  const world = await asJane();
  const first = await submitOrder(page, priceData);
  // The second submission adds a trade-in for the same number. The order must then hold one phone
  // and one trade-in, so it replaces the first instead of joining it.
  const second = await submitOrder({ ...page, selectedTradeIn: tradeIn }, priceData);
  expect([first.kind, second.kind]).toEqual(["added", "added"]);
  expect(await world.control("order")).toMatchObject({ lines: [{ items: [{ id: SKU }, { id: "H-1" }] }] });

  // The very page that was added at first is now refused, so this step has to stay behind the
  // `order` control.
  const third = await submitOrder(page, priceData);
  expect(reasonOf(third)).toEqual({
    title: "This line can't upgrade now",
    text: "A new phone is on its way.",
  });
});

it("counts one phone after second thoughts about its color, whatever the cart knows by then", async () => {
  const world = await asJane();
  await world.control("lag", { seconds: 60 });
  // The same phone twice covers a plain repeat, and the third covers a change of color. They go
  // out at 0, 15 and 30 seconds, and the loop ends at 45.
  for (const selectedSku of [SKU, SKU, GRAPHITE]) {
    await submitOrder({ ...page, selectedSku }, priceData);
    await world.moveClock(15_000);
  }
  // The cart is read at 45, 65, 80 and 95 seconds. With a lag of 60, the three orders would show
  // at 60, 75 and 90, so the reads fall before the first and after each of them. All four have to
  // agree on one phone in the last color.
  const seen: object[] = [];
  for (const pause of [0, 20_000, 15_000, 15_000]) {
    await world.moveClock(pause);
    const [, cart] = await getCartMetaData();
    seen.push({ count: cart?.itemsCount, phones: cart?.lines?.flatMap(({ skuIds }) => skuIds) });
  }
  expect(seen).toEqual(Array(4).fill({ count: 1, phones: [GRAPHITE] }));
});

it("has one phone for each of two lines when a lost answer has the first one ordered again", async () => {
  const world = await asJane();
  // The order arrives although the app gets a 504, so the outcome can be neither "added" nor
  // "refused" but has to be "unknown".
  await world.haveFaults({ route: `POST ${ORDER}`, status: 504, arrives: true });
  const lost = await submitOrder(page, priceData);
  // Lifts the fault, so that the next two submissions get their answers.
  await world.haveFaults();
  const other = await submitOrder({ ...page, subscriber: "5550100142" }, priceData);
  const again = await submitOrder(page, priceData);
  expect([lost.kind, other.kind, again.kind]).toEqual(["unknown", "added", "added"]);
  const { lines } = await world.control<{ lines: object[] }>("order");
  // The number ordered first comes last: its repeat stands behind the other line's, and the length
  // check below makes sure that the lost one left no third entry.
  expect(lines).toMatchObject([{ owner: { ctn: "5550100142" } }, { owner: { ctn: THEO.subscriber } }]);
  expect(lines).toHaveLength(2);
});

it("is refused for another customer's number and for a locked account, which it says in words", async () => {
  await asJane();
  expect(await submitOrder({ ...page, subscriber: "5550100191" }, priceData)).toMatchObject({
    kind: "refused",
  });
  // Locks the account only after the first check, so the refusal above can't be owed to the lock.
  // The page is the one that other tests see added, which leaves the lock as the difference.
  await updateWalStatus([{ ban: THEO.ban, status: "Y" }]);
  expect(reasonOf(await submitOrder(page, priceData))?.title).toBe("Account lock is on");
});
