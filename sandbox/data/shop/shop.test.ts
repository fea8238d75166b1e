/*
 * Follows purchases from the cart through the order to what they change: lines, installments,
 * bills, letters and cards. State hangs on a browser, and a world is a fresh view of it at the
 * browser's present time. A test typically fills the cart, places the order, moves the clock by
 * the three days that delivery takes and then asks for the world again. Amounts are in cents, and
 * the expected sums are written out so that their parts can be recognised.
 */
import { expect, it } from "vitest";
import { browserOf } from "../../frame/browsers";
import { DAY_MS, dayOf } from "../../frame/clock";
import type { Call, GuestCall } from "../../frame/routes";
import { worldOf } from "../../frame/world";
import shopRoutes from "../../routes/cart";
import { breakdownOf } from "../bills/statements";
import orderCard from "../cards/SLIM_ORDER_CARD";
import tradeInOffer from "../cards/TRADE_IN_OFFER_CARD";
import { canBeSetUp } from "../household/status";
import { followDays, ledgerOf } from "../ledger/ledger";
import { TEST_CARDS } from "../ledger/testCards";
import { inboxOf, wordsOf } from "../messages/inbox";
import { bookUpgrade } from "../upgrade/bookUpgrade";
import { isReadyToUpgrade, isUpgradeOffered } from "../upgrade/eligibility";
import {
  lineOf,
  lineState,
  linesOf,
  monthlyCents,
  monthlyCharges,
  resume,
  suspendByChoice,
} from "../wireless/lines";
import { lockOf } from "../wireless/lock";
import { cycleOf, cycleUsage, usageOn } from "../wireless/usage";
import { addToCart, type CartLine, cartOf, costsOf, lineInCart, type Owner, replaceItems } from "./cart";
import { accessories, SIM_SKU, sims } from "./catalogue/accessories";
import { deviceNamed } from "./catalogue/devices";
import { internetPlans } from "./catalogue/internet";
import {
  accessoryItem,
  deviceItem,
  type Item,
  internetItem,
  serviceItem,
  simItem,
  tradeInItem,
} from "./catalogue/items";
import { deviceProtection, plans } from "./catalogue/plans";
import { handInTexts } from "./handIn";
import { bookNewLine, cartStatus } from "./newLines";
import { stillToPayWith } from "./oldPhone";
import { orderStatus, ordersOf, placeOrder } from "./orders";
import { OWN_PHONES } from "./ownPhones";
import { itemRow, ownerName } from "./site/parts";
import { totalOf } from "./total";

/**
 * Pins the language, since many expectations compare English wording. It also serves by itself as
 * the call for functions that need no customer, such as itemRow and breakdownOf.
 */
const english = { language: "en", headers: {}, site: "" } as const;

/**
 * Call world again after pass: it is built anew from the browser, while a world kept in a variable
 * was built before the clock moved. Handing in a browser lets two users share one, as when a guest
 * signs in.
 */
function buyer(userId: string, browser = browserOf(undefined)) {
  const world = () => ({ ...worldOf(browser, userId)!, ...english });
  const pass = (days: number) => {
    browser.clockAheadMs += days * DAY_MS;
  };
  return { world, pass };
}

/** As the checkout's button does it, with a card that pays. */
function orderOnSite(
  world: ReturnType<ReturnType<typeof buyer>["world"]>,
  lines: CartLine[],
  choice: object,
) {
  // The amount due now is worked out afresh, so it matches the cart at this moment. The monthly
  // amount comes from the test through choice, which is spread last and can override anything
  // before it. That lets a test send a monthly price that is out of date.
  const total = totalOf(world, lines);
  const card = { cardNumber: TEST_CARDS.pays, expires: "08/99" };
  const body = {
    lineIds: lines.map(({ id }) => id),
    nowCents: total.nowCents,
    isAutopay: true,
    ...card,
    ...choice,
  };
  const [account] = world.customer.accounts;
  // A refusal is thrown from inside this call and reaches the test, which may expect it. An
  // itemsCount of 0 holds only if the order has emptied the cart, so the lines passed in have to
  // be the whole cart.
  expect(
    shopRoutes["POST /buy/checkout/order"]!({ ...world, account, body } as unknown as Call),
  ).toMatchObject({
    itemsCount: 0,
  });
  return total;
}

/**
 * Without a second argument the phone is paid in installments of 3510 cents, the figure from which
 * many of the sums below start.
 */
const phone = deviceItem(deviceNamed("Lumo 12")!);
const earbuds = accessoryItem(accessories[0]!);
const fiber = internetItem(internetPlans.fiber500);
/**
 * The second of jane's numbers that the tests use. Its line starts with a Lumo 10 and, unlike
 * 5550100142, with no old installments that the tests would have to reckon with.
 */
