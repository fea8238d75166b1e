/*
 * Sends a customer back to a page already passed, has a choice changed or repeated there, and goes
 * on again. The steps go forward by Continue and back through the navigation history, then compare
 * the price or message on screen with `siteCart`, which reads the site's own cart page and not the
 * app's store. Faults on a route play lost answers, refusals and a cart that can't be read. They
 * are set right before the press they should hit, as an earlier request to the same route would
 * use them up.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, renderScreen, untilQuiet } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { siteCart } from "./siteCart";

const PLAN = "POST /msapi/*/wireless-plan-configuration/add-to-cart";
const PHONE = "POST */add-to-cart-direct";
const EXTRAS = "POST /msapi/*/wireless-add-ons/add-to-cart";
const UPGRADE = "POST *device-upgrade/order";
const CART = "GET /msapi/*/azure-cart-meta-data";
/**
 * Used up by the first request that matches, so a second press goes through. Alone it means that
 * the request never reached the site; with `arrives: true` the site has acted on it and only the
 * answer is lost.
 */
const GONE_ASTRAY = { status: 503, times: 1 };

/**
 * The last match is taken, as a page lower in the history may have a control of the same name.
 */
const press = (app: Bench, name: string) => app.getByRole("button", { name }).last().click();
const choose = (app: Bench, name: RegExp) => app.getByRole("radio", { name }).last().click();
const isOpen = (app: Bench, name: string) => expect.poll(() => app.route().name).toBe(name);
const shows = (app: Bench, words: string) => expect.element(app.getByText(words).last()).toBeVisible();

async function goOnTo(app: Bench, page: string) {
  await press(app, "Continue");
  await isOpen(app, page);
}

/**
 * Stops at the nearest page of that name, and at once if it is open already. With two of them in
 * the history, a plain `goBack` is needed in between to reach the lower one.
 */
async function goBackTo(app: Bench, page: string) {
  while (app.route().name !== page) {
    // Never for ever: a page that has left the history is not found.
    expect(rootNavigation.canGoBack()).toBe(true);
    rootNavigation.goBack();
  }
}

async function takePlan(app: Bench) {
  await app.getByText("Unlimited Extra", { exact: true }).last().click();
}

/**
 * Drops each purchase's heading, which `siteCart` lists first, and leaves what it holds.
 */
const itemsInCart = async () => (await siteCart()).map(({ names }) => names.slice(1));

/** On a new line, with its plan and Strivo in the cart. */
async function buyWithStrivo() {
  const params = { agnosticIntent: "AAL", newDeviceSkuId: "6712A" } as const;
  const app = await renderScreen("AgnosticPdp", { customer: "jane", params });
  await choose(app, /^No thanks/);
  await goOnTo(app, "WirelessPlanPageFS");
  await takePlan(app);
  await app.getByText("Add Strivo").click();
  await shows(app, "$107.10");
  await goOnTo(app, "WirelessAddOnsFSPage");
  return app;
}

// A lost answer isn't told to the customer, as the plan did arrive. Only the request that never
// arrived brings the message and needs another press. The cart must end up the same in all three
// rows.
it.each([
  { when: "the request is answered", faults: [], cart: ["Lumo 12", "Unlimited Extra"] },
  {
    when: "its answer is lost",
    faults: [{ route: PLAN, ...GONE_ASTRAY, arrives: true }],
    cart: ["Lumo 12", "Unlimited Extra"],
  },
  {
    when: "it never arrives",
    faults: [{ route: PLAN, ...GONE_ASTRAY }],
    isTold: true,
    cart: ["Lumo 12", "Unlimited Extra"],
  },
])("sells no Strivo that was declined, when $when", async ({ faults, isTold, cart }) => {
  const app = await buyWithStrivo();
  await goBackTo(app, "WirelessPlanPageFS");
  await choose(app, /^No thanks/);
  // The first plan request, with Strivo, has been answered by now, so a fault hits the one that
  // takes it off.
  await app.haveFaults(...faults);
  await press(app, "Continue");
  if (isTold) {
    await shows(app, "Something went wrong");
    await press(app, "close");
    await press(app, "Continue");
  }
  await isOpen(app, "WirelessAddOnsFSPage");
  // Strivo made up $7.00 of the earlier $107.10.
  await shows(app, "$100.10");
  expect(await itemsInCart()).toEqual([cart]);
});

