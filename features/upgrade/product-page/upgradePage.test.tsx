/*
 * Drives the upgrade page in a rendered app and checks prices, order requests and where the
 * customer is led. Small helpers open the page and press its controls; the tests then read the
 * journal of requests, the links that were opened or the current route. Many tests decline the
 * trade-in before they go on, because the question about it otherwise comes first. The totals
 * build on each other, so a changed price in the sample data touches several tests.
 */
import { getAppSelector } from "@quarvel/core/store";
import { cartModule } from "@quarvel/features/cart";
import { declineTradeIn } from "@quarvel/features/trade-in/testing";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, holdNavigation, renderScreen, type Situation } from "@quarvel/testing/screens";
import { afterEach, expect, it } from "vitest";
import { isColorOutOfStock } from "./choice/colors";
import type { UpgradePageParams } from "./names";
import { noorsLine } from "./sampleLine";
import { priceSummaryCardDispatch, priceSummarySelector, setDeepLinkAction } from "./state";

const ORDER = "/device-upgrade/order";
const EARLY = "7801F";
const OUTRIGHT = { skuId: "5401M", productKey: "trail-mini" };

/**
 * The SKU passed in belongs to the line; the page itself is opened for 6712A whatever the line
 * has.
 */
const janesLine = (subscriberNumber: string, skuId: string) => ({
  selectedDeviceParams: { ...noorsLine, ban: "004417285", subscriberNumber, skuId },
  skuId: "6712A",
});
const jane = janesLine("5550100142", "6712A");

/**
 * A test names only the parameters that differ, and an explicit undefined takes a default away.
 * The situation is spread last and not merged: params inside it would replace the whole object.
 */
const openPage = (params: UpgradePageParams = {}, situation: Situation = {}) =>
  renderScreen("NativeUpgradePdp", {
    customer: "noor",
    flagSet: "legacy",
    params: { selectedDeviceParams: noorsLine, skuId: "6712A", ...params },
    ...situation,
  });

// An action left in the store would reach the check for obstacles in a later test.
afterEach(() => void priceSummaryCardDispatch(setDeepLinkAction(undefined)));

const choose = (app: Bench, name: RegExp) => app.getByRole("radio", { name }).first().click();
const goOn = (app: Bench) => app.getByRole("button", { name: "Continue" }).click();
/**
 * Accepts the card's name and "price" in either order within the identifier.
 */
const monthly = (app: Bench) =>
  app.getByTestId(/NativePdpPriceSummaryCard.*price|price.*NativePdpPriceSummaryCard/i);

it("adds up what is chosen, orders it once, and leads to the checkout", async () => {
  const app = await openPage();
  // The steps are $35.10, then $3.00 more for the capacity, $6.00 for Trevant and $18.00 for the
  // protection, which makes $62.10.
  await expect.element(monthly(app)).toHaveTextContent("$35.10");
  await app.getByRole("button", { name: /^512 GB/ }).click();
  await expect.element(monthly(app)).toHaveTextContent("$38.10");
  await choose(app, /With Trevant/);
  await expect.element(monthly(app)).toHaveTextContent("$44.10");
  await choose(app, /^Device Protection Plus/);
  await expect.element(monthly(app)).toHaveTextContent("$62.10");

  // The first press is answered with the question about a trade-in. The order goes out only after
  // that is declined.
  await goOn(app);
  await expect.element(app.getByText("Do you have a phone to trade in?")).toBeVisible();
  await declineTradeIn(app);
  const button = app.getByRole("button", { name: "Continue" });
  // Both clicks go to the element itself with no waiting in between, so the second comes before
  // the page has had time to move on. One request in the journal shows that it was not sent twice.
  const element = button.element() as HTMLElement;
  element.click();
  element.click();
  await expect.poll(() => app.links().at(-1)?.url).toMatch(/\/buy\/checkout\?line=/);
  const sent = await app.journal(ORDER);
  expect(sent).toHaveLength(1);
  // The SKU differs from the 6712A of the opened page because another capacity was chosen. The
  // list has to match in length too, so a third item would fail.
  expect(sent[0]?.body).toMatchObject({
    itemsList: [
      { itemType: "DEVICE", ctn: "5550100131", productSKU: "6712A2", contractType: "trevant" },
      { itemType: "FEATURE", productId: "device-protection-plus" },
    ],
  });
});

it("shows another phone with its own colors and prices, and only what can be had of it", async () => {
  const app = await openPage();
  await choose(app, /^Lumo 11$/);
  await expect.element(monthly(app)).toHaveTextContent("$23.00");
  await app.getByRole("radio", { name: "Lilac" }).click();
  await goOn(app);
  await expect.element(app.getByText("This one is sold out")).toBeVisible();
  // The press has to stop at the message, before any request is made.
  expect(await app.journal(ORDER)).toEqual([]);
});

