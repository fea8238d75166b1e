/*
 * Drives the product page in a test app against a simulated back end, and checks what a customer
 * sees and what is sent. A test opens the page with `open`, presses through it with `choose` and
 * `goOn`, and reads the requests back from the journal: `orders` for upgrades, `added` for new
 * lines. Failures, delays and gaps in the answers are set through `prepare`, `faults` or
 * `app.control`. What follows a press takes time, so it is awaited with `expect.element` or
 * `expect.poll`; a bare `expect` reads once and needs such a wait before it.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  type Bench,
  holdRequests,
  loseConnection,
  renderScreen,
  type Situation,
  untilQuiet,
} from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import type { AgnosticPdpParams } from "./names";

const theosUpgrade: AgnosticPdpParams = {
  agnosticIntent: "UPGRADE",
  isWirelessUser: true,
  subscriber: "5550100143",
  ban: "004417285",
  userDeviceSkuId: "6110C",
  currentDeviceMake: "Lumo",
};
const newLine: AgnosticPdpParams = { agnosticIntent: "AAL" };
/**
 * Can't be bought yet by the usual way to the page, but can be with `deepLinkAction: "ppo"`. The
 * tests of both cases rest on this one phone.
 */
const EARLY_ORDER_PHONE = "7801F";

/**
 * The situation is spread last, so a test can put another customer in Jane's place.
 */
const open = (params: AgnosticPdpParams, situation: Situation = {}) =>
  renderScreen("AgnosticPdp", { customer: "jane", params, ...situation });
/**
 * A string also matches part of a name, so "Graphite" or "Lumo 11" may fit several radios. The
 * first one is pressed; a pattern such as /^256 GB/ narrows it where that matters.
 */
const choose = (app: Bench, name: string | RegExp) => app.getByRole("radio", { name }).first().click();
const goOn = (app: Bench) => app.getByRole("button", { name: "Continue" }).click();
const orders = async (app: Bench) => (await app.journal("device-upgrade/order")).map(({ body }) => body);
/**
 * One entry for each request, holding the first item of its list. Further items of the same
 * request don't show here.
 */
const added = async (app: Bench) =>
  (await app.journal("add-to-cart-direct")).map(({ body }) => (body as { itemsList: object[] }).itemsList[0]);

it("orders an upgrade as it was put together, and goes on to the add-ons of its line", async () => {
  const app = await open(theosUpgrade);
  const cardRequests = async () => (await app.journal("cards-v2")).length;
  // The count below is taken once the trade-in card stands. A card request still to come would
  // otherwise be blamed on the choice of color or storage.
  await expect.element(app.getByRole("radio", { name: "No thanks" })).toBeVisible();
  const asked = await cardRequests();
  await choose(app, "Graphite");
  await choose(app, /512 GB/);
  await expect.element(app.getByText("/mo.").first()).toBeVisible();
  await expect.element(app.getByTestId("price_AgnosticPdpPriceSummaryCard")).toHaveTextContent("$38.10");
  await expect.element(app.getByText("$38.10 a month for 36 months", { exact: false })).toBeVisible();
  // Color and storage are chosen from what the page already has, so the count is the same as
  // before the two presses.
  expect(await cardRequests()).toBe(asked);

  await goOn(app);
  await expect.element(app.getByText("Do you have a phone to trade in?")).toBeVisible();
  // The first press with the trade-in unanswered may only ask. The question is awaited above, so
  // an order sent in its place would be in the journal by now.
  expect(await orders(app)).toEqual([]);

  await choose(app, "No thanks");
  await goOn(app);
  await expect.poll(() => app.route().name).toBe("WirelessAddOnsFSPage");
  // Names just the fields that matter and lets others pass. The SKU proves that both choices
  // reached the order: 6712A5 is the Graphite phone with 512 GB, not the one the page began with.
  expect(await orders(app)).toMatchObject([
    {
      itemsList: [
        {
          productSKU: "6712A5",
          ctn: "5550100143",
          losgType: "UP",
          contractType: "monthly",
          contractLength: 36,
        },
      ],
    },
  ]);
  await expect.element(app.getByText("$38.10").last()).toBeVisible();
});

