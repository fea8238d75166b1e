/*
 * Runs the whole page as a customer would, by pressing what is on show, and judges it by the
 * orders that were sent, the route or link that follows and the prices on display. Each test
 * renders its own page for a sample customer and may put faults on a route to make the shop answer
 * differently. Most of them end with a press on Continue, which orders only when the trade-in
 * question is answered and nothing else stands in the way.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { declineTradeIn } from "@quarvel/features/trade-in/testing";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  type Bench,
  comeBackAfter,
  holdRequests,
  renderScreen,
  type Situation,
  untilQuiet,
} from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { theo } from "./sampleLine";

/**
 * These two are patterns for faults and held answers. The path further down is the real one, for
 * tests that fetch an answer themselves in order to alter it.
 */
const ORDER = "POST /msapi/*/device-upgrade/order";
const DETAILS = "GET /msapi/*/device-upgrade/get-device-details-info";
const DETAILS_PATH = `${API_ROUTES.DEVICE_UPGRADE.baseUrl}/${API_ROUTES.DEVICE_UPGRADE.getDeviceDetailsInfo}`;

const open = (more: Partial<Situation> = {}) =>
  renderScreen("ChooseNewDevice", { flagSet: "legacy", ...theo, ...more });
/**
 * Names of options often carry a price or more text, so most calls pass a pattern for the part
 * that matters.
 */
const choose = (app: Bench, name: string | RegExp) => app.getByRole("radio", { name }).click();
const press = (app: Bench, name: string) => app.getByRole("button", { name, exact: true }).click();
/**
 * Holds the bodies of all orders since the page was opened, refused ones included, so its length
 * counts the attempts.
 */
const orders = async (app: Bench) => (await app.journal("device-upgrade/order")).map(({ body }) => body);

it("reads the shown phone's price anew after a return, and goes on with the last one if none comes", async () => {
  const app = await open();
  await choose(app, "Graphite");
  const price = app.getByTestId("monthlyPrice_DevicePriceHeader");
  await expect.element(price).toHaveTextContent("$35.10");
  // The answer is fetched and only its amounts are replaced, which keeps the shape that the page
  // expects.
  const answer = await fetch(`${DETAILS_PATH}?mode=upgradeDevice&ctn=5550100143&productKey=lumo-12`);
  const dearer = (await answer.text()).replaceAll("35.1", "36.2");
  await app.haveFaults({ route: `${DETAILS}*`, body: JSON.parse(dearer) });
  comeBackAfter(20);
  await expect.element(price).toHaveTextContent("$36.20");

  await app.haveFaults({ route: `${DETAILS}*`, status: 503 });
  comeBackAfter(40);
  // A phone can't be ordered while it is being renewed, so the failed renewal has to be over
  // before Continue is pressed.
  await untilQuiet();
  await declineTradeIn(app);
  await press(app, "Continue");
  await expect.poll(() => orders(app)).toMatchObject([{ itemsList: [{ productSKU: "6712A4" }] }]);
});