it("takes the phone from the catalogue, also the one with which it was opened", async () => {
  const app = await openPage();
  await choose(app, /^Lumo 11$/);
  await expect.element(monthly(app)).toHaveTextContent("$23.00");
  await app.getByText("See all phones").click();
  await app.getByText("From $35.10 per month").click();
  await expect.element(monthly(app)).toHaveTextContent("$35.10");

  // The same one once more is no reason for another color.
  await choose(app, /^Graphite$/);
  await app.getByText("See all phones").click();
  await app.getByText("From $35.10 per month").click();
  // Waits until the catalogue has given way to the page again, before the color is looked at.
  await expect.poll(() => app.route().name).toBe("NativeUpgradePdp");
  await expect.element(app.getByRole("radio", { name: "Graphite" })).toBeChecked();
});

// The choices made for the first phone must vanish both where the next phone has nothing of the
// kind and where its cards fail, so that nobody could see them there.
it.each([
  {
    phone: "one without any of these",
    next: OUTRIGHT,
    price: "$180.00 today",
    terms: "onetime",
    failing: {},
  },
  {
    phone: "one whose cards don't load",
    next: { skuId: "6411B", productKey: "lumo-11" },
    price: "$0.00 today",
    terms: "trevant",
    failing: { NATIVE_UPGRADE_INSURANCE_CARD: 503, NATIVE_UPGRADE_ACCESSORIES_CARD: 503 },
  },
])("leaves what was chosen with another phone out of the order for $phone", async (row) => {
  const app = await openPage();
  await choose(app, /With Trevant/);
  await choose(app, /^Device Protection Plus/);
  await app.getByText("Clear case").click();
  await app.getByRole("button", { name: "Add my selection" }).click();
  await expect.element(app.getByText("$29.00 today, plus tax")).toBeVisible();
  // $35.10, $6.00 and $18.00 make $59.10. The $29.00 for the case is paid today and stays out of
  // the monthly sum.
  await expect.element(monthly(app)).toHaveTextContent("$59.10");

  await declineTradeIn(app);
  // Set only now, since the first phone's cards had to load for its choices to be made.
  await app.control("failing-cards", row.failing);
  rootNavigation.navigate("NativeUpgradePdp", row.next);
  await expect.element(app.getByText(row.price, { exact: false })).toBeVisible();
  await goOn(app);
  // With the protection card missing, the first press leads to a question instead of an order.
  // Going on without the card takes a second press.
  if ("NATIVE_UPGRADE_INSURANCE_CARD" in row.failing) {
    await app.getByRole("button", { name: "Go on without it" }).click();
    await goOn(app);
  }
  await expect.poll(() => app.journal(ORDER)).toHaveLength(1);
  const device = { itemType: "DEVICE", productSKU: row.next.skuId, contractType: row.terms };
  const [order] = await app.journal(ORDER);
  // A list of one device fails on any leftover protection or accessory.
  expect(order?.body).toMatchObject({ itemsList: [device] });
});

it("keeps the phone in trade for another one from the catalogue, and orders both", async () => {
  const app = await openPage();
  await choose(app, /Trade in a Lumo 11/);
  await app.getByRole("button", { name: "Yes, all of it" }).click();
  // The trade-in takes $20.00 off $35.10. The same $20.00 comes off the $23.00 of the next phone
  // and leaves $3.00.
  await expect.element(monthly(app)).toHaveTextContent("$15.10");
  rootNavigation.navigate("NativeUpgradePdp", { skuId: "6411B", productKey: "lumo-11" });
  await expect.element(monthly(app)).toHaveTextContent("$3.00");
  await goOn(app);
  await expect.poll(() => app.links().at(-1)?.url).toMatch(/\/buy\/checkout\?line=/);
  const [order] = await app.journal(ORDER);
  expect(order?.body).toMatchObject({
    itemsList: [{ productSKU: "6411B" }, { itemType: "hardgoodtradein", offerId: "HYLA-LUMO-11-128" }],
  });
});

it("tells what the phone costs with its details, and the add-ons page what it costs alone", async () => {
  // With the flag off the order leads to the add-ons page in the app instead of the site.
  const app = await openPage({}, { flags: { SVC_DEVICE_CONFIG_ACCESSORIES: false } });
  await app.getByRole("button", { name: "View device details" }).click();
  // This is 36 times the $35.10 a month.
  await expect.element(app.getByText("$1,263.60 in full")).toBeVisible();
  rootNavigation.goBack();

  await choose(app, /^Device Protection Plus/);
  await expect.element(monthly(app)).toHaveTextContent("$53.10");
  await declineTradeIn(app);
  await goOn(app);
  // The summary shows $53.10 with protection, but the context carries the 35.1 of the phone alone.
  await expect
    .poll(() => app.route())
    .toMatchObject({ name: "AddOnPage", params: { context: { pdpMonthlyPrice: 35.1 } } });
});