it("orders an upgrade in the place of the one from before a step back", async () => {
  const app = await open(theosUpgrade);
  await choose(app, "No thanks");
  await goOn(app);
  await expect.poll(() => app.route().name).toBe("WirelessAddOnsFSPage");
  await app.getByRole("button", { name: /back/i }).last().click();
  await choose(app, /512 GB/);
  await goOn(app);
  // The journal keeps the order from before the step back, so the second one makes two. It is
  // awaited ahead of the route, which had this same name before the step back.
  await expect.poll(() => orders(app)).toHaveLength(2);
  await expect.poll(() => app.route().name).toBe("WirelessAddOnsFSPage");
});

it("asks for a new line's number once the trade-in is settled, and changes the line after a step back", async () => {
  const app = await open(newLine);
  const numbers = app.getByTestId("AgnosticNumberPortIn");
  // The number can be seen but not used until the trade-in is answered; "No thanks" is answer
  // enough.
  await expect.element(numbers).toHaveAttribute("inert");
  await choose(app, "No thanks");
  await expect.element(numbers).not.toHaveAttribute("inert");

  await goOn(app);
  await expect.poll(() => app.route().name).toBe("WirelessPlanPageFS");
  await app.getByRole("button", { name: /back/i }).last().click();
  await expect.poll(() => app.route().name).toBe("AgnosticPdp");
  await choose(app, /512 GB/);
  await goOn(app);
  await expect.poll(() => app.route().name).toBe("WirelessPlanPageFS");
  // The second request has to change the item that the first one added, not add a second line. Its
  // `itemId` still ends in the first SKU, 6712A, while `productSKU` is the new 6712A2. The pattern
  // is anchored at the end, so an id made from the new SKU would fail.
  expect(await added(app)).toMatchObject([
    { action: "ADD", productSKU: "6712A", losgType: "AL" },
    { action: "MODIFY", productSKU: "6712A2", itemId: expect.stringMatching(/-li-6712A$/) },
  ]);
});

it("takes nothing off an upgrade for the number that a new line keeps", async () => {
  const phone = { newDeviceProductKey: "lumo-12", newDeviceSkuId: "6712A" };
  const app = await open({ ...newLine, ...phone });
  const price = app.getByTestId("price_AgnosticPdpPriceSummaryCard").last();
  await choose(app, "No thanks");
  await app.getByText("Keep my number").click();
  await app.getByLabelText("Phone number").fill("5125550123");
  await app.getByRole("button", { name: "Save", exact: true }).click();
  // Keeping the number takes $3.33 a month off this phone: $35.10, as the upgrade at the end of
  // the test pays, less $3.33 is $31.77.
  await expect.element(price).toHaveTextContent("$31.77");
  // This one has no offer for it, also while nothing says so.
  await app.control("failing-cards", { AGNOSTIC_NUMBER_PORT_IN_CARD: 503 });
  // The failure is set before the press because the other phone's cards are asked for after it.
  // With no word about an offer, the $3.33 of the phone before must not be carried over to this
  // price.
  await choose(app, "Trail 4");
  await expect.element(price).toHaveTextContent("$15.00");
  await app.control("failing-cards", {});
  await choose(app, "Lumo 12");
  await expect.element(price).toHaveTextContent("$31.77");
  await goOn(app);
  await expect.poll(() => app.route().name).toBe("WirelessPlanPageFS");
  // Pushes an upgrade of the same phone within the running app, where the number kept for the new
  // line is still known. The price must be the full $35.10 and not $31.77.
  rootNavigation.push("AgnosticPdp", { ...theosUpgrade, ...phone });
  await expect.element(price).toHaveTextContent("$35.10");
});

