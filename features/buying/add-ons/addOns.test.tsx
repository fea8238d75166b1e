/*
 * Plays purchases through both add-ons pages against a test server, and checks the rules for
 * prices, titles and sorting on their own. A page test mostly opens its page with `openAddOns`,
 * presses what a customer would, and compares what is shown and what `bodies` finds was sent.
 * Faults, failing cards and the line in the cart belong to the setup. A press may be over before
 * its request has arrived, so the tests wait for a visible change, a route or a count before they
 * judge the requests.
 */
import type { Accessory } from "@quarvel/features/buying/choice";
import type { AddAddOnsRequest } from "@quarvel/features/buying/to-cart";
import { cartModule } from "@quarvel/features/cart";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SkeletonPageProvider } from "@quarvel/frame/pages/skeleton-page/context";
import {
  type Bench,
  holdNavigation,
  loseConnection,
  renderInApp,
  renderScreen,
  type Situation,
} from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { AccessoriesList } from "./accessories/AccessoriesList";
import {
  getAccessoryDiscountType,
  promoLineOf,
  shouldDisplayOfferDetailsTextAndLink,
} from "./accessories/accessory";
import { WirelessAddOnsAccessoriesCard } from "./full-screen/WirelessAddOnsAccessoriesCard";
import { WirelessAddOnsInsuranceCard } from "./full-screen/WirelessAddOnsInsuranceCard";
import type { AddOnsContext } from "./names";
import { insurancesCompareFunction, withDevicePrice } from "./protection/protection";

/**
 * The employer's is the sole discount here, so the title needs both a percentage and a company.
 */
const EMPLOYEES = { price: 40, listPrice: 50, fanDiscountAmount: 10 };
const ADD = "POST /msapi/*/wireless-add-ons/add-to-cart";

/** As the plan step opens it, with the phone's line in the cart. */
async function openAddOns(
  screen: "AddOnPage" | "WirelessAddOnsFSPage",
  { faults, failing, ...more }: Pick<Situation, "faults"> & AddOnsContext & { failing?: string[] } = {},
) {
  // What a test passes is spread last and wins, even as undefined: the upgrade test removes
  // `model` that way.
  const context: AddOnsContext = {
    ...{ flowType: "AAL", selectedSku: "6712A", manufacturer: "Lumo", model: "Lumo 12" },
    ...{ pdpMonthlyPrice: 100.1, pdpOnetimePrice: 0, ...more },
  };
  return renderScreen(screen, {
    customer: "jane",
    params: { context },
    faults,
    async prepare(world) {
      // The server makes up the line's ID, so it has to be asked for and written into the same
      // `context` object that the params already hold. A copy would leave the page without its
      // line.
      const { lines } = await world.control<{ lines: { losgId: string }[] }>("cart", { itemsCount: 1 });
      context.losgId = lines[0]?.losgId;
      // Makes each named card fail with 503: ["ADD_ONS_INSURANCE_CARD"] becomes {
      // ADD_ONS_INSURANCE_CARD: 503 }.
      if (failing)
        await world.control("failing-cards", Object.fromEntries(failing.map((card) => [card, 503])));
    },
  });
}

/**
 * Takes the last match, because a page beneath may still have a button of the same name.
 */
const press = (app: Bench, name: string) => app.getByRole("button", { name }).last().click();

/** The page beneath has the option too, and may be the first to have it. */
async function chooseInFront(app: Bench, words: string) {
  const option = app.getByText(words, { exact: true }).last();
  await expect.element(option).toBeVisible();
  await option.click();
}
/**
 * In the order of sending, which the tests that compare a first request with a second rely on.
 */
const bodies = async (app: Bench) => (await app.journal("wireless-add-ons")).map(({ body }) => body);

/** Chooses a phone for a line, without a trade-in, and comes to its extras. */
async function upgrade(app: Bench, line: string, link: string) {
  await app.openLink(`/buy/upgrade/${link}`);
  await app.getByText(line).click();
  await app
    .getByRole("radio", { name: /No thanks/ })
    .last()
    .click();
  // Until the price is there, a press says that it isn't.
  await expect.element(app.getByText("—", { exact: true })).not.toBeInTheDocument();
  await press(app, "Continue");
  // Until the add-ons page is in front, `last()` could still find a button of the page before.
  await expect.poll(() => app.route().name).toBe("WirelessAddOnsFSPage");
}
/**
 * The cart opens through a link, so the latest link shows that the purchase went on.
 */