it("shows the details of a phone that was named by its SKU alone and has nothing to choose", async () => {
  const app = await openPage({ skuId: "6002T" });
  await app.getByRole("button", { name: "View device details" }).click();
  // The page was given no product key, so it has to come from the phone that was loaded.
  await expect
    .poll(() => app.route())
    .toMatchObject({ name: "DeviceDetails", params: { productKey: "trail-duo" } });
});

it("has the page of its extras begin with what was pressed last, on whichever page that was", async () => {
  const app = await openPage(jane, { customer: "jane", flags: { SVC_DEVICE_CONFIG_ACCESSORIES: false } });
  // Takes the last match where choose takes the first, because the product page and the page of
  // extras both have such radios.
  const chosen = (name: RegExp) => app.getByRole("radio", { name }).last();
  const goOnToExtras = async () => {
    await declineTradeIn(app);
    await goOn(app);
    await expect.poll(() => app.route().name).toBe("AddOnPage");
    await expect.element(app.getByRole("button", { name: "No thanks" })).toBeVisible();
  };
  // Opens the page anew with the same parameters and waits for its price, so that the next press
  // meets a loaded page.
  const openAgain = async () => {
    rootNavigation.goBack();
    rootNavigation.navigate("NativeUpgradePdp", jane);
    await expect.element(monthly(app)).toHaveTextContent("$49.10");
  };
  await expect.element(monthly(app)).toHaveTextContent("$49.10");
  await goOnToExtras();
  await chosen(/^No protection/).click();
  await app.getByText("Clear case").click();
  await app.getByRole("button", { name: "Add my selection" }).click();

  // Nothing is pressed on the product page this time, so what was chosen among the extras has to
  // stand.
  await openAgain();
  await goOnToExtras();
  await expect.element(chosen(/^No protection/)).toBeChecked();
  await expect.element(app.getByRole("checkbox", { name: /Clear case/ })).toBeChecked();

  // Now the product page has the later press, which must win over "No protection".
  await openAgain();
  await choose(app, /^Device Protection Plus/);
  await goOnToExtras();
  // The lookahead rules out a plan whose name goes on with " for".
  await expect.element(chosen(/^Device Protection Plus(?! for)/)).toBeChecked();
});

it("shows the accessories of its order on the page that follows, where the answer leads there", async () => {
  // An answer without an address takes the branch through goOnWithPhone, whatever the accessories
  // flag says.
  const app = await openPage({}, { faults: [{ route: `*${ORDER}`, without: ["handOffURL"] }] });
  await app.getByText("Clear case").click();
  await app.getByRole("button", { name: "Add my selection" }).click();
  await declineTradeIn(app);
  await goOn(app);
  await expect.poll(() => app.route().name).toBe("WirelessAddOnsFSPage");
  await expect.element(app.getByRole("checkbox", { name: /Clear case/ }).last()).toBeChecked();
  await expect.element(app.getByText("$29.00 today, plus tax").last()).toBeVisible();
});

it("keeps what is ticked and not confirmed yet for another phone", async () => {
  const app = await openPage();
  await app.getByText("Clear case").click();
  await choose(app, /^Lumo 11$/);
  await expect.element(monthly(app)).toHaveTextContent("$23.00");
  // Confirmed only after the change of phone, so the tick itself must have survived it.
  await app.getByRole("button", { name: "Add my selection" }).click();
  await expect.element(app.getByText("$29.00 today, plus tax")).toBeVisible();
});

it("begins anew when it is opened for another line", async () => {
  const app = await openPage(jane, { customer: "jane" });
  await choose(app, /Trade in a Lumo 12/);
  await app.getByRole("button", { name: "Yes, all of it" }).click();
  await expect.element(monthly(app)).toHaveTextContent("$26.88");
  // Another number on the same account, opened for the same phone: only the line tells the two
  // visits apart.
  const theo = janesLine("5550100143", "6110C");
  rootNavigation.navigate("NativeUpgradePdp", theo);
  await expect.element(app.getByRole("radio", { name: /Trade in a Lumo 10/ })).not.toBeChecked();
  await declineTradeIn(app);
  await goOn(app);
  await expect.poll(() => app.links().at(-1)?.url).toMatch(/\/buy\/checkout\?line=/);
  const [order] = await app.journal(ORDER);
  // The single item also shows that the first line's trade-in was not carried over.
  expect(order?.body).toMatchObject({ itemsList: [{ ctn: "5550100143", productSKU: "6712A" }] });

  // A link to another phone for the same line.
  rootNavigation.navigate("NativeUpgradePdp", { ...theo, skuId: "6411B" });
  await expect.element(monthly(app)).toHaveTextContent("$23.00");
});