const THEO = "5550100143";

// What counts as the same owner: a number by its ctn, an address by its glid, and a new line only
// if it brings a number. New lines without a number and purchases for the account are never
// merged, since two of them may both be wanted.
it.each<{ what: string; first: Owner; second: Owner; count: number }>([
  {
    what: "a phone for the same number replaces the first",
    first: { kind: "number", ctn: THEO },
    second: { kind: "number", ctn: THEO },
    count: 1,
  },
  {
    what: "a phone for another number joins it",
    first: { kind: "number", ctn: THEO },
    second: { kind: "number", ctn: "5550100142" },
    count: 2,
  },
  {
    what: "a plan for the same address replaces the first",
    first: { kind: "address", glid: "GL4100" },
    second: { kind: "address", glid: "GL4100" },
    count: 1,
  },
  {
    what: "a second new line joins the first",
    first: { kind: "newLine" },
    second: { kind: "newLine" },
    count: 2,
  },
  {
    what: "a second line with the same kept number replaces the first",
    first: { kind: "newLine", number: { ctn: "5125550123", isPortedIn: true } },
    second: { kind: "newLine", number: { ctn: "5125550123", isPortedIn: true } },
    count: 1,
  },
  {
    what: "an accessory sent twice is there twice",
    first: { kind: "account" },
    second: { kind: "account" },
    count: 2,
  },
])("$what", ({ first, second, count }) => {
  const call = buyer("jane").world();
  addToCart(call, first, [earbuds]);
  const last = addToCart(call, second, [earbuds]);
  // The count alone would also be right if the second purchase had been dropped in favour of the
  // first. The id shows that the later one stays and stands last.
  expect([cartOf(call).lines.length, cartOf(call).lines.at(-1)?.id]).toEqual([count, last.id]);
});

// The order of the steps matters: jane's look at the cart is what takes it over from the guest.
// After that both the guest and ravi, on the same browser, have to find it empty.
it("takes a guest's cart along to whoever signs in, and keeps none of it for the next", () => {
  const browser = browserOf(undefined);
  const guest = { browser, customer: undefined, now: Date.now };
  const bought = addToCart(guest, { kind: "newLine" }, [phone]);

  const jane = buyer("jane", browser).world();
  // The line keeps its id through the change of owner, because screens that were opened as a guest
  // go on asking for it.
  expect(lineInCart(jane, bought.id)?.items).toEqual([phone]);
  expect(cartOf(guest).lines).toEqual([]);
  expect(cartOf(buyer("ravi", browser).world()).lines).toEqual([]);
  // The flow still knows its line by this id.
  expect(addToCart(jane, { kind: "newLine" }, [phone]).id).not.toBe(bought.id);
});

it("places an order once, however often it is sent, and nothing that has left the cart", () => {
  const call = buyer("ravi").world();
  const first = addToCart(call, { kind: "account" }, [earbuds]);
  const other = addToCart(call, { kind: "newLine" }, [phone]);
  const order = placeOrder(call, [first.id]);
  // toBe asks for the very same order, not an equal one, so a repeated request cannot have made a
  // second.
  expect(placeOrder(call, [first.id])).toBe(order);
  expect(ordersOf(call)).toEqual([order]);
  expect(cartOf(call).lines).toEqual([other]);

  // One line that is gone spoils the whole request: the other line is not ordered by itself and
  // has to be in the cart afterwards. An empty list gets the same 409.
  expect(() => placeOrder(call, [first.id, other.id])).toThrow("409");
  expect(() => placeOrder(call, [])).toThrow("409");
  expect(cartOf(call).lines).toEqual([other]);
});

// Home internet goes through because it does not touch the locked account. A row without refusal
// expects that nothing is thrown.
it.each<{ what: string; owner: Owner; refusal?: string }>([
  { what: "an upgrade", owner: { kind: "number", ctn: THEO }, refusal: "423" },
  { what: "a new line", owner: { kind: "newLine" }, refusal: "423" },
  { what: "home internet, which gets an account of its own,", owner: { kind: "address", glid: "GL4100" } },
])("on a locked account $what is refused: $refusal", ({ owner, refusal }) => {
  const call = buyer("jane").world();
  lockOf(call, call.customer.accounts[0]!).isLocked = true;
  const { id } = addToCart(call, owner, owner.kind === "address" ? [fiber] : [phone]);
  const order = () => placeOrder(call, [id]);
  if (refusal) expect(order).toThrow(refusal);
  else expect(order).not.toThrow();
});