it("says why a phone can't be bought yet, and remembers that its day is in the calendar", async () => {
  const params = { ...theosUpgrade, newDeviceSkuId: EARLY_ORDER_PHONE };
  const app = await open(params);
  await goOn(app);
  await expect.poll(() => app.getByRole("button", { name: "Remind me" }).elements()).toHaveLength(2);
  await app.getByRole("button", { name: "Remind me" }).first().click();
  await expect.element(app.getByText("The day is in your calendar")).toBeVisible();
  // The same press that brought two reminders before must bring none now, since the day is already
  // in the calendar.
  await goOn(app);
  await expect.poll(() => app.getByRole("button", { name: "Remind me" }).elements()).toEqual([]);
});

it("sells it to whoever came by an early-order link", async () => {
  // Differs from the test above in `deepLinkAction`, which is what turns the same phone from "not
  // yet" into one that can be ordered.
  const app = await open({ ...theosUpgrade, newDeviceSkuId: EARLY_ORDER_PHONE, deepLinkAction: "ppo" });
  await choose(app, "No thanks");
  await expect.element(app.getByText("Coming soon")).not.toBeInTheDocument();
  await goOn(app);
  await expect.poll(() => orders(app)).toMatchObject([{ itemsList: [{ productSKU: EARLY_ORDER_PHONE }] }]);
});

it("stands without its price, and says that it is missing", async () => {
  const app = await open(theosUpgrade, {
    // Set in `prepare` and not after `open`, since the page asks for its cards as it opens and
    // would have the price by then.
    prepare: (world) => world.control("failing-cards", { AGNOSTIC_PRICE_SUMMARY_CARD: 503 }),
  });
  await expect.element(app.getByRole("radio", { name: /256 GB/ })).toBeVisible();
  await goOn(app);
  await expect.element(app.getByText("Not everything has loaded")).toBeVisible();
});

it("asks about a trade-in whose card comes late, and says until then that it is missing", async () => {
  // Does nothing until `prepare` puts the real release in its place. The cards are held from
  // before the page opens until the test calls it.
  let letThrough = () => {};
  const app = await open(theosUpgrade, {
    prepare: async () => {
      letThrough = holdRequests("AGNOSTIC_TRADE_IN_CARD");
    },
  });
  // With the price on the page, the held trade-in card is what "Not everything has loaded" can be
  // about.
  await expect.element(app.getByText("/mo.").first()).toBeVisible();
  await goOn(app);
  await expect.element(app.getByText("Not everything has loaded")).toBeVisible();
  letThrough();
  await expect.element(app.getByText("Not everything has loaded")).not.toBeInTheDocument();
  await goOn(app);
  await expect.element(app.getByText("Do you have a phone to trade in?")).toBeVisible();
  // Neither press may have ordered: the first came while the card was missing, the second while
  // its question was open.
  expect(await orders(app)).toEqual([]);
});

it("sells a phone without a trade-in that doesn't load, and asks about it again for another one", async () => {
  const app = await open(theosUpgrade, {
    prepare: (world) => world.control("failing-cards", { AGNOSTIC_TRADE_IN_CARD: 503 }),
  });
  const goOnWithout = app.getByRole("button", { name: "Go on without a trade-in" });
  await expect.element(app.getByText("/mo.").first()).toBeVisible();
  await goOn(app);
  // Passing over the trade-in doesn't order by itself; it takes another press of Continue.
  await goOnWithout.click();
  await goOn(app);
  await expect.poll(() => app.route().name).toBe("WirelessAddOnsFSPage");

  await app.getByRole("button", { name: /back/i }).last().click();
  await choose(app, "Lumo 11");
  // Waits for the price of the newly chosen phone, so that Continue is pressed for Lumo 11 and not
  // while the page is changing over.
  await expect.element(app.getByTestId("price_AgnosticPdpPriceSummaryCard")).toHaveTextContent("$23.00");
  await goOn(app);
  // Going on without a trade-in held for the phone before. Another phone has to ask again, as its
  // own trade-in card has failed too.
  await expect.element(goOnWithout).toBeVisible();
  // The way out isn't pressed this time. After the choice to pay in full, Continue has to bring
  // the second order without it.
  await choose(app, /Pay in full/);
  await goOn(app);
  await expect.poll(() => orders(app)).toHaveLength(2);
});