it("keeps Strivo, protection and a case through another look at a new line's phone", async () => {
  const app = await buyWithStrivo();
  // The lookahead keeps "Device Protection Plus" from matching as well.
  await choose(app, /^Device Protection(?! Plus)/);
  await app.getByRole("checkbox", { name: /Clear case/ }).click();
  await goBackTo(app, "AgnosticPdp");
  await choose(app, /^Graphite/);
  await goOnTo(app, "WirelessPlanPageFS");
  await takePlan(app);
  await shows(app, "$107.10");
  await goOnTo(app, "WirelessAddOnsFSPage");
  // The plan page's $107.10 and $14.00 for what was ticked before, though nothing was ticked again
  // after the color changed.
  await shows(app, "$121.10");
  const all = ["Lumo 12", "Device Protection", "Clear case", "Unlimited Extra", "Quarvel Strivo"];
  // Sorted, so that the order in which the site lists things doesn't matter. The single outer
  // entry shows that the second color took the place of the first and didn't become another
  // purchase.
  expect((await itemsInCart()).map((names) => names.toSorted())).toEqual([all.toSorted()]);
});

/**
 * The subscriber decides what can change: the line ending in 0142 has protection already, so
 * declining it shows in the cart as "Device Protection ends", while the one ending in 0143 can add
 * it.
 */
const upgradeOf = (subscriber: string) => ({
  ...{ agnosticIntent: "UPGRADE" as const, isWirelessUser: true, subscriber, ban: "004417285" },
  ...{ newDeviceProductKey: "lumo-12", newDeviceSkuId: "6712A" },
});

/**
 * An upgrade goes from the phone straight to the add-ons, with no plan page between.
 */
async function upgrade(subscriber: string) {
  const app = await renderScreen("AgnosticPdp", { customer: "jane", params: upgradeOf(subscriber) });
  await choose(app, /^No thanks/);
  await goOnTo(app, "WirelessAddOnsFSPage");
  return app;
}

// Each price is awaited twice: before going back, so that the tick has been taken in, and after
// the color changed, to show that it came along.
it.each([
  {
    what: "protection and a case",
    subscriber: "5550100143",
    async tick(app: Bench) {
      await choose(app, /^Device Protection(?! Plus)/);
      await app.getByRole("checkbox", { name: /Clear case/ }).click();
    },
    price: "$49.10",
    cart: ["Lumo 12", "Device Protection", "Clear case"],
  },
  {
    what: "a case, though the answer to its order is lost",
    subscriber: "5550100143",
    tick: (app: Bench) => app.getByRole("checkbox", { name: /Clear case/ }).click(),
    price: "$29.00 today, plus tax",
    faults: [{ route: UPGRADE, ...GONE_ASTRAY, arrives: true }],
    cart: ["Lumo 12", "Clear case"],
  },
  {
    what: "the end of its protection",
    subscriber: "5550100142",
    tick: (app: Bench) => choose(app, /^No protection/),
    price: "$35.10",
    cart: ["Lumo 12", "Device Protection ends"],
  },
])("an upgrade in another color keeps $what", async ({ subscriber, tick, price, faults = [], cart }) => {
  const app = await upgrade(subscriber);
  await tick(app);
  await shows(app, price);
  await goBackTo(app, "AgnosticPdp");
  await choose(app, /^Graphite/);
  await app.haveFaults(...faults);
  await goOnTo(app, "WirelessAddOnsFSPage");
  await shows(app, price);
  expect(await itemsInCart()).toEqual([cart]);
});

it.each([
  {
    what: "a new line",
    params: { agnosticIntent: "AAL", newDeviceSkuId: "6712A" } as const,
    next: "WirelessPlanPageFS",
    add: PHONE,
  },
  { what: "an upgrade", params: upgradeOf("5550100143"), next: "WirelessAddOnsFSPage", add: UPGRADE },
])("says that $what in another color may not be in the cart, and what helps", async (row) => {
  const app = await renderScreen("AgnosticPdp", { customer: "jane", params: row.params });
  await choose(app, /^No thanks/);
  await goOnTo(app, row.next);
  await goBackTo(app, "AgnosticPdp");
  await choose(app, /^Graphite/);
  // The first color is in the cart already and this request fails, so the message can only say
  // that the cart may not hold the new one. The fault is then used up, and the same button leads
  // on.
  await app.haveFaults({ route: row.add, ...GONE_ASTRAY });
  await press(app, "Continue");
  await shows(app, "Your cart may not hold what you chose. Try again before you check out.");
  await goOnTo(app, row.next);
});

