/*
 * Drives the device's page as a customer does and checks three things: what can be read, which
 * route comes next, and which items were posted to ADD. Most tests render the page with open,
 * answer the questions about trade-in and number with answerAll, and press Continue, because the
 * request isn't sent while such a question is unanswered. Faults, held requests and failing cards
 * stand in for a back end in trouble. The tests at the end call the functions of device.ts
 * directly, without a screen.
 */
import { API_EXPERIENCE } from "@quarvel/core/config";
import { declineTradeIn } from "@quarvel/features/trade-in/testing";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, holdRequests, renderScreen, type Situation, untilQuiet } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { type DeviceVariant, getActiveVariantKey, getColorsList, variantWith } from "./device";

const ADD = `${API_EXPERIENCE}/v1/add-to-cart-direct`;

const press = (app: Bench, name: string | RegExp) => app.getByRole("button", { name }).click();
/**
 * Joins the item lists of the recorded requests in one array, so a test can check number, order
 * and content of the items at once.
 */
const items = async (app: Bench) =>
  (await app.journal(ADD)).flatMap(({ body }) => (body as { itemsList: { productSKU: string }[] }).itemsList);

/**
 * params comes after the spread of the situation and merges both sides. In the other order a
 * situation with params of its own would drop the productKey.
 */
const open = (productKey: string, situation: Omit<Situation, "params"> & { params?: object } = {}) =>
  renderScreen("DeviceConfiguration", {
    customer: "jane",
    flagSet: "legacy",
    ...situation,
    params: { productKey, ...situation.params },
  });

/**
 * Waits for the masked number at the end, so that the next step doesn't press Continue before the
 * number has arrived.
 */
async function takeNewNumber(app: Bench) {
  await app.getByText("Get a new number").click();
  await app.getByLabelText("City or ZIP code").fill("78676");
  await app.getByRole("button", { name: "Save", exact: true }).click();
  await expect.element(app.getByText("(512) ••• ••••", { exact: false })).toBeVisible();
}

async function answerAll(app: Bench) {
  await declineTradeIn(app);
  await takeNewNumber(app);
}

// The first Continue must send nothing, as the number is still missing. Trevant was chosen before
// the switch to full payment, and the item must still go out as onetime.
it("follows each choice with its price, asks for a number, and goes on to the plan", async () => {
  const app = await open("lumo-12");
  await app.getByRole("radio", { name: "Graphite" }).click();
  await app.getByText("512 GB").click();
  await app.getByText("Add Trevant").click();
  await expect.element(app.getByText("$44.10").first()).toBeVisible();
  await press(app, "Continue");
  await expect.element(app.getByText("Which number?")).toBeVisible();
  expect(await items(app)).toEqual([]);

  await takeNewNumber(app);
  await app.getByText("Pay in full").click();
  await expect.element(app.getByText(/^\$1,371\.60 today/)).toBeVisible();
  await press(app, "Continue");
  await expect.poll(() => app.route().name).toBe("WirelessPLANConfiguration");
  // toMatchObject compares the length of arrays too, so this also proves that the earlier press
  // added no item.
  expect(await items(app)).toMatchObject([{ productSKU: "6712A5", action: "ADD", contractType: "onetime" }]);
  await expect.element(app.getByText("Graphite • 512 GB")).toBeVisible();
});

// The second request for the same phone must be MODIFY with the new color's SKU, or the cart would
// hold two lines. For another phone neither the line nor the number may carry over, hence the
// question at the end.
it("changes its line after a step back, and another phone has a line and a number of its own", async () => {
  const app = await open("lumo-12", { flags: { SVC_SUPPORT_MODIFY_CART: true } });
  await answerAll(app);
  await press(app, "Continue");
  await expect.poll(() => app.route().name).toBe("WirelessPLANConfiguration");
  rootNavigation.goBack();
  await app.getByRole("radio", { name: "Coral" }).click();
  await press(app, "Continue");
  await expect.poll(() => app.route().name).toBe("WirelessPLANConfiguration");
  expect(await items(app)).toMatchObject([{ action: "ADD" }, { action: "MODIFY", productSKU: "6712A7" }]);

  rootNavigation.push("DeviceConfiguration", { productKey: "trail-4" });
  await expect.element(app.getByRole("heading", { name: "Trail 4" })).toBeVisible();
  await press(app, "Continue");
  await expect.element(app.getByText("Which number?")).toBeVisible();
});