it("orders another phone with all that was chosen for it, once", async () => {
  const app = await open();
  await choose(app, /Lumo 11/);
  await choose(app, "Silver");
  await choose(app, /256GB/);
  // Once more, which is no reason for another color.
  await choose(app, /Lumo 11/);
  await choose(app, /Add Trevant/);
  await choose(app, /Device Protection Plus \+\$18/);
  // The sum includes 18 for protection, which leaves 32 for the phone with its trevant charge.
  await expect.element(app.getByText("$50.00")).toBeVisible();

  // Touching an accessory opens a selection that is not yet added. Until it is added or declined,
  // Continue names this obstacle and sends nothing.
  await app.getByText("Clear case").click();
  await press(app, "Continue");
  await expect.element(app.getByText("Add your accessories first, or choose No thanks")).toBeVisible();
  await press(app, "Add my selection");
  await expect.element(app.getByText("$29.00 today, plus tax")).toBeVisible();

  // The accessories are settled now, so the same button comes to the next open question.
  await press(app, "Continue");
  await expect.element(app.getByText("Do you have a phone to trade in?")).toBeVisible();
  await declineTradeIn(app);
  // Both clicks go to the element itself, with no wait between them. Two calls of press would
  // leave the page time to block the second.
  const button = app.getByRole("button", { name: "Continue" }).element() as HTMLElement;
  button.click();
  button.click();
  await expect.poll(() => app.links().at(-1)?.url).toContain("/buy/checkout?line=");
  // The link to the checkout has appeared by now, so a second order would be in the journal, too.
  const [order, ...others] = await orders(app);
  expect(others).toEqual([]);
  expect(order).toMatchObject({
    hylaTradeInIntentIndicator: false,
    itemsList: [
      { itemType: "DEVICE", productSKU: "6411B6", ctn: "5550100143", contractType: "trevant" },
      { itemType: "ACCESSORY", productId: "case" },
      { itemType: "FEATURE", productId: "device-protection-plus" },
    ],
  });
});

it("keeps the phone in trade for another new one, and waits with the order until it is valued for that", async () => {
  const app = await open();
  await choose(app, /Trade in a Lumo 10/);
  await press(app, "Yes, all of it");
  // This is 13.33 below the phone's 35.10, the monthly share of the trade-in's credit.
  await expect.element(app.getByText("$21.77")).toBeVisible();
  // Has to be held before the other phone is chosen, since that choice asks for a new offer.
  const release = holdRequests("hyla-offer");
  await choose(app, /Lumo 11/);
  await expect.element(app.getByText("Getting its value for this phone…")).toBeVisible();
  await press(app, "Continue");
  await expect.element(app.getByText("Your trade-in has no value yet")).toBeVisible();
  release();
  // The Lumo 11 is 23.00 a month, and the same 13.33 off it makes 9.67.
  await expect.element(app.getByText("$9.67")).toBeVisible();
  await press(app, "Continue");
  // The match also compares the length of the list, so the press without a value can't have sent
  // an order.
  await expect
    .poll(() => orders(app))
    .toMatchObject([{ itemsList: [{ productKey: "lumo-11" }, { itemType: "hardgoodtradein" }] }]);
});

/**
 * A customer whose line already has Device Protection at 14 a month. Given to open, these fields
 * replace those of the sample line.
 */
const jane = {
  customer: "jane",
  params: {
    selectedDeviceParams: {
      subscriberNumber: "5550100142",
      ban: "004417285",
      eligible: "TRADE_IN_ELIGIBLE",
    },
  },
};

it("ends the line's protection for nobody who only looks at another phone, covered or not", async () => {
  const app = await open(jane);
  const protection = app.getByRole("radio", { name: /^Device Protection \+\$14/ });
  await expect.element(protection).toBeChecked();
  await choose(app, /Lumo 11/);
  // 23.00 for the phone and 14.00 for the protection that the line keeps.
  await expect.element(app.getByText("$37.00")).toBeVisible();
  await expect.element(protection).toBeChecked();

  // This phone is offered without the protection, so the choice vanishes from the page although
  // nobody declined it.
  await app.getByText("Trail", { exact: true }).click();
  await choose(app, /Trail Mini/);
  await expect.element(app.getByText("$180.00 today", { exact: false })).toBeVisible();
  await expect.element(protection).not.toBeInTheDocument();
  await press(app, "Continue");
  await expect.poll(() => orders(app)).toHaveLength(1);
  const [order] = await orders(app);
  expect(order).toMatchObject({ itemsList: [{ productSKU: "5401M" }] });
  // The missing field matters: false would end the protection, as it does for a customer who
  // declines.
  expect(order).not.toHaveProperty("insuranceIntentIndicator");
});