// The default of -1 finds no account, so nothing is locked for ravi or the guest. For cole the
// lock lies on the account at index 1, which must not stop a line for his first.
it.each([
  { who: "jane, whose account is locked", userId: "jane", locked: 0, isLocked: true },
  { who: "cole, whose other account is locked", userId: "cole", locked: 1, isLocked: false },
  { who: "ravi, who has no lines yet", userId: "ravi", isLocked: false },
  { who: "a guest", isLocked: false },
])("a new line for $who is refused before it is chosen: $isLocked", ({ userId, locked = -1, isLocked }) => {
  const known = buyer(userId ?? "jane").world();
  const account = known.customer.accounts[locked];
  if (account) lockOf(known, account).isLocked = true;
  const body = { itemsList: [{ action: "ADD", productSKU: phone.id, contractType: "monthly" }] };
  // Without a userId the customer becomes undefined, which makes the call a guest's, although the
  // rest of it comes from jane's world.
  const call = { ...known, customer: userId && known.customer, body } as unknown as GuestCall;
  // The status lets the app refuse early. The booking has to refuse by itself as well, since it
  // can be reached without the status having been asked.
  expect(cartStatus(call).cartHealth).toBe(!isLocked);
  // Whoever comes by a link to a phone is not asked about the cart.
  if (isLocked) expect(() => bookNewLine(call)).toThrow("423");
  else expect(bookNewLine(call).content.status).toBe("SUCCESS");
});

it("orders nothing at another price than the customer saw", () => {
  const call = buyer("jane").world();
  const line = addToCart(call, { kind: "newLine" }, [phone, serviceItem("plan", plans.starter)]);
  const order = (monthlyCents: number) =>
    orderOnSite(call, [line], {
      monthlyCents,
      methodId: ledgerOf(call, call.customer.accounts[0]!).methods[0]?.id,
    });
  // Taken before the plan changes: 3510 for the phone and 5000 for the starter plan, 8510 in all.
  // After the change to premium this is the outdated price that the order must not accept.
  const seen = costsOf(line.items).monthlyCents;
  // In the app, while the checkout is open.
  replaceItems(line, ["plan"], [serviceItem("plan", plans.premium)]);
  expect(() => order(seen)).toThrow("409");
  // Succeeds with the present price, which also shows that the refusal before it left the line in
  // the cart.
  expect(() => order(costsOf(line.items).monthlyCents)).not.toThrow();
});

// With AutoPay a phone and the starter plan come to 3510 + 5000 = 8510. Without it the plan costs
// 1000 more, hence 9510.
it.each<{ what: string; userId: string; owner: Owner; isAutopay: boolean; monthlyCents: number }>([
  { what: "a first line", userId: "ravi", owner: { kind: "newLine" }, isAutopay: true, monthlyCents: 8510 },
  { what: "a first line", userId: "ravi", owner: { kind: "newLine" }, isAutopay: false, monthlyCents: 9510 },
  {
    what: "another home",
    userId: "ravi",
    owner: { kind: "address", glid: "GL4105" },
    isAutopay: false,
    monthlyCents: 6000,
  },
  {
    what: "a line for whoever has turned AutoPay off",
    userId: "jane",
    owner: { kind: "newLine" },
    isAutopay: false,
    monthlyCents: 9510,
  },
])(
  "bills $what as it was ordered, with AutoPay: $isAutopay",
  ({ userId, owner, isAutopay, monthlyCents }) => {
    const items =
      owner.kind === "address"
        ? [internetItem(internetPlans.velora)]
        : [phone, serviceItem("plan", plans.starter)];
    // Run once with the order and once without, each time for a new buyer, so that the difference
    // between the two sums is due to the order alone and other charges cancel out.
    const billedAfter = (hasOrdered: boolean) => {
      const { world, pass } = buyer(userId);
      // Turned off in both runs before anything is ordered. Otherwise an account that already pays
      // by AutoPay could get the discount regardless of what the order says.
      ledgerOf(world(), world().customer.accounts[0]!).autopayMethodId = undefined;
      const total = hasOrdered
        ? orderOnSite(world(), [addToCart(world(), owner, items)], { isAutopay, monthlyCents })
        : undefined;
      // Three days for the delivery and 31 for the longest month, so that a bill with the new
      // costs has come on whatever day the test runs.
      pass(34);
      // Summed over all accounts because an order may open one of its own, as home internet does.
      // An account without a bill counts as 0.
      const bills = world().customer.accounts.map(
        (account) => ledgerOf(world(), account).bills[0]?.cents ?? 0,
      );
      return { total, cents: bills.reduce((sum, cents) => sum + cents, 0) };
    };
    const { total, cents } = billedAfter(true);
    // The checkout's monthly price leaves out taxes, which the bill includes, so they are added
    // from the total that the customer was shown.
    expect(cents - billedAfter(false).cents).toBe(monthlyCents + total!.monthlyTaxesCents);
  },
);