const isInCart = (app: Bench) => expect.poll(() => app.links().at(-1)?.url).toContain("/buy/cart?line=");

it("adds up protection and accessories, and keeps them through a failure until they are in the cart", async () => {
  // One failure only, so that the next request gets through.
  const app = await openAddOns("WirelessAddOnsFSPage", {
    faults: [{ route: ADD, status: 503, times: 1 }],
  });
  await app.getByText("Device Protection", { exact: true }).click();
  // 100.10 a month for the phone and 14.00 for the protection.
  await expect.element(app.getByText("$114.10")).toBeVisible();
  await app.getByText("Wireless earbuds").click();
  await app.getByText("Clear case").click();
  // Just the two accessories, as `pdpOnetimePrice` is 0.
  await expect.element(app.getByText("$108.00 today, plus tax")).toBeVisible();

  await press(app, "Continue");
  await expect.element(app.getByText(/may not be in your cart as you chose them/)).toBeVisible();
  await expect.element(app.getByRole("button", { name: "Go to Cart" })).toBeVisible();
  // Clicks the element itself, twice in a row and without the waiting of a locator's click, so
  // that the second press comes while the first is still at work.
  const pressed = app.getByRole("button", { name: "Continue" }).element() as HTMLElement;
  pressed.click();
  pressed.click();
  await isInCart(app);
  const wanted = {
    insurance: { offerId: "device-protection" },
    accessories: [{ offerId: "earbuds" }, { offerId: "case" }],
  };
  // Two requests for three presses: the one that failed and one for the double press. Both carry
  // the whole choice, so the failure has lost nothing.
  expect(await bodies(app)).toMatchObject([wanted, wanted]);
});

it.each([
  { when: "at once", lagS: 0 },
  { when: "by the next press", lagS: 60 },
])("buys extras once whose answer was lost, and goes on when the cart shows them $when", async ({ lagS }) => {
  // With `arrives` the server takes the extras although its answer is a 504.
  const app = await openAddOns("WirelessAddOnsFSPage", {
    faults: [{ route: ADD, status: 504, arrives: true }],
  });
  await app.getByText("Device Protection", { exact: true }).click();
  await app.getByText("Clear case").click();
  // Decides how late the cart shows the extras. At 0 the page can find them by itself; at 60 it
  // has to say that it isn't sure.
  await app.control("lag", { seconds: lagS });
  await press(app, "Continue");
  if (lagS) {
    await expect.element(app.getByText(/may not be in your cart/), { timeout: 8000 }).toBeVisible();
    // 60 seconds are 60,000 ms: after that the cart shows what the first press put there.
    await app.moveClock(lagS * 1000);
    await press(app, "Continue");
  }
  await expect.poll(() => app.route().name).toBe("InAppBrowser");
  // One in both rows: the second press must find the extras in the cart rather than send them
  // again.
  expect(await bodies(app)).toHaveLength(1);
});

it.each(["WirelessAddOnsFSPage", "AddOnPage"] as const)(
  "%s takes nothing out of the cart when it is passed again",
  async (screen) => {
    const app = await openAddOns(screen);
    // Read while the page is in front, to open it later for the same line.
    const { params } = app.route() as { params: { context: AddOnsContext } };
    await app.getByText("Device Protection", { exact: true }).click();
    await app.getByText("Clear case").click();
    // The older page wants accessories confirmed before it goes on.
    if (screen === "AddOnPage") await press(app, "Add my selection");
    await press(app, "Continue");
    await expect.poll(() => app.route().name).toBe("InAppBrowser");
    // Once out of the browser and once out of the add-ons page. The page has to be gone, or
    // opening it again would prove nothing about what it begins with.
    rootNavigation.goBack();
    rootNavigation.goBack();
    await expect.poll(() => app.route().name).toBe("Start");
    rootNavigation.navigate(screen, params);
    await expect.element(app.getByText("$114.10")).toBeVisible();
    await press(app, "Continue");
    await expect.poll(() => bodies(app)).toHaveLength(2);
    const [first, again] = await bodies(app);
    // Two requests that were equally empty would pass the comparison below, so this first makes
    // sure that protection and the case are there. The empty object accepts whichever protection
    // it is.
    expect(again).toMatchObject({ insurance: {}, accessories: [{ offerId: "case" }] });
    expect(again).toEqual(first);
  },
);