it("sells a new customer a phone without a number, where there is none to choose", async () => {
  const app = await open(
    { ...newLine, isWirelessUser: false },
    {
      customer: "ravi",
      // The number card fails for somebody who has no line yet, so there is no number to pick. "Go
      // on without it" has to open a way to the cart all the same.
      prepare: (world) => world.control("failing-cards", { AGNOSTIC_NUMBER_PORT_IN_CARD: 503 }),
    },
  );
  await choose(app, "No thanks");
  await goOn(app);
  await app.getByRole("button", { name: "Go on without it" }).click();
  await goOn(app);
  await expect.poll(() => added(app)).toHaveLength(1);
});

// Both cases hold the trade-in card back and save a number before it arrives. They differ in
// whether the trade-in was passed over first, which decides what the late card shows as chosen.
it.each([
  { when: "before it was asked for", isPassed: false },
  { when: "after somebody has gone on without it", isPassed: true },
])("keeps a new line's number when the trade-in comes late, $when", async ({ isPassed }) => {
  let letThrough = () => {};
  const app = await open(newLine, {
    prepare: async () => {
      letThrough = holdRequests("AGNOSTIC_TRADE_IN_CARD");
    },
  });
  await expect.element(app.getByText("Keep my number")).toBeVisible();
  if (isPassed) {
    await goOn(app);
    await app.getByRole("button", { name: "Go on without a trade-in" }).click();
  }
  await app.getByText("Keep my number").click();
  await app.getByLabelText("Phone number").fill("5125550123");
  await app.getByRole("button", { name: "Save", exact: true }).click();
  letThrough();
  const noThanks = app.getByRole("radio", { name: "No thanks" });
  // Having gone on without a trade-in counts as "No thanks", so the late card arrives with it
  // checked. Otherwise the card arrives with nothing settled, and the attribute is "false".
  await expect.element(noThanks).toHaveAttribute("aria-checked", String(isPassed));
  await noThanks.click();
  // The number typed as 5125550123 must outlive both the late card and the press on it. Its last
  // seven digits are looked for as the page writes them.
  await expect.element(app.getByText(/555-0123/)).toBeVisible();
});

it("names no terms for a price that nobody knows", async () => {
  const app = await open(theosUpgrade, { faults: [{ route: "*/cards-v2*", without: ["variants"] }] });
  await expect.element(app.getByRole("radio", { name: /256 GB/ })).toBeVisible();
  // That something is absent holds trivially while the page is loading, so the check waits for the
  // requests to end.
  await untilQuiet();
  expect(app.getByText(/0% interest/).elements()).toEqual([]);
});

it("asks what the phone is for where the way to it has not told", async () => {
  const app = await open({});
  await expect.element(app.getByText("$0.00 today, plus tax")).toBeVisible();
  await goOn(app);
  await expect.element(app.getByText("What is the phone for?")).toBeVisible();
  // Chosen while the question is open. The last line of the test checks that answering it doesn't
  // set the color back.
  await choose(app, /Graphite/);
  await app.getByText("Add a line").click();
  await expect.element(app.getByText("Your number")).toBeVisible();
  await expect.element(app.getByRole("radio", { name: "Graphite" })).toBeChecked();
});

it("asks which line an upgrade is for, and keeps the phone, where the answer leads nowhere", async () => {
  // Takes the `url` out of the cards, so that neither answer names a place to go. The page then
  // has to ask for the line by itself and stay with the phone it was opened with, 6411B.
  const faults = [{ route: "*/cards-v2*", without: ["url"] }];
  const app = await open({ newDeviceSkuId: "6411B" }, { faults });
  await app.getByText("Upgrade a line").click();
  await app.getByText("Theo").click();
  await expect
    .poll(() => app.route())
    .toMatchObject({
      name: "AgnosticPdp",
      params: { subscriber: theosUpgrade.subscriber, newDeviceSkuId: "6411B" },
    });
});