it("books a phone with its number's credit, keeps a new number through a change, and a guest's area code", () => {
  const browser = browserOf(undefined);
  const { world, pass } = buyer("jane", browser);
  // A losgId turns the booking into a change of that line; without one a line is added. The last
  // id in the answer is the line just booked, since new ones are put at the end.
  const book = (who: object, checkoutNumberSelection: object, losgId?: string) => {
    const item = { action: losgId ? "MODIFY" : "ADD", productSKU: phone.id, contractType: "monthly", losgId };
    const body = { itemsList: [item], checkoutNumberSelection };
    return bookNewLine({ ...who, body } as unknown as GuestCall).content.cart.losgIds.at(-1)!;
  };
  const guest = { browser, customer: undefined, now: Date.now };
  const ofGuest = book(guest, { areaCode: "214" });
  const fresh = book(world(), { areaCode: "512" });
  const { owner } = lineInCart(world(), fresh)!;
  // The same area code is sent again for a line that already has a number. Drawing a new one here
  // would change the number under the customer's eyes.
  book(world(), { areaCode: "512" }, fresh);
  expect(lineInCart(world(), fresh)?.owner).toEqual(owner);

  const kept = book(world(), { ctn: "5125550123" });
  const seen = costsOf(lineInCart(world(), kept)!.items).monthlyCents;
  // 3510 for the phone, less 333 for bringing a number, plus 5000 for the starter plan: 8177. No
  // plan was sent, so this also shows that the booking puts the starter plan in by itself.
  expect(seen).toBe(3510 - 333 + plans.starter.monthlyCents);
  // The guest's line can be ordered here because jane has taken over the cart of the same browser.
  // Its number is given out in the area that the guest chose, hence the 214 below.
  placeOrder(world(), [ofGuest, kept]);
  pass(3);
  const lines = linesOf(world(), world().customer.accounts[0]!);
  expect(lines.slice(-2).map(({ ctn }) => ctn)).toEqual([expect.stringMatching(/^214/), "5125550123"]);
  const { installments } = lineOf(world(), "5125550123");
  // On the line the credit stands beside the installment instead of being taken off it, so the
  // difference has to give the 3177 that the cart showed for the phone.
  expect(installments!.monthlyCents - installments!.numberCreditCents!).toBe(3510 - 333);
});

it("credits no more than a phone costs, as its page says", () => {
  const call = buyer("jane").world();
  const traded = { name: "Lumo 11", modelCode: "LUMO-11-256" };
  const body = {
    itemsList: [{ action: "ADD", productSKU: deviceNamed("Lumo 9")!.sku, contractType: "monthly" }],
    checkoutNumberSelection: { ctn: "5125550123" },
    shoppingContext: { hylaTradeInInfo: { hylaOfferCode: "offer", brandName: "Lumo", modelDetails: traded } },
  };
  const { losgIds } = bookNewLine({ ...call, body } as unknown as GuestCall).content.cart;
  // The number's credit counts first and the trade-in gets what is left: 1200 - 333 - 867 = 0. The
  // plan's 5000 stays untouched, so a generous trade-in cannot pay for service.
  expect(lineInCart(call, losgIds[0])?.items.map(({ monthlyCents }) => monthlyCents)).toEqual([
    1200, -333, -867, 5000,
  ]);
});

// Three ways for a trade-in to bring no monthly credit: a reward card, a model without a value,
// and a phone of which nothing is known. Each has to keep its own wording in the cart and in the
// instructions for sending it in.
it.each([
  { phone: "your Kestrel K5", modelCode: "KESTREL-K5-64", brings: "Reward card of $90.00" },
  { phone: "your Trail 3", modelCode: "TRAIL-3-64", brings: "No credit yet: our partner looks at it first" },
  {
    phone: "the phone that you trade in",
    modelCode: undefined,
    brings: "No credit yet: our partner looks at it first",
  },
])("a trade-in without credits stands in the cart and the order, too: $phone", ({ modelCode, ...traded }) => {
  const { world } = buyer("jane");
  const itemsList = [{ itemType: "DEVICE", action: "ADD", productSKU: phone.id, ctn: THEO }];
  const shoppingContext = { hylaTradeInInfo: { modelDetails: { modelCode } } };
  const call = (body: object) => ({ ...world(), query: {}, body }) as unknown as Call;
  // An upgrade tells only that some phone without a value comes in.
  if (modelCode) bookNewLine(call({ itemsList, shoppingContext }));
  else bookUpgrade(call({ itemsList, hylaTradeInIntentIndicator: true }));
  const [line] = cartOf(world()).lines;
  // A trade-in that brings nothing each month has a price of zero. The row must explain that
  // instead of calling it Included, like something that comes for free.
  const row = itemRow(english, line!.items.find(({ kind }) => kind === "tradeIn")!);
  expect(row).toContain(traded.brings);
  expect(row).not.toContain("Included");
  expect(handInTexts(world(), placeOrder(world(), [line!.id]))).toEqual([
    expect.stringContaining(`Send us ${traded.phone} by`),
  ]);
});