it("begins anew for an upgrade that was finished meanwhile, and keeps what the first line is to get", async () => {
  const app = await openAddOns("WirelessAddOnsFSPage");
  await app.getByText("Device Protection Plus", { exact: true }).click();
  // Kept for the way back to the first line, whose choice hasn't been sent yet.
  const { params } = app.route() as { params: { context: AddOnsContext } };

  await upgrade(app, "Theo", "5550100143/6304T");
  await expect.element(app.getByText("$15.00").last()).toBeVisible();
  await chooseInFront(app, "Clear case");
  await press(app, "Continue");
  await expect.poll(() => bodies(app)).toHaveLength(1);
  const [body] = await bodies(app);
  expect(body).toMatchObject({ flowType: "UPGRADE", accessories: [{ offerId: "case" }] });
  // The protection picked for the first line must not slip into the upgrade's request.
  expect(body).not.toHaveProperty("insurance");

  rootNavigation.navigate("WirelessAddOnsFSPage", params);
  // 100.10 for the phone and 18.00 for the protection picked at the start, which no request has
  // carried so far.
  await expect.element(app.getByText("$118.10")).toBeVisible();
});

// `sent` is the protection's offer ID and then `insuranceIntentIndicator`. With neither, the line
// keeps what it has; false ends the protection. The totals show the same: 35.10 without it, and
// 49.10 with its 14.00 a month.
it.each([
  { what: "goes on", total: "$49.10", sent: ["device-protection", undefined] },
  {
    what: "ends by the customer's choice",
    chosen: "No protection",
    total: "$35.10",
    sent: [undefined, false],
  },
  {
    what: "stays as it is when its card has nothing to show",
    faults: [{ route: "GET */cards-v2", without: ["insurances"] }],
    total: "$35.10",
    sent: [undefined, undefined],
  },
])("the protection of an upgraded line $what", async ({ faults, chosen, total, sent }) => {
  const app = await openAddOns("WirelessAddOnsFSPage", { faults });
  await upgrade(app, "Jane", "5550100142/6712A");
  if (chosen) await chooseInFront(app, chosen);
  await expect.element(app.getByText(total).last()).toBeVisible();
  await press(app, "Continue");
  await expect.poll(() => bodies(app)).toHaveLength(1);
  const [{ insurance, insuranceIntentIndicator }] = (await bodies(app)) as AddAddOnsRequest[];
  // Compared as a pair, so that a protection left out in silence can't pass for one that was
  // declined.
  expect([insurance?.offerId, insuranceIntentIndicator]).toEqual(sent);
});

it.each([
  { screen: "WirelessAddOnsFSPage", card: "WIRELESS_ADD_ONS_INSURANCE_CARD" },
  { screen: "AddOnPage", card: "ADD_ONS_INSURANCE_CARD" },
] as const)("$screen says that protection isn't there, and leads on without it", async ({ screen, card }) => {
  const app = await openAddOns(screen, { failing: [card] });
  await press(app, "Continue");
  await expect.element(app.getByText("Not everything has loaded")).toBeVisible();
  // Asked once the message is visible, when the press has been dealt with; earlier, an empty list
  // would prove little.
  expect(await bodies(app)).toEqual([]);
  await press(app, "Go on without it");
  // Agreeing is followed by another press on Continue, which then has to lead to the cart.
  await press(app, "Continue");
  await isInCart(app);
});

it("waits for nothing but the connection after a press without one", async () => {
  const app = await openAddOns("WirelessAddOnsFSPage");
  await app.getByText("Clear case").click();
  // Gives back the function that restores the connection.
  const reconnect = loseConnection();
  await press(app, "Continue");
  await expect.element(app.getByText("You’re offline")).toBeVisible();
  reconnect();
  await press(app, "Continue");
  await isInCart(app);
  // Exactly one request: the press made offline must not be sent later on top of the second.
  expect(await bodies(app)).toMatchObject([{ accessories: [{ offerId: "case" }] }]);
});

it("sends no accessory that was declined, and no protection that nobody chose", async () => {
  const app = await openAddOns("WirelessAddOnsFSPage");
  await app.getByText("Clear case").click();
  await app.getByText("No accessories").click();
  // Shows that declining has taken the case out of the sum, before anything is sent.
  await expect.element(app.getByText("$0.00 today, plus tax")).toBeVisible();
  await press(app, "Continue");
  await isInCart(app);
  const [body] = await bodies(app);
  // An empty list matches nothing but an empty list, so a case left over would fail here.
  expect(body).toMatchObject({ accessories: [] });
  expect(body).not.toHaveProperty("insurance");
});