it("has plans to choose for a phone that has no basic one, and shows the choice with the next phone, too", async () => {
  const app = await open(jane);
  await expect.element(app.getByRole("radio", { name: /^Device Protection \+\$14/ })).toBeChecked();
  const answer = await fetch(`${DETAILS_PATH}?mode=upgradeDevice&ctn=5550100142&productKey=lumo-11`);
  // Takes the basic plan from the lists in the answer and leaves the others, so no plan matches
  // the one that the line has.
  const withoutBasic = (await answer.text()).replaceAll('["device-protection",', "[");
  // Set only after the first phone has loaded, so that one keeps its basic plan.
  await app.haveFaults({ route: `${DETAILS}*`, body: JSON.parse(withoutBasic) });
  await choose(app, /Lumo 11/);
  await choose(app, /^Device Protection Plus \+\$18/);
  // The details of this phone are in the store already. Going back sends no request, and the
  // altered answer does not reach it.
  await choose(app, /Lumo 12 From/);
  await expect.element(app.getByRole("radio", { name: /^Device Protection Plus \+\$18/ })).toBeChecked();
});

it("has in the cart what was ordered last, however often the customer comes back for something else", async () => {
  const app = await open({ flags: { SVC_SUPPORT_MODIFY_CART: true } });
  // The count is a running total, as the journal keeps earlier orders. The browser must be on top
  // before goBack, or another page would be closed instead.
  const order = async (count: number) => {
    await press(app, "Continue");
    await expect.poll(() => orders(app)).toHaveLength(count);
    await expect.poll(() => app.route().name).toBe("InAppBrowser");
    rootNavigation.goBack();
    return (await orders(app)).at(-1);
  };
  await choose(app, /Add Trevant/);
  await choose(app, /Device Protection Plus \+\$18/);
  await app.getByText("Clear case").click();
  await press(app, "Add my selection");
  await declineTradeIn(app);
  // Three empty objects match any three items: here phone, accessory and protection.
  expect(await order(1)).toMatchObject({ itemsList: [{}, {}, {}] });

  await app.getByText("Trail", { exact: true }).click();
  await choose(app, /Trail Mini/);
  await expect.element(app.getByText("$180.00 today", { exact: false })).toBeVisible();
  // A single item, so neither the case nor the protection of the first order went along.
  expect(await order(2)).toMatchObject({ itemsList: [{ productSKU: "5401M", contractType: "onetime" }] });

  await app.getByText("Lumo", { exact: true }).first().click();
  await choose(app, /Lumo 11/);
  await choose(app, "Silver");
  // Waiting for this price makes sure that the details and the color are in place before the
  // order.
  await expect.element(app.getByTestId("monthlyPrice_DevicePriceHeader")).toHaveTextContent("$29.00");
  // Trevant was pressed, and isn't sold with the phone between.
  expect(await order(3)).toMatchObject({ itemsList: [{ contractType: "trevant" }] });
  // The cart page is fetched from the shop, so it tells what was kept there and not what the app
  // remembers.
  const cart = await (await fetch("/buy/cart")).text();
  expect(cart).toContain("Lumo 11");
  expect(cart).not.toMatch(/Trail Mini|Clear case|Device Protection Plus/);
});

it("leads to the cart after an order whose next step names no place", async () => {
  // Without the first field the order goes on by its next step, and without the second that step
  // has no address either.
  const app = await open({ faults: [{ route: ORDER, without: ["handOffURL", "url"] }] });
  await declineTradeIn(app);
  await press(app, "Continue");
  await expect.poll(() => app.route().name).toBe("InAppBrowser");
});

it("has words of its own for each choice", async () => {
  // With the labels gone from the answer, the names pressed below can only be found if the app
  // brings its own.
  const app = await open({ faults: [{ route: DETAILS, without: ["labels"] }] });
  await choose(app, /^Add Trevant/);
  await choose(app, "No protection");
  await choose(app, /^Pay in full today/);
  await press(app, "Continue");
  // Paying in full wins over the Trevant that was pressed before it.
  await expect.poll(() => orders(app)).toMatchObject([{ itemsList: [{ contractType: "onetime" }] }]);
});