it("goes on to an upgrade's extras after an order whose next step names no place", async () => {
  const body = {
    losgIds: "line-1",
    handOffURL: "/buy/cart?line=1",
    nextStep: { isWebLoader: true, url: "" },
  };
  const faults = [{ route: "POST */device-upgrade/order*", body }];
  const app = await open(theosUpgrade, { faults });
  await choose(app, "No thanks");
  await goOn(app);
  await expect.poll(() => app.route().name).toBe("WirelessAddOnsFSPage");
});

// The labels are taken out of the cards, so the link's words have to come from the app. They
// differ by intent: offer details for an upgrade, price details for a new line.
it.each([
  { params: theosUpgrade, link: "See offer details" },
  { params: newLine, link: "See price details" },
])("has a price's full terms to read under its own words: $link", async ({ params, link }) => {
  const app = await open(params, { faults: [{ route: "*/cards-v2*", without: ["labels"] }] });
  await app.getByRole("link", { name: link }).click();
  await expect.element(app.getByText(/Credit approval is required/)).toBeVisible();
});

it("tells what is in the box and what a phone can do, however the catalogue writes it", async () => {
  const content = {
    inTheBox: [{ subtitle: "USB-C cable" }],
    specifications: [{ title: "Camera", accordionData: [{ key: "Cameras", value: 3 }] }],
  };
  const app = await open(newLine, {
    faults: [{ route: "GET *get-device-details-info*", body: { content } }],
  });
  await app.getByText("In the box").click();
  await expect.element(app.getByText("USB-C cable")).toBeVisible();
  await app.getByText("Specifications", { exact: true }).click();
  await app.getByText("See all specifications").click();
  await expect.element(app.getByText("3", { exact: true })).toBeVisible();
});

it("sends nobody to the site's cart for want of a connection", async () => {
  const app = await open(newLine);
  await choose(app, "No thanks");
  // Cut after the trade-in is answered, so that Continue fails at the cart and not at an open
  // question.
  const reconnect = loseConnection();
  await goOn(app);
  await expect.element(app.getByText("You’re offline")).toBeVisible();
  await expect.element(app.getByRole("button", { name: "Go to Cart" })).not.toBeInTheDocument();
  reconnect();
  // The page must still be usable after the failure: the same press goes through without a reload
  // or a new answer to the trade-in.
  await goOn(app);
  await expect.poll(() => app.route().name).toBe("WirelessPlanPageFS");
});

it("shows the phone that was chosen last, in its list or in the catalogue over the page", async () => {
  const app = await open({ ...theosUpgrade, lineName: "Theo", newDeviceSkuId: "6712A" });
  const heading = (name: string) => app.getByRole("heading", { name, exact: true });
  await choose(app, "Lumo 11");
  await expect.element(heading("Lumo 11")).toBeVisible();
  await app.getByRole("button", { name: "See all phones" }).click();
  await expect.element(heading("Phones")).toBeVisible();
  // The page under the catalogue names the phone in its own list too. The last match is the one in
  // the catalogue, which lies on top.
  const inCatalogue = app.getByText("Lumo 12", { exact: true }).last();
  await expect.element(inCatalogue).toBeVisible();
  await inCatalogue.click();
  await expect.element(heading("Lumo 12")).toBeVisible();
  await expect.element(app.getByText("Theo’s upgrade")).toBeVisible();

  // The same one once more is no reason for another color.
  await choose(app, "Graphite");
  await app.getByRole("button", { name: "See all phones" }).click();
  await expect.element(heading("Phones")).toBeVisible();
  await app.getByText("Lumo 12", { exact: true }).last().click();
  await expect.poll(() => app.route().name).toBe("AgnosticPdp");
  await expect.element(app.getByRole("radio", { name: "Graphite" })).toBeChecked();
});