it("keeps the line for a phone from the catalogue, and the phone where a reload has lost the line", async () => {
  const app = await openPage();
  await expect.element(monthly(app)).toHaveTextContent("$35.10");
  // As the catalogue does.
  rootNavigation.navigate("NativeUpgradePdp", { skuId: "6411B", productKey: "lumo-11" });
  await expect.element(monthly(app)).toHaveTextContent("$23.00");
  // The navigation named no line, so the page must have put the earlier one back into its
  // parameters.
  await expect.poll(() => app.route().params).toMatchObject({ selectedDeviceParams: noorsLine });

  // The undefined overrides the default line and leaves the SKU alone.
  const reloaded = await openPage({ selectedDeviceParams: undefined });
  await expect.element(monthly(reloaded)).toHaveTextContent("$35.10");
  expect(reloaded.route()).toMatchObject({ name: "NativeUpgradePdp", params: { skuId: "6712A" } });
});

it("sells a phone that is not out yet to whoever came by an early-order link alone", async () => {
  const app = await openPage({ skuId: EARLY });
  await expect.element(monthly(app)).toHaveTextContent("$48.00");
  await goOn(app);
  await expect.element(app.getByText("Coming soon")).toBeVisible();
  await expect.element(app.getByRole("button", { name: "Remind me" })).toBeVisible();

  // The same phone at the same price. Only the action from the link lifts the obstacle.
  const invited = await openPage({ skuId: EARLY, deepLinkAction: "ppo", deepLinkPpoParam: "spring" });
  await expect.element(monthly(invited)).toHaveTextContent("$48.00");
  await declineTradeIn(invited);
  await goOn(invited);
  await expect.poll(() => invited.links().at(-1)?.url).toMatch(/&ppo=spring$/);
});

it("closes once its line was ordered on the site", async () => {
  const app = await openPage({}, { flags: { SVC_SUPPORT_MODIFY_CART: true } });
  await declineTradeIn(app);
  await goOn(app);
  await expect.poll(() => app.links().at(-1)?.url).toMatch(/\/buy\/checkout\?line=/);
  // Lets the app learn of the cart with the line in it, before the order empties that cart.
  await cartModule.fetchCartMetaData();
  rootNavigation.goBack();
  await expect.poll(() => app.route().name).toBe("NativeUpgradePdp");
  // Set up before the cart is fetched again, so that the navigation this causes is caught.
  const opened = holdNavigation();
  await app.control("order");
  await cartModule.fetchCartMetaData();
  await expect.poll(opened).toMatchObject({ name: "MainPage" });
});

it("remembers the first early-order link until its customer leaves", async () => {
  const app = await openPage({ deepLinkAction: "ppo" });
  // A function, so that each poll reads the store afresh.
  const known = () => getAppSelector(priceSummarySelector);
  expect(known()).toBe("ppo");
  await app.signOut();
  await expect.poll(known).toBeUndefined();
});

// A refusal with a body is told in the body's words; one with a status alone falls back on a
// general text.
it.each([
  {
    how: "in its own words",
    fault: { status: 423, body: { errorTitle: "Account lock is on", errorMessage: "Turn it off first." } },
    says: "Account lock is on",
  },
  { how: "without a word", fault: { status: 403 }, says: /^This isn't possible with your user ID/ },
])("says why the back end refuses $how, and keeps what was chosen", async ({ fault, says }) => {
  const app = await openPage({}, { faults: [{ route: `POST *${ORDER}`, times: 1, ...fault }] });
  await app.getByRole("button", { name: /^512 GB/ }).click();
  await declineTradeIn(app);
  await goOn(app);
  await expect.element(app.getByText(says)).toBeVisible();
  // Still $35.10 and the $3.00 for 512 GB, so the refusal has not reset the capacity.
  await expect.element(monthly(app)).toHaveTextContent("$38.10");
});

it("has no way on while the price is missing", async () => {
  const app = await openPage(
    {},
    {
      // The failure is arranged through prepare, as the card must already fail when the page first
      // loads it.
      prepare: async (world) =>
        void (await world.control("failing-cards", { NATIVE_UPGRADE_PRICE_SUMMARY_CARD: 503 })),
    },
  );
  await goOn(app);
  await expect.element(app.getByText("Not everything has loaded")).toBeVisible();
});

it("counts a color as sold out where it is not made in the chosen capacity", () => {
  const capacities = [
    { capacity: "256 GB", inStock: true },
    { capacity: "512 GB", inStock: false },
  ];
  const isOut = (capacity?: string) => isColorOutOfStock(capacities, capacity);
  // A capacity that is not listed and no capacity at all both count as sold out, like one that is
  // listed without stock.
  expect([isOut("256 GB"), isOut("512 GB"), isOut("1 TB"), isOut()]).toEqual([false, true, true, true]);
});