it("shows the protection that the line has, and ends it for whoever declines", async () => {
  const app = await open(jane);
  await expect.element(app.getByRole("radio", { name: /^Device Protection \+\$14/ })).toBeChecked();
  await choose(app, "No protection");
  await expect.element(app.getByTestId("monthlyPrice_DevicePriceHeader")).toHaveTextContent("$35.10");
  await declineTradeIn(app);
  await press(app, "Continue");
  // Declining has to be stated in the order. Leaving the field out would leave the protection as
  // it is.
  await expect.poll(() => orders(app)).toMatchObject([{ insuranceIntentIndicator: false }]);
});

it("keeps what was chosen when the order is refused, says why, and takes another choice at once", async () => {
  const refusal = { errorTitle: "Account lock is on", errorMessage: "Turn it off to upgrade." };
  // Only the first order is refused, so the second press can go through without a new page.
  const app = await open({ faults: [{ route: ORDER, status: 409, body: refusal, times: 1 }] });
  await choose(app, /512GB/);
  await declineTradeIn(app);
  await press(app, "Continue");
  await expect.element(app.getByText("Account lock is on")).toBeVisible();
  await expect.element(app.getByRole("radio", { name: /512GB/ })).toBeChecked();
  // Chosen right after the refusal, with nothing to dismiss or reload first.
  await choose(app, /256GB/);
  await press(app, "Continue");
  // The refused order counts, too.
  await expect.poll(() => orders(app)).toHaveLength(2);
});

it("does not order what is sold out, and leaves it to be looked at", async () => {
  const app = await open();
  await choose(app, /Lumo 11/);
  // Sold out, but it can still be selected. The order is stopped at the button, not at the choice.
  await choose(app, "Lilac");
  await press(app, "Continue");
  await expect.element(app.getByText("Choose a color and storage size that we have in stock")).toBeVisible();
  // The obstacle is told instead of sending, so the shop never sees this order.
  expect(await orders(app)).toEqual([]);
});

it("sells a phone of which one storage has no price, in the storage that was wanted before a look at another color", async () => {
  const app = await open();
  await choose(app, /Lumo Air/);
  const price = app.getByTestId("monthlyPrice_DevicePriceHeader");
  // Without a price there are no totals, and that alone blocks the order; the storage can still be
  // chosen.
  await choose(app, /^1TB/);
  await press(app, "Continue");
  await expect.element(app.getByText(/^This one has no price yet/)).toBeVisible();
  await choose(app, /^256GB/);
  await choose(app, "Coral");
  await expect.element(price).toHaveTextContent("$27.78");
  // Back at Silver the price is again that of the 256GB picked by hand, whatever storage Coral was
  // shown in.
  await choose(app, "Silver");
  await expect.element(price).toHaveTextContent("$22.22");
  await declineTradeIn(app);
  await press(app, "Continue");
  await expect.poll(() => orders(app)).toMatchObject([{ itemsList: [{ productSKU: "6501A5" }] }]);
});

it("tries again when the phones or one of them do not come", async () => {
  // The fault holds for one request, so the first load fails and the second try succeeds.
  const app = await open({ faults: [{ route: DETAILS, status: 404, times: 1 }] });
  await expect.element(app.getByText("We couldn’t load the phones for this line")).toBeVisible();
  await press(app, "Try again");
  await choose(app, /Add Trevant/);

  // Set anew for the next request, which is the one for the Lumo 10. The phones already loaded are
  // not affected.
  await app.haveFaults({ route: DETAILS, status: 404, times: 1 });
  await choose(app, /Lumo 10 From/);
  await press(app, "Choose another phone");
  await expect.element(app.getByRole("radio", { name: /Lumo 12 From/ })).toBeChecked();
  // What was chosen before the failure outlasts both the failed phone and the way back.
  await expect.element(app.getByRole("radio", { name: /Add Trevant/ })).toBeChecked();
});