// Both are opened with Trevant already chosen, which neither can be sold with. 6712A3 has to fall
// back to monthly payments of $44.10, and 5401M to a single payment with $0.00 a month.
it.each([
  { sku: "6712A3", what: "a capacity without Trevant", price: "$44.10", terms: "monthly" },
  { sku: "5401M", what: "a phone that is only paid at once", price: "$0.00", terms: "onetime" },
])("sells $what as it is sold, whatever was chosen before", async ({ sku, price, terms }) => {
  const app = await open({ ...theosUpgrade, newDeviceSkuId: sku, selectedTrevant: "trevant" });
  await expect.element(app.getByTestId("price_AgnosticPdpPriceSummaryCard")).toHaveTextContent(price);
  await choose(app, "No thanks");
  await goOn(app);
  await expect
    .poll(() => orders(app))
    .toMatchObject([{ itemsList: [{ productSKU: sku, contractType: terms }] }]);
});

it("has Trevant again after a look at a capacity without it", async () => {
  const app = await open(theosUpgrade);
  const price = app.getByTestId("price_AgnosticPdpPriceSummaryCard");
  await choose(app, /^With Trevant/);
  await expect.element(price).toHaveTextContent("$41.10");
  // Nothing presses Trevant again after this. The price goes from $41.10 to $44.10 and back to
  // $41.10 because the choice is kept while a capacity without it is shown.
  await choose(app, /^1 TB.*\$44\.10/);
  await expect.element(price).toHaveTextContent("$44.10");
  await choose(app, /^256 GB/);
  await expect.element(price).toHaveTextContent("$41.10");
});

it("has the wanted storage again after a look at a color that isn't made in it, unless another one was pressed", async () => {
  const app = await open({ ...theosUpgrade, newDeviceSkuId: "6501A" });
  const price = app.getByTestId("price_AgnosticPdpPriceSummaryCard");
  await expect.element(price).toHaveTextContent("$22.22");
  await choose(app, "Coral");
  await expect.element(price).toHaveTextContent("$27.78");
  await choose(app, "Silver");
  await expect.element(price).toHaveTextContent("$22.22");
  await choose(app, "Coral");
  // Pressing the storage makes it the wanted one, though it was already shown for Coral. Harbor
  // therefore stays at $27.78.
  await choose(app, /^512 GB/);
  await choose(app, "Harbor");
  await expect.element(price).toHaveTextContent("$27.78");
});

it("doesn't ask to wait for the price of a storage that has none", async () => {
  const app = await open({ ...theosUpgrade, newDeviceSkuId: "6501A" });
  await choose(app, /^1 TB/);
  await goOn(app);
  // Waiting won't bring a price for this storage, so the message asks for another choice and not
  // for patience.
  await expect.element(app.getByText("Choose another color or storage size.")).toBeVisible();
});

it("sells a phone that has nothing to choose", async () => {
  const app = await open({ ...theosUpgrade, newDeviceSkuId: "6002T" });
  await expect.element(app.getByTestId("price_AgnosticPdpPriceSummaryCard")).toHaveTextContent("$11.00");
  // Read once, after the price is awaited above, so the page stands by the time the radios are
  // looked for.
  expect(app.getByRole("radio", { name: "Graphite" }).elements()).toEqual([]);
  await choose(app, "No thanks");
  await goOn(app);
  await expect
    .poll(() => orders(app))
    .toMatchObject([{ itemsList: [{ productSKU: "6002T", productKey: "trail-duo" }] }]);
});