// Only the trade-in is declined again. No number is taken the second time, so the test also shows
// that the earlier one still serves.
it("changes its line, too, when the phone is opened again after its page has closed", async () => {
  const app = await open("lumo-12");
  await answerAll(app);
  await press(app, "Continue");
  await expect.poll(() => app.route().name).toBe("WirelessPLANConfiguration");
  rootNavigation.push("DeviceConfiguration", { productKey: "lumo-12" });
  await app.getByRole("radio", { name: "Coral" }).click();
  await declineTradeIn(app);
  // Screens stay mounted under the one pushed on top, so there can be several such buttons; the
  // last in the document is meant.
  await app.getByRole("button", { name: "Continue" }).last().click();
  await expect.poll(() => app.route().name).toBe("WirelessPLANConfiguration");
  expect(await items(app)).toMatchObject([{ action: "ADD" }, { action: "MODIFY", productSKU: "6712A7" }]);
});

// Counterpart of the MODIFY tests: once the plan is in the cart the line is finished, so the same
// productKey has to start with ADD and needs its questions answered anew.
it("puts the same phone on another line once the first one has its plan", async () => {
  const app = await open("lumo-12");
  await answerAll(app);
  await press(app, "Continue");
  await press(app, "Extra");
  // Held before the press, so that the plan page can be seen waiting: its choices must be disabled
  // until the answer comes.
  const letThrough = holdRequests("wireless-plan-configuration/add-to-cart");
  await press(app, "Continue");
  await expect.element(app.getByRole("button", { name: "Premium" })).toBeDisabled();
  letThrough();
  await expect.poll(() => app.route().name).toBe("AddOnPage");
  rootNavigation.push("DeviceConfiguration", { productKey: "lumo-12" });
  await answerAll(app);
  await app.getByRole("button", { name: "Continue" }).last().click();
  await expect.poll(() => items(app)).toMatchObject([{ action: "ADD" }, { action: "ADD" }]);
});

// The fault applies once. The first Continue fails with a message that depends on the status, and
// the second goes through without a single answer being given again.
it.each([
  { when: "the back end refuses", fault: { status: 400, body: {} }, says: "We couldn't add this phone here" },
  { when: "nobody knows what became of it", fault: { status: 503 }, says: "Something went wrong" },
])("keeps all that was chosen and leads to the cart when $when", async ({ fault, says }) => {
  const app = await open("lumo-12", { faults: [{ route: `POST ${ADD}`, times: 1, ...fault }] });
  await answerAll(app);
  await press(app, "Continue");
  await expect.element(app.getByText(says)).toBeVisible();
  await expect.element(app.getByRole("button", { name: "Go to Cart" })).toBeVisible();
  await press(app, "Continue");
  await expect.poll(() => app.route().name).toBe("WirelessPLANConfiguration");
});

// Covers the time between press and answer: a second press must add nothing, and going back must
// not leave the page.
it("sends one request for two presses, and stays until it is answered", async () => {
  const app = await open("lumo-12");
  await answerAll(app);
  const letThrough = holdRequests(ADD);
  // The DOM element is clicked directly, because these clicks run at once, one after the other.
  // Awaited locator clicks would leave the page time to react in between.
  const button = app.getByRole("button", { name: "Continue" }).element() as HTMLElement;
  button.click();
  button.click();
  rootNavigation.goBack();
  expect(app.route().name).toBe("DeviceConfiguration");
  letThrough();
  await expect.poll(() => app.route().name).toBe("WirelessPLANConfiguration");
  expect(await items(app)).toHaveLength(1);
});

// takeNewNumber is left out on purpose: with isNonWirelessUser the item must go out without that
// step. The flag is a string, as route params are here.
it("demands no number of whoever has no wireless service, and opens an account", async () => {
  const app = await open("lumo-12", { customer: "ravi", params: { isNonWirelessUser: "true" } });
  await declineTradeIn(app);
  await press(app, "Continue");
  await expect.poll(() => items(app)).toMatchObject([{ losgType: "NEW", planGroupId: "" }]);
});