it("leaves the line its protection on the page that follows, where the carrier names none here", async () => {
  // The first fault hides from this page which protection the line has. The second keeps the order
  // inside the app, where the following page can be checked.
  const faults = [
    { route: DETAILS, without: ["currentInsurance"] },
    { route: ORDER, without: ["handOffURL"] },
  ];
  const app = await open({ ...jane, faults });
  // Checked because no protection is known here, not because anyone pressed it. The order must not
  // treat it as a refusal.
  await expect.element(app.getByRole("radio", { name: "No protection" })).toBeChecked();
  await declineTradeIn(app);
  await press(app, "Continue");
  await expect.poll(() => app.route().name).toBe("WirelessAddOnsFSPage");
  // The pattern leaves out the Plus plan, and the last match is taken in case the page below has
  // one of the same name.
  await expect.element(app.getByRole("radio", { name: /^Device Protection(?! Plus)/ }).last()).toBeChecked();
});

// The second row still orders a feature, as the line's protection goes along. In the first its
// section is hidden, and only the phone is ordered.
it.each([
  { missing: "insuranceType", hidden: "Protect your phone", ordered: ["DEVICE"] },
  { missing: "estimatedTradeInValue", hidden: "Trade in", ordered: ["DEVICE", "FEATURE"] },
])("hides a section whose texts lack $missing, and sells what it shows", async (row) => {
  const { missing, hidden, ordered } = row;
  const app = await open({ ...jane, faults: [{ route: DETAILS, without: [missing] }] });
  // Waits for a section that both rows show. On a page still loading, the check for a missing one
  // would pass for the wrong reason.
  await expect.element(app.getByText("Add accessories")).toBeVisible();
  expect(app.getByText(hidden).elements()).toHaveLength(0);
  // Where the trade-in section is hidden there is no question to answer, and Continue must work
  // without it.
  if (hidden !== "Trade in") await declineTradeIn(app);
  await press(app, "Continue");
  await expect.poll(() => app.links().at(-1)?.url).toContain("/buy/checkout?line=");
  const [order] = await orders(app);
  expect(order).toMatchObject({ itemsList: ordered.map((itemType) => ({ itemType })) });
});

it("begins anew when it is opened for another line", async () => {
  const app = await open();
  await choose(app, /Add Trevant/);
  const tablet = { subscriberNumber: "5550100144", ban: "004417285", eligible: "FULLY_ELIGIBLE" };
  // The same route gets another line while the first page stands, so choices left in its state
  // would show up here.
  rootNavigation.navigate("ChooseNewDevice", { selectedDeviceParams: tablet });
  await expect.element(app.getByText("Choose your new tablet")).toBeVisible();
  await expect.element(app.getByRole("radio", { name: /Add Trevant/ })).not.toBeChecked();
  await declineTradeIn(app);
  await press(app, "Continue");
  // Number and SKU must both belong to the second line.
  await expect
    .poll(() => orders(app))
    .toMatchObject([{ itemsList: [{ ctn: "5550100144", productSKU: "1098S" }] }]);
});

it.each([
  { when: "with a short text for them", without: [] },
  { when: "without one", without: ["shortLegal", "trevantShortLegal"] },
])("tells more about a phone, and shows its terms in full, $when", async ({ without }) => {
  const app = await open({ faults: [{ route: `${DETAILS}*`, without }] });
  // The links must be there with or without the short text. They are polled because elements()
  // does not wait for them.
  await expect.poll(() => app.getByRole("link", { name: "See offer details" }).elements()).toHaveLength(2);
  await app.getByRole("link", { name: "View device details" }).click();
  // 36 payments of $35.10 make $1,263.60.
  await expect.element(app.getByText("$1,263.60 in full")).toBeVisible();
  await press(app, "Features and specifications");
  await expect.element(app.getByText("400012067125")).toBeVisible();
  // Two links have this name, so one of them has to be picked.
  await app.getByRole("link", { name: "See offer details" }).last().click();
  await expect.element(app.getByText("Taxes are due at the sale")).toBeVisible();
});