it("tells what a phone with Trevant costs each month, and what Trevant does", () => {
  const row = itemRow(english, deviceItem(deviceNamed("Lumo 12")!, "trevant"));
  // The pattern picks out dollar amounts and the name in the order in which they stand, so an
  // exact match also rules out a further amount, such as a sum of the two.
  expect(row.match(/Trevant|\$[\d.]+/g)).toEqual(["$35.10", "Trevant", "$6.00"]);
});

it("gives an upgraded line its phone on the day of delivery, and the next bill its costs", () => {
  const { world, pass } = buyer("jane");
  const [account] = world().customer.accounts;
  const billed = () => {
    const [newest] = ledgerOf(world(), account!).bills;
    return breakdownOf(english, newest!).sections.flatMap(({ items }) =>
      (items ?? []).map((item) => item.description),
    );
  };
  // The items are put in one kind at a time, as the flow does it. The credit of 36,000 cents is
  // spread over 36 months, which gives the 1000 a month expected below.
  const line = addToCart(world(), { kind: "number", ctn: THEO }, [phone]);
  replaceItems(line, ["tradeIn"], [tradeInItem("offer", "Lumo 10", 36_000)]);
  replaceItems(line, ["protection"], [serviceItem("protection", deviceProtection)]);
  placeOrder(world(), [line.id]);

  const [letter] = inboxOf(world());
  expect(wordsOf(world() as never, letter!).body).toMatch(/Send us your Lumo 10 by .* in the prepaid box/);

  const before = monthlyCents(lineOf(world(), THEO));
  // Two days after the order the old phone must still be there, and the third day brings the new
  // one. Checking both sides catches a delivery that comes a day early.
  pass(2);
  expect(lineOf(world(), THEO).device.name).toBe("Lumo 10");
  pass(1);
  const upgraded = lineOf(world(), THEO);
  expect(upgraded).toMatchObject({
    device: { name: "Lumo 12" },
    installments: { paid: 0, tradeInCents: 1000 },
  });
  // 3510 for the phone, less 1000 of credit, plus 1400 for the protection: 3910 more than before
  // the order.
  expect(monthlyCents(upgraded) - before).toBe(3510 - 1000 + 1400);

  // Delivery alone must not change a bill that is already out. 31 days later a new one has come,
  // and it counts as the first of the installments.
  expect(billed()).not.toContain("Theo: Lumo 12 installment");
  pass(31);
  expect(billed()).toEqual(
    expect.arrayContaining(["Theo: Lumo 12 installment", "Theo: Trade-in credit", "Theo: Device Protection"]),
  );
  expect(lineOf(world(), THEO).installments?.paid).toBe(1);
});

// The old Lumo 12 still costs 3510 a month. Kept, it is paid beside the new one, so 3510 are
// added; a different phone handed in takes 1000 off that. If the old one itself is handed in, its
// installments end, the new ones take their place, and the credit leaves 1000 less than before.
it.each([
  { what: "kept", tradeIn: [], more: 3510 },
  { what: "kept and another one handed in", tradeIn: [tradeInItem("offer", "Lumo 9", 36_000)], more: 2510 },
  { what: "handed in", tradeIn: [tradeInItem("offer", "Lumo 12", 36_000)], more: -1000 },
])("a phone that is not paid off costs $more more each month with its successor when it is $what", (each) => {
  const { world, pass } = buyer("jane");
  const costs = () => monthlyCents(lineOf(world(), "5550100142"));
  const before = costs();
  const line = addToCart(world(), { kind: "number", ctn: "5550100142" }, [phone, ...each.tradeIn]);
  // Nobody learns of it from the bill.
  expect(stillToPayWith(world() as unknown as GuestCall, line)).toBe(
    each.more > 0 ? "You still pay $35.10 a month for your old Lumo 12. Payments left: 26." : undefined,
  );
  placeOrder(world(), [line.id]);
  pass(3);
  expect(costs() - before).toBe(each.more);
});