it("has for each of two upgrades what was ticked for its own line", async () => {
  const app = await upgrade("5550100143");
  await app.getByRole("checkbox", { name: /Clear case/ }).click();
  // Lies over the first upgrade's pages, so the history holds both flows under the same screen
  // names. Only the subscriber tells them apart.
  rootNavigation.push("AgnosticPdp", upgradeOf("5550100142"));
  await choose(app, /^No thanks/);
  await goOnTo(app, "WirelessAddOnsFSPage");
  await choose(app, /^No protection/);
  await goBackTo(app, "AgnosticPdp");
  // Leaves the second upgrade's phone page, where the call above stopped, so that the next one
  // finds the first upgrade's.
  rootNavigation.goBack();
  await goBackTo(app, "AgnosticPdp");
  await choose(app, /^Graphite/);
  await goOnTo(app, "WirelessAddOnsFSPage");
  await shows(app, "$29.00 today, plus tax");
  // The second upgrade was left by going back, so its declined protection isn't in the cart. The
  // first one's case went along when its phone was sent again.
  expect(await itemsInCart()).toEqual([["Lumo 12"], ["Lumo 12", "Clear case"]]);
});

it("says that the cart may hold other extras where they couldn't follow the phone", async () => {
  const app = await upgrade("5550100143");
  await app.getByRole("checkbox", { name: /Clear case/ }).click();
  await goBackTo(app, "AgnosticPdp");
  // Hits the extras alone: the phone's order goes through, so the next page still opens, with a
  // warning on it.
  await app.haveFaults({ route: EXTRAS, status: 400, times: 1 });
  await goOnTo(app, "WirelessAddOnsFSPage");
  await shows(app, "Check your cart");
  // It outlives the opening of its page.
  await press(app, "Close");
  await press(app, "Continue");
  await isOpen(app, "InAppBrowser");
  expect(await itemsInCart()).toEqual([["Lumo 12", "Clear case"]]);
});

it("keeps the page of an upgrade whose second order may have taken the first one's place", async () => {
  const app = await upgrade("5550100143");
  await app.getByRole("checkbox", { name: /Clear case/ }).click();
  await goBackTo(app, "AgnosticPdp");
  // Without `times` the cart stays unreadable until the faults are cleared, so looking there can't
  // settle the lost answer.
  await app.haveFaults({ route: UPGRADE, ...GONE_ASTRAY, arrives: true }, { route: CART, status: 503 });
  await press(app, "Continue");
  await shows(app, "Your cart may not hold what you chose. Try again before you check out.");
  // A next page that opened late would be missed if the route were checked right away.
  await untilQuiet();
  expect(app.route().name).toBe("AgnosticPdp");
  await app.haveFaults();
  await goOnTo(app, "WirelessAddOnsFSPage");
  expect(await itemsInCart()).toEqual([["Lumo 12", "Clear case"]]);
});

it("doesn't ask again for a case that was ticked and has sold out", async () => {
  const app = await upgrade("5550100143");
  await choose(app, /^Device Protection(?! Plus)/);
  await app.getByRole("checkbox", { name: /Clear case/ }).click();
  await goBackTo(app, "AgnosticPdp");
  // The refusal comes once, but accessories stay missing from every later answer.
  await app.haveFaults({ route: EXTRAS, status: 400, times: 1 }, { route: "*", without: ["accessories"] });
  await goOnTo(app, "WirelessAddOnsFSPage");
  // The case's $29.00 is no longer in the sum.
  await shows(app, "$0.00 today, plus tax");
  await goOnTo(app, "InAppBrowser");
  await goBackTo(app, "AgnosticPdp");
  await goOnTo(app, "WirelessAddOnsFSPage");
  await expect.poll(itemsInCart).toEqual([["Lumo 12", "Device Protection"]]);
});

it("tells of a phone that was only tried, and of another color nothing", async () => {
  const app = await renderScreen("AgnosticPdp", {
    customer: "jane",
    params: { agnosticIntent: "AAL", newDeviceSkuId: "6712A" },
  });
  await choose(app, /^No thanks/);
  await goOnTo(app, "WirelessPlanPageFS");
  await goBackTo(app, "AgnosticPdp");
  await app.openLink("/buy/upgrade/5550100143/6304T");
  await app.getByText("Theo").click();
  await choose(app, /^No thanks/);
  await expect.element(app.getByText("—", { exact: true })).not.toBeInTheDocument();
  await goOnTo(app, "WirelessAddOnsFSPage");
  await shows(app, "Your cart now holds 2 purchases");

  await goBackTo(app, "AgnosticPdp");
  await goOnTo(app, "WirelessAddOnsFSPage");
  // Awaited first, as the check for a missing message would also pass on a page that hasn't filled
  // yet.
  await shows(app, "Clear case");
  await expect.element(app.getByText("Your cart now holds 2 purchases")).not.toBeInTheDocument();
});