it("has accessories confirmed on the older page, the last one too", async () => {
  const app = await openAddOns("AddOnPage");
  await expect.element(app.getByText("Lumo 12")).toBeVisible();
  await app.getByText("Wireless earbuds").click();
  await app.getByText("Clear case").click();
  await expect.element(app.getByText("+$108.00")).toBeVisible();
  // The sum already counts both accessories, yet they are not confirmed, so this press may only
  // bring up the hint.
  await press(app, "Continue");
  await expect.element(app.getByText("Add your accessories first, or choose No thanks")).toBeVisible();
  expect(await bodies(app)).toEqual([]);

  await press(app, "Add my selection");
  await press(app, "Continue");
  await isInCart(app);
  // Both have to be there: the last press before the confirmation counts like the first.
  expect(await bodies(app)).toMatchObject([{ accessories: [{ offerId: "earbuds" }, { offerId: "case" }] }]);
});

it("ends once its line was ordered on the site", async () => {
  const app = await openAddOns("WirelessAddOnsFSPage");
  await expect.element(app.getByText("Device Protection Plus").first()).toBeVisible();
  // Lets the app see the line in the cart first, so that the fetch after the order can tell that
  // it is gone.
  await cartModule.fetchCartMetaData();
  // Set up before the order, so that the move to the main page can't be missed.
  const opened = holdNavigation();
  await app.control("order");
  await cartModule.fetchCartMetaData();
  await expect.poll(opened).toMatchObject({ name: "MainPage" });
});

it.each([
  { where: "where the step before was told", pdpHandoff: "/buy/cart?line=1" },
  { where: "to the cart", pdpHandoff: undefined },
])("goes on $where when the extras are in the cart without a word", async ({ pdpHandoff }) => {
  // The extras arrive, but the answer is null and names no next step. `addAddOns` then falls back
  // on `pdpHandoff`; without that as well its outcome is "unknown", and the purchase must still go
  // on.
  const faults = [{ route: ADD, body: "null", arrives: true }];
  const app = await openAddOns("WirelessAddOnsFSPage", { faults, pdpHandoff });
  await app.getByText("Clear case").click();
  await press(app, "Continue");
  await expect.poll(() => app.route().name).toBe("InAppBrowser");
});

it("shows an upgrade's phone, and puts the protection onto its line", async () => {
  // Without `model` in the context, the phone's name has to come from elsewhere.
  const app = await openAddOns("AddOnPage", { flowType: "UPGRADE", model: undefined });
  await expect.element(app.getByText("Lumo 12")).toBeVisible();
  await app.getByText("Device Protection Plus").click();
  await press(app, "Continue");
  await expect
    .poll(() => bodies(app))
    .toMatchObject([{ flowType: "UPGRADE", insurance: { offerId: "device-protection-plus" } }]);
});

it.each([
  { of: "both, the employer's higher", change: { onlineDiscount: 10, fanDiscountAmount: 15 }, type: "IRU" },
  { of: "both alike", change: { onlineDiscount: 10, fanDiscountAmount: 10 }, type: "ONLINE_DISCOUNT" },
  { of: "the employer alone", change: { fanDiscountAmount: 10 }, type: "IRU" },
  { of: "none of them", change: {}, type: "FULL_PRICE" },
  { of: "a sale that changed no price", change: { price: 50, onlineDiscount: 10 }, type: "FULL_PRICE" },
])("a discount of $of is shown as $type", ({ change, type }) => {
  // `change` is spread last, so a price of 50 replaces the 40 and equals the list price.
  expect(getAccessoryDiscountType({ price: 40, listPrice: 50, ...change })).toBe(type);
});