// The first Lumo 12 has 26 payments left. Handed in with the second upgrade, it has been billed as
// a former phone 9 times. The Trail 4 is replaced after 9 of its 36 installments, so 27 remain if
// it is kept and none if it is handed in.
it.each([
  { second: "kept, too", tradeIn: [], rows: { "Lumo 12": 26, "Trail 4": 27 } },
  {
    second: "handed in",
    tradeIn: [tradeInItem("offer", "Trail 4", 36_000)],
    rows: { "Lumo 12": 26 },
  },
  {
    second: "kept and the first handed in",
    tradeIn: [tradeInItem("offer", "Lumo 12", 36_000)],
    rows: { "Lumo 12": 9, "Trail 4": 27 },
  },
])("bills a phone that was kept until it is paid off, also when its successor is $second", (each) => {
  const { world, pass } = buyer("jane");
  const [account] = world().customer.accounts;
  const bills = () => ledgerOf(world(), account!).bills;
  const owner: Owner = { kind: "number", ctn: "5550100142" };
  const upgrade = (name: string, tradeIn: Item[] = []) => {
    const items = [deviceItem(deviceNamed(name)!, "trevant"), ...tradeIn];
    placeOrder(world(), [addToCart(world(), owner, items).id]);
    pass(3);
  };
  // Goes day by day so that the loop stops right at the wanted bill. Longer steps could pass it
  // and shift the counts.
  const passBills = (count: number) => {
    const until = bills().length + count;
    while (bills().length < until) pass(1);
  };
  upgrade("Trail 4");
  passBills(9);
  upgrade("Lumo 12", each.tradeIn);
  // More bills than the 27 that can be left by then, so a row that went on after the last payment
  // would show up in the count.
  passBills(37);

  const rows = bills().flatMap(({ charges }) => charges.map(({ name }) => name.en));
  const former = (name: string) => rows.filter((row) => row === `Jane: Former ${name} installment`).length;
  // Trail 4 is 0 unless the row says otherwise. The present Lumo 12 is not counted, since its
  // charge is not worded as a former phone's.
  expect({ "Lumo 12": former("Lumo 12"), "Trail 4": former("Trail 4") }).toEqual({
    "Trail 4": 0,
    ...each.rows,
  });
});

it("credits a trade-in for as many months as its page says, also to whoever paid the phone at once", () => {
  const { world, pass } = buyer("jane");
  const paid = deviceItem(deviceNamed("Lumo 12")!, "once");
  const items = [paid, tradeInItem("offer", "Lumo 10", 36_000)];
  placeOrder(world(), [addToCart(world(), { kind: "number", ctn: THEO }, items).id]);
  pass(3);
  const credits = () => monthlyCharges(lineOf(world(), THEO)).filter(({ kind }) => kind === "credit");
  const [account] = world().customer.accounts;
  const billed = () => ledgerOf(world(), account!).bills.length;
  const before = billed();
  expect(credits()).toMatchObject([{ cents: -1000 }]);
  // No month is shorter than 28 days, so a step brings one bill at most and the loop ends on the
  // 36th. Running further would hide a credit that goes on for too long.
  while (billed() < before + 36) pass(28);
  expect(credits()).toEqual([]);
});

// Bills are brought up to date when somebody asks for them. A long gap therefore has to be worked
// through in the right order, with the delivery falling between two bills, and give the same
// result as daily visits.
it("bills an order the same whether somebody looks each day or after three months", () => {
  const billsAfter = (looks: number[]) => {
    const { world, pass } = buyer("jane");
    const [account] = world().customer.accounts;
    // Opens the ledger on the first day in both runs, so that they start from the same bills.
    ledgerOf(world(), account!);
    // The phone comes after the next bill, which is not for it.
    pass(20);
    const { id } = addToCart(world(), { kind: "number", ctn: THEO }, [phone]);
    placeOrder(world(), [id]);
    return looks.map((days) => {
      pass(days);
      followDays(world());
      linesOf(world(), account!);
      return ledgerOf(world(), account!).bills.map(({ day, cents }) => [day, cents]);
    });
  };
  // One look after 90 days against the last of 90 daily looks. Days and amounts of all bills are
  // compared, so an installment that lands a bill too early is noticed.
  expect(billsAfter([90]).at(-1)).toEqual(billsAfter(Array(90).fill(1)).at(-1));
});

it("counts costs and usage of a new line from the day on which its phone comes, at the price of its order", () => {
  const { world, pass } = buyer("jane");
  const account = () => world().customer.accounts[0]!;
  // Moves to the start of the next cycle, so that the delivery three days later falls inside a
  // cycle whatever day the test runs on.
  pass(cycleOf(world(), account()).daysLeft);
  const items = [phone, serviceItem("plan", plans.premium)];
  const owner: Owner = { kind: "newLine", number: { ctn: "5125550123", isPortedIn: true } };
  placeOrder(world(), [addToCart(world(), owner, items).id]);
  pass(3);
  expect(ledgerOf(world(), account()).bills[0]?.charges.some(({ ctn }) => ctn === "5125550123")).toBe(false);
  const line = lineOf(world(), "5125550123");
  expect(line.installments?.paid).toBe(0);
  // The line's monthly costs include taxes and the cart's do not, so they are taken off before
  // comparing.
  expect(monthlyCents(line) - line.taxesCents).toBe(costsOf(items).monthlyCents);
  // The line began today, so the usage of its cycle has to equal that of this one day. Days before
  // the delivery would make it larger.
  expect(cycleUsage(world(), line)).toEqual(usageOn(line, dayOf(world())));
});