it("says what is missing while there is nothing to choose, and then asks about a trade-in", async () => {
  // Begins as an empty function because the real one exists only after prepare has run.
  let letThrough = () => {};
  const app = await open("lumo-12", {
    customer: "ravi",
    params: { isNonWirelessUser: "true" },
    // The hold has to be in place before the page asks for its colors, which is why it can't wait
    // until open has returned.
    prepare: async () => {
      letThrough = holdRequests("AAL_COLORS_CARD");
    },
  });
  const notLoaded = app.getByText("Not everything has loaded");
  await press(app, "Continue");
  await expect.element(notLoaded).toBeVisible();
  letThrough();
  await expect.element(notLoaded).not.toBeInTheDocument();
  await press(app, "Continue");
  await expect.element(app.getByText("Do you have a phone to trade in?")).toBeVisible();
  expect(await items(app)).toEqual([]);
});

// Both cards answer 503, and the phone must still be sellable. Each skip settles one question and
// doesn't send anything itself, so Continue is pressed again after it, three times in all.
it.each([
  { whom: "a new customer", customer: "ravi", isNonWirelessUser: "true", losgType: "NEW" },
  { whom: "who has to choose a number", customer: "jane", isNonWirelessUser: "false", losgType: "AL" },
])("sells $whom a phone without the cards that don't load", async (row) => {
  const app = await open("lumo-12", {
    customer: row.customer,
    params: { isNonWirelessUser: row.isNonWirelessUser },
    prepare: (world) => world.control("failing-cards", { AAL_TRADE_IN_CARD: 503, NUMBER_PORT_IN_CARD: 503 }),
  });
  // Waits for the capacities, so that the first press meets the failed cards and not a page that
  // is still loading.
  await expect.element(app.getByText("512 GB")).toBeVisible();
  await press(app, "Continue");
  await press(app, "Go on without it");
  await press(app, "Continue");
  await press(app, "Go on without a trade-in");
  await press(app, "Continue");
  await expect.poll(() => items(app)).toMatchObject([{ losgType: row.losgType }]);
});

// The first phone has the link and still isn't sold; the second lacks the link that its invitation
// needs.
it.each([
  { phone: "one that is announced", productKey: "lumo-13", link: "ppoaal", says: "Coming soon" },
  { phone: "one by invitation", productKey: "lumo-fold", link: undefined, says: "Coming soon" },
])("can't sell $phone, and says so", async ({ productKey, link, says }) => {
  const app = await open(productKey, { params: { deepLinkAction: link } });
  await answerAll(app);
  await press(app, "Continue");
  // nth(1) asks for a second match, as the card on the page may already show the same words before
  // the press.
  await expect.element(app.getByText(says).nth(1)).toBeVisible();
  // An empty list proves little while requests may still be on their way, so the page has to come
  // to rest first.
  await untilQuiet();
  expect(await items(app)).toEqual([]);
});

// The route asks for a SKU that isn't there, and the page must settle on one that is. It has no
// monthly price, so PaymentOptionsCard draws no monthly row.
it("begins with a color that is still sold, at its price, in the one way in which it is sold", async () => {
  const app = await open("trail-mini", { params: { skuId: "gone" } });
  await expect.element(app.getByText(/^\$180\.00 today/)).toBeVisible();
  // elements() reads the page at once without waiting, so the check comes after the price has
  // appeared.
  expect(app.getByText("Monthly payments").elements()).toEqual([]);
  await answerAll(app);
  await press(app, "Continue");
  await expect.poll(() => items(app)).toMatchObject([{ productSKU: "5401M", contractType: "onetime" }]);
});

// Coral brings 512 GB, but the wanted capacity stays 256 GB. If the active variant's capacity were
// used instead, Silver would come up with 512 GB.
it("has the wanted storage again after a look at a color that isn't made in it", async () => {
  const app = await open("lumo-air");
  await app.getByRole("radio", { name: "Coral" }).click();
  await expect.element(app.getByRole("radio", { name: /^512 GB/ })).toBeChecked();
  await app.getByRole("radio", { name: "Silver" }).click();
  await expect.element(app.getByRole("radio", { name: /^256 GB/ })).toBeChecked();
});

// Without prices PaymentOptionsCard returns null, so neither its title nor its legal text may
// appear. The capacities are awaited first to show that the page itself did load.
it("names no terms for a price that nobody knows", async () => {
  const app = await open("lumo-12", { faults: [{ route: "GET */feed/*", without: ["prices"] }] });
  await expect.element(app.getByText("512 GB")).toBeVisible();
  await untilQuiet();
  expect(app.getByText(/0% interest|^Payment$/).elements()).toEqual([]);
});