it.each([
  { accessory: { price: 40, listPrice: 50, onlineDiscount: 10 }, line: "Sale. Was $50.00" },
  { accessory: { price: 40, listPrice: 50 }, line: "Was $50.00" },
  { accessory: { price: 50, listPrice: 50 }, line: undefined },
  { accessory: { price: 0, listPrice: 50 }, line: undefined },
  { accessory: EMPLOYEES, company: "Alder", line: "20% off with Alder. Was $50.00" },
  { accessory: EMPLOYEES, company: undefined, line: "Was $50.00" },
])("an accessory of $accessory for people of $company says $line", ({ accessory, company, line }) => {
  // "[X]" is the employer in one title and the price in another, which would show if the two were
  // mixed up.
  const labels = {
    itemDiscountTitleSale: "Sale.",
    itemDiscountTitleIRU: "[Y]% off with [X].",
    originalItemDiscountPriceTitle: "Was $[X]",
  };
  // Given for every row, though just those with `EMPLOYEES` use it. Without a company their title
  // can't be filled and only "Was $50.00" is left.
  const discounts = [{ discountType: "iruDiscount", discountPercentage: 20 }];
  const employer = { discounts, fanProfileDetails: { company } };
  expect(promoLineOf(accessory satisfies Accessory, labels, employer)).toBe(line);
});

it.each([
  { forAll: 20, fromEmployer: undefined, count: 2, isShown: false },
  { forAll: 20, fromEmployer: undefined, count: 3, isShown: true },
  { forAll: 20, fromEmployer: 20, count: 3, isShown: false },
  { forAll: 20, fromEmployer: 10, count: 3, isShown: true },
  { forAll: undefined, fromEmployer: 10, count: 3, isShown: false },
])("$count accessories with $forAll% for all and $fromEmployer% from the employer", (offer) => {
  // An offer without a percentage is dropped, so that its type is missing from the list altogether
  // and not there with undefined.
  const discounts = [
    { discountType: "globalDiscount", discountPercentage: offer.forAll },
    { discountType: "iruDiscount", discountPercentage: offer.fromEmployer },
  ].filter((each): each is { discountType: string; discountPercentage: number } => !!each.discountPercentage);
  expect(shouldDisplayOfferDetailsTextAndLink(discounts, offer.count)).toBe(offer.isShown);
});

/** Two at a price that comes as a text, as the carrier may write all amounts. */
const EARBUDS = ["Black", "White"].map((name) => ({
  ...{ productId: name, skuId: name, name },
  ...{ price: "78.40", listPrice: "98.00", onlineDiscount: "19.60" },
})) as unknown as Accessory[];

it("draws and adds up accessories whose prices come as texts", async () => {
  const labels = { itemDiscountTitleSale: "Sale.", originalItemDiscountPriceTitle: "Was $[X]" };
  const app = await renderInApp(
    <SkeletonPageProvider id="extras">
      <AccessoriesList isAddonsPage accessories={EARBUDS} labels={labels} setAccessoriesToSend={() => {}} />
      <WirelessAddOnsAccessoriesCard data={{ accessories: EARBUDS, labels }} />
    </SkeletonPageProvider>,
  );
  // Two accessories, each drawn by both components.
  await expect.poll(() => app.getByText("Sale. Was $98.00").all()).toHaveLength(4);
  for (const { name = "" } of EARBUDS) await app.getByText(name).last().click();
  // 78.40 and 78.40 added as numbers. As texts they would be strung together.
  await expect.element(app.getByText("+$156.80")).toBeVisible();
});

it.each([
  { brings: "what it costs", details: { deductible: "$29 for each claim" }, isShown: true },
  { brings: "nothing to read", details: { title: "Protection" }, isShown: false },
])("leads to what protection covers where the card brings $brings", async ({ details, isShown }) => {
  const insurances = [{ productId: "a", skuId: "a", title: "Protection", priceFormatted: "$14.00" }];
  const app = await renderInApp(
    <SkeletonPageProvider id="extras">
      <WirelessAddOnsInsuranceCard data={{ insurances, details }} />
    </SkeletonPageProvider>,
  );
  // Waits until the card is drawn; before that, a missing link could merely be late.
  await expect.element(app.getByText("$14.00")).toBeVisible();
  const link = app.getByText("See what’s covered");
  // `query` gives null where nothing matches, and the row ends here as there is no link to press.
  if (!isShown) return expect(link.query()).toBeNull();
  await link.click();
  await expect.element(app.getByText("$29 for each claim")).toBeVisible();
});

it("puts the way to decline protection last, and the phone's price into the text once", () => {
  // The option to decline has the title that comes first in the alphabet, so its last place can't
  // be owed to the title.
  const options = [{ productId: "no_thanks", title: "A" }, { title: "C" }, { title: "B" }];
  expect(options.sort(insurancesCompareFunction).map(({ title }) => title)).toEqual(["B", "C", "A"]);
  expect(withDevicePrice("[[devicePrice]] of [[devicePrice]]", "$9")).toBe("$9 of [[devicePrice]]");
});