it("offers no other phone to whoever has just paid one in full", () => {
  const { world, pass } = buyer("jane");
  const isOffered = () => isUpgradeOffered(world(), lineOf(world(), THEO));
  expect(isOffered()).toBe(true);
  const paid = deviceItem(deviceNamed("Lumo 12")!, "once");
  placeOrder(world(), [addToCart(world(), { kind: "number", ctn: THEO }, [paid]).id]);
  pass(3);
  // The two answers differ on purpose: with nothing left to pay the line may upgrade, yet it is
  // not invited to so soon. After another 180 days the offer is back.
  expect([isReadyToUpgrade(world(), lineOf(world(), THEO)), isOffered()]).toEqual([true, false]);
  pass(180);
  expect(isOffered()).toBe(true);
});

// The obstacles come one at a time, and each is taken away before the next. The check at the end
// shows that none of them leaves a trace on the line.
it("calls no line ready for an upgrade while its account is locked, its bill late or itself suspended", () => {
  const call = buyer("jane").world();
  const account = call.customer.accounts[0]!;
  const theo = lineOf(call, THEO);
  const isReady = () => isReadyToUpgrade(call, theo);
  const lock = lockOf(call, account);
  expect(isReady()).toBe(true);
  lock.isLocked = true;
  expect(isReady()).toBe(false);
  lock.isLocked = false;
  account.status = "pastDue";
  expect(isReady()).toBe(false);
  account.status = "active";
  suspendByChoice(call, theo);
  expect(isReady()).toBe(false);
  resume(theo);
  expect(isReady()).toBe(true);
});

it("offers no upgrade to a prepaid line, which has no bill for its installments", () => {
  const call = buyer("luis").world();
  const [line] = linesOf(call, call.customer.accounts[0]!);
  // Another phone would be paid in installments on a bill, which a prepaid line lacks. The card
  // that advertises trade-ins has to stay away for the same reason.
  expect(isReadyToUpgrade(call, line!)).toBe(false);
  expect(tradeInOffer(call as unknown as Call)).toBeUndefined();
});

it("opens an account for a first line, which is active once its phone has come", () => {
  const { world, pass } = buyer("ravi");
  const items = [phone, serviceItem("plan", plans.premium)];
  const line = addToCart(
    world(),
    { kind: "newLine", number: { ctn: "5125550123", isPortedIn: true } },
    items,
  );
  placeOrder(world(), [line.id]);
  const state = () => {
    const call = world();
    const account = call.customer.accounts.find(({ type }) => type === "wireless")!;
    return [account.status, ...linesOf(call, account).map((own) => `${own.ctn} ${lineState(call, own)}`)];
  };
  // Before the delivery the account already exists, with the line listed but not activated. Both
  // change together when the phone comes.
  expect(state()).toEqual(["new", "5125550123 notActivated"]);
  pass(3);
  expect(state()).toEqual(["active", "5125550123 active"]);
});

it("takes a phone that was brought along for itself, not for one that was bought here", () => {
  const { world, pass } = buyer("jane");
  const { imei } = OWN_PHONES.eitherSim;
  // What is ordered is a SIM, not a phone. The line learns its device from the imei, which the
  // register knows as lumo-11.
  const item = { action: "ADD", productSKU: SIM_SKU, extraData: { imei_number: imei, simType: "eSIM" } };
  const { content } = bookNewLine({ ...world(), body: { itemsList: [item] } } as unknown as GuestCall);
  placeOrder(world(), content.cart.losgIds);
  pass(3);
  const line = linesOf(world(), world().customer.accounts[0]!).at(-1)!;
  expect(line).toMatchObject({ device: { name: "Lumo 11", imei }, hasNewDevice: false });
  // A phone from elsewhere has neither a warranty from the shop nor installments, and hasNewDevice
  // stays false although the line itself is new.
  expect([line.warrantyEndsOn, line.installments]).toEqual([undefined, undefined]);
});