// The same phone that can't be sold above; here the link and its parameter come with it, and the
// parameter must be passed on to the next route.
it("sells a phone by invitation to whoever comes with one", async () => {
  const app = await open("lumo-fold", { params: { deepLinkAction: "ppoaal", deepLinkPpoParam: "fold" } });
  await answerAll(app);
  await press(app, "Continue");
  await expect.poll(() => app.route()).toMatchObject({ params: { deepLinkPpoParam: "fold" } });
});

// Variants without a color make ColorsCard return null, which must not block the sale. The missing
// title makes the question use the app's own wording, unlike "Which number?" in the first test.
it("sells a phone that has no colors, and asks for its number in words of its own", async () => {
  const faults = [{ route: "GET */feed/*", without: ["color", "toastMessageTitle"] }];
  const app = await open("lumo-12", { faults });
  await declineTradeIn(app);
  await press(app, "Continue");
  await expect.element(app.getByText("Which number will the line get?")).toBeVisible();
  await takeNewNumber(app);
  await press(app, "Continue");
  await expect.poll(() => app.route().name).toBe("WirelessPLANConfiguration");
});

// A sold-out color can still be chosen, so that its name and state can be read; the refusal comes
// with Continue.
it("shows a color that is sold out, and does not sell it", async () => {
  const app = await open("lumo-11");
  await answerAll(app);
  await app.getByRole("radio", { name: "Lilac" }).click();
  await expect.element(app.getByText("Lilac · Sold out")).toBeVisible();
  await press(app, "Continue");
  await expect.element(app.getByText("This one is sold out")).toBeVisible();
});

/**
 * map returns an array of unknown length, and the cast tells the compiler that there are three.
 * The html colors aren't real ones, which is enough where colors are just compared.
 */
const [black, white, blue] = ["Black", "White", "Blue"].map((name) => ({ name, htmlColor: `#${name}` })) as [
  DeviceVariant["color"],
  DeviceVariant["color"],
  DeviceVariant["color"],
];
const variant = (skuId: string, color: typeof black, capacity: string, inStock = true): DeviceVariant => ({
  skuId,
  color,
  capacity,
  inStock,
});

// Blue is missing from allowedValues and drops out although it is in stock. Of the other two,
// white moves ahead of black because black is sold out.
it("lists what is sold out last, and what does not go with the rest not at all", () => {
  const [soldOut, there, other] = [
    { color: black, inStock: false },
    { color: white, inStock: true },
    { color: blue, inStock: true },
  ] as const;
  const colors = getColorsList({ allValues: [soldOut, there, other], allowedValues: [soldOut, there] });
  expect(colors).toEqual([there, soldOut]);
});

/**
 * White is sold out in 512 GB but not in 1 TB, and blue is sold out altogether, so each fallback
 * of variantWith has a case.
 */
const variants = [
  variant("black-256", black, "256 GB"),
  variant("white-512", white, "512 GB", false),
  variant("white-1024", white, "1 TB"),
  variant("blue-512", blue, "512 GB", false),
];

// An exact capacity wins even if sold out (white-512). White in 256 GB doesn't exist, so the first
// white in stock is taken (white-1024). Blue has neither that capacity nor stock, which leaves the
// first blue.
it.each([
  { color: black, capacity: "256 GB", gives: "black-256" },
  { color: white, capacity: "512 GB", gives: "white-512" },
  { color: white, capacity: "256 GB", gives: "white-1024" },
  { color: blue, capacity: "256 GB", gives: "blue-512" },
])("$color.name with $capacity in mind is $gives", ({ gives, ...wanted }) => {
  expect(variantWith(variants, wanted)?.skuId).toBe(gives);
});

// selectedSku stands before the page's own key. A page without any data gives undefined and
// doesn't throw, as it does while nothing has loaded.
it("begins with the variant that the page names, until the customer chooses", () => {
  const pageConfig = { "device-details": { activeVariantKey: "A" } };
  const skeletonData = { sections: [], pageConfig };
  expect(getActiveVariantKey({ skeletonData })).toBe("A");
  expect(getActiveVariantKey({ skeletonData, selectedSku: "B" })).toBe("B");
  expect(getActiveVariantKey({})).toBeUndefined();
});