it("sells a phone whose colors aren't told as the page was opened", async () => {
  // The color card itself arrives, only without its colors. The SKU that the page was opened with
  // is then enough to order.
  const faults = [{ route: "*/cards-v2*", without: ["colors"] }];
  const app = await open({ ...theosUpgrade, newDeviceSkuId: "6712A" }, { faults });
  await choose(app, "No thanks");
  await goOn(app);
  await expect.poll(() => orders(app)).toMatchObject([{ itemsList: [{ productSKU: "6712A" }] }]);
});

it("sells no color that nobody could see", async () => {
  const app = await open(
    { ...theosUpgrade, newDeviceSkuId: "6712A" },
    {
      // Here the whole card fails, unlike in the test above. The price is known, but the order is
      // still held back because the color was never shown.
      prepare: (world) => world.control("failing-cards", { AGNOSTIC_COLOR_CAPACITY_CARD: 503 }),
    },
  );
  await expect.element(app.getByTestId("price_AgnosticPdpPriceSummaryCard")).toHaveTextContent("$35.10");
  await choose(app, "No thanks");
  await goOn(app);
  await expect.element(app.getByText("Not everything has loaded")).toBeVisible();
  expect(await orders(app)).toEqual([]);
});

it("sells another tablet to a tablet's line, not a phone", async () => {
  const app = await open({ ...theosUpgrade, subscriber: "5550100144", userDeviceSkuId: "1098S" });
  // The checked tablet shows that the list has loaded. Without this wait, the absence of the phone
  // would prove nothing.
  await expect.element(app.getByRole("radio", { name: "Slate 8" })).toBeChecked();
  expect(app.getByRole("radio", { name: "Lumo 12" }).elements()).toEqual([]);
});

it("orders once for two presses, and keeps the page while the order is under way", async () => {
  // The delay keeps the first order under way while the second press lands.
  const app = await open(theosUpgrade, { faults: [{ route: "POST /msapi/*/order", delayMs: 800 }] });
  await choose(app, "No thanks");
  // Takes the element itself, so that both clicks happen in one go. `app.getByRole(...).click()`
  // has to be awaited, and the second press could come after the page has moved on.
  const button = app.getByRole("button", { name: "Continue" }).element() as HTMLElement;
  button.click();
  button.click();
  await expect.poll(() => app.route().name).toBe("WirelessAddOnsFSPage");
  expect(await orders(app)).toHaveLength(1);
});

it("keeps the phone in trade for another one from the list, and orders what the page shows, also paid in full", async () => {
  const app = await open({ ...theosUpgrade, newDeviceSkuId: "6712A" });
  const price = app.getByTestId("price_AgnosticPdpPriceSummaryCard");
  await choose(app, /Trade in a Lumo 10/);
  await app.getByText("Yes, all of it").click();
  // The trade-in is worth $13.33 a month here: $35.10 less $13.33 is $21.77. Lumo 11 costs $23.00
  // a month, so with the same phone in trade it comes to $9.67.
  await expect.element(price).toHaveTextContent("$21.77");

  await choose(app, "Lumo 11");
  await expect.element(price).toHaveTextContent("$9.67");
  await choose(app, /Pay in full/);
  // Paid in full, the phone has no monthly part left, but the trade-in is still credited monthly.
  // That makes the price negative.
  await expect.element(price).toHaveTextContent("−$13.33");
  await goOn(app);
  await expect.poll(() => app.route().name).toBe("WirelessAddOnsFSPage");
  await expect.element(app.getByText("−$13.33").last()).toBeVisible();
  // The phone traded in goes along as a second item of the same order, after the phone that is
  // bought.
  expect(await orders(app)).toMatchObject([
    { itemsList: [{ productKey: "lumo-11" }, { itemType: "hardgoodtradein", offerId: "HYLA-LUMO-10-128" }] },
  ]);
  const { lines } = await app.control<{ lines: { items: object[] }[] }>("order");
  // In cents: $828.00 at once for the phone, which is 36 times $23.00, and the credit of $13.33 a
  // month as an item of its own.
  expect(lines[0]?.items).toMatchObject([{ nowCents: 82_800 }, { monthlyCents: -1333 }]);
});