it("has an eSIM's line work at once, also beside a phone or a case that is sent", () => {
  const { world } = buyer("jane");
  const esim = addToCart(world(), { kind: "newLine" }, [
    simItem(sims.esim),
    serviceItem("plan", plans.starter),
    accessoryItem(accessories[0]!),
  ]);
  const sent = addToCart(world(), { kind: "newLine" }, [phone]);
  placeOrder(world(), [esim.id, sent.id]);
  const states = () => linesOf(world(), world().customer.accounts[0]!).map((own) => lineState(world(), own));
  // The first three are the lines that jane has from the start. Both new ones are in the same
  // order, so activation has to be decided line by line: the eSIM works although a case is sent
  // with it, and the phone's line waits.
  expect(states()).toEqual(["active", "active", "active", "active", "notActivated"]);

  const another = addToCart(world(), { kind: "newLine" }, [simItem(sims.esim)]);
  expect(orderStatus(world(), placeOrder(world(), [another.id])).status).toBe("Activate it in your phone");

  const withCase = addToCart(world(), { kind: "newLine" }, [
    simItem(sims.esim),
    accessoryItem(accessories[1]!),
  ]);
  // The eSIM does not travel, so the card counts and names the case alone.
  placeOrder(world(), [withCase.id]);
  expect(orderCard({ ...world(), flags: {} } as Call)).toMatchObject({
    title: "Order on its way",
    subtitle: accessories[1]!.name.en,
    numOfItems: 1,
  });
});

it("names the area code of a number that nobody has chosen, and gives one from there", () => {
  const { world } = buyer("ravi");
  const line = addToCart(world(), { kind: "newLine" }, [phone]);
  // Before the order just an area code is promised, as no number is set aside yet. Afterwards the
  // same line in the cart's wording has to show a number from that area.
  expect(ownerName(world() as never, line)).toBe("New line: new number, area code 919");
  placeOrder(world(), [line.id]);
  expect(ownerName(world() as never, line)).toMatch(/^New line, \(919\)/);
});

it("leaves the other lines of the account as they are while a new one is on its way", () => {
  const { world, pass } = buyer("jane");
  const line = addToCart(world(), { kind: "newLine" }, [phone]);
  placeOrder(world(), [line.id]);
  const states = () => linesOf(world(), world().customer.accounts[0]!).map((own) => lineState(world(), own));
  // An order for the account must not hold back lines that work already; the new one stands last
  // and waits by itself.
  expect(states()).toEqual(["active", "active", "active", "notActivated"]);
  pass(3);
  expect(states()).toEqual(["active", "active", "active", "active"]);
});

it("lets a fiber home be set up once its gateway has come, and has Velora work by then", () => {
  const { world, pass } = buyer("nell");
  const home = addToCart(world(), { kind: "address", glid: "GL4100" }, [fiber]);
  const velora = addToCart(world(), { kind: "address", glid: "GL4105" }, [
    internetItem(internetPlans.velora),
  ]);
  placeOrder(world(), [home.id, velora.id]);
  const homes = () =>
    world()
      .customer.accounts.filter(({ internet }) => internet)
      .map((account) => [account.status, canBeSetUp(world(), account)]);
  // nell has no home internet before, so these two accounts come from the order, one for each
  // address and in the order of its lines.
  expect(homes()).toEqual([
    ["awaitsInstallation", false],
    ["awaitsInstallation", false],
  ]);
  pass(3);
  // After delivery the fiber home still awaits its installation but can be set up, while Velora is
  // active and has nothing left to set up.
  expect(homes()).toEqual([
    ["awaitsInstallation", true],
    ["active", false],
  ]);
});

it("counts on the order's card only what is on its way", () => {
  const { world } = buyer("nell");
  const services = [serviceItem("plan", plans.extra), serviceItem("protection", deviceProtection)];
  // Of these five items only the phone and the earbuds are sent: plan and protection are services,
  // and the trade-in travels the other way. Hence the 2, with the subtitle taken from the first.
  const items = [phone, ...services, tradeInItem("offer", "Lumo 10", 36_000), earbuds];
  placeOrder(world(), [addToCart(world(), { kind: "newLine" }, items).id]);
  expect(orderCard({ ...world(), flags: {} } as never)).toMatchObject({ subtitle: "Lumo 12", numOfItems: 2 });
});

it("confirms each order by a letter, and tells of its arrival by another", () => {
  const { world, pass } = buyer("nell");
  const { orderNumber } = placeOrder(world(), [addToCart(world(), { kind: "account" }, [earbuds]).id]);
  const letters = () => inboxOf(world()).map((delivery) => wordsOf(world() as never, delivery));
  // Comparing the whole list shows that the order brings exactly one letter. Its body has to name
  // the order number.
  expect(letters()).toEqual([expect.objectContaining({ body: expect.stringContaining(orderNumber) })]);
  pass(3);
  // The newest letter comes first, so the arrival stands before the confirmation.
  expect(letters().map(({ title }) => title)).toEqual(["Your order has arrived", "Thanks for your order"]);
});
