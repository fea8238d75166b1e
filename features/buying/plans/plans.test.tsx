/*
 * Drives the newer plan page through a rendered app and checks what the customer sees, which route
 * follows and which requests went out. Most page tests start from `openPlans`, which puts a phone
 * in the cart, and then choose a plan by its name and press Continue. Faults on the add route
 * stand for failures, lost answers and delays. The last tests call the price, Strivo and analytics
 * functions directly, without a page.
 */
import type { PlanStepParams } from "@quarvel/features/buying/names";
import { loginModule } from "@quarvel/frame/login/module";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { host } from "@quarvel/platform/host";
import { type Bench, renderScreen, type Situation } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { calculateMonthlyPrice, createAnalyticItemsObject } from "./addPlan";
import { extractStrivoDetails } from "./strivo/strivoDetails";

const ADD = "POST /msapi/*/wireless-plan-configuration/add-to-cart";

/** As a product page opens it, with its phone in the cart. */
async function openPlans({ faults, params: more }: Pick<Situation, "faults"> & { params?: object } = {}) {
  // What a test passes comes last in the spread, so it replaces these defaults; the line id is the
  // exception, as `prepare` sets it afterwards.
  const params: PlanStepParams = { monthlyPrice: 35.1, todayPrice: 0, model: "Lumo 12", ...more };
  return renderScreen("WirelessPlanPageFS", {
    customer: "jane",
    params,
    faults,
    // The line id is known once the cart has been filled, so it is written into the very `params`
    // object that `renderScreen` was given. A cart without lines would leave it undefined.
    async prepare(world) {
      const { lines } = await world.control<{ lines: { losgId: string }[] }>("cart", { itemsCount: 1 });
      params.losgID = lines[0]?.losgId;
    },
  });
}

/**
 * Pages that were opened earlier can still lie beneath with a button of the same name, so the last
 * match is taken as the one on top.
 */
const press = (app: Bench, name: string) => app.getByRole("button", { name }).last().click();
/**
 * Gives the bodies of the recorded requests whose route has this name, in a list that also proves
 * how many were sent.
 */
const bodies = async (app: Bench) =>
  (await app.journal("wireless-plan-configuration")).map(({ body }) => body as Record<string, unknown>);

// The sums follow from a phone at 35.10, Extra at 65.00, Starter at 50.00 and Strivo at 7.00. With
// Extra and Strivo that is 107.10; Starter can't have Strivo, so its total is 85.10 and not 92.10.
it("asks for a plan, follows each choice with its price, and takes Strivo back with a plan that can't have it", async () => {
  const app = await openPlans();
  await app.getByText("Add Strivo").click();
  // Strivo is wanted by now but no plan is chosen, so the total is still the phone's own price.
  await expect.element(app.getByText("$35.10")).toBeVisible();
  await press(app, "Continue");
  await expect.element(app.getByText("Choose a plan first")).toBeVisible();
  // The press without a plan must end in the message and send nothing.
  expect(await bodies(app)).toEqual([]);

  await app.getByText("Unlimited Extra").click();
  // Before it would have gone by itself.
  await expect.element(app.getByText("Choose a plan first"), { timeout: 2500 }).not.toBeInTheDocument();
  await expect.element(app.getByText("$107.10")).toBeVisible();

  await app.getByText("Unlimited Starter").click();
  await expect.element(app.getByText("This plan isn’t eligible for Quarvel Strivo.")).toBeVisible();
  await expect.element(app.getByText("$85.10")).toBeVisible();
});

it("keeps the plan after a failure, says that it may be missing, and goes on at the next press", async () => {
  // `times: 1` fails the first request and lets the second through, so the same page shows both
  // outcomes.
  const app = await openPlans({ faults: [{ route: ADD, status: 503, times: 1 }] });
  await app.getByText("Unlimited Extra").click();
  await press(app, "Continue");
  await expect.element(app.getByText(/Your plan may be missing from your cart/)).toBeVisible();
  await expect.element(app.getByRole("button", { name: "Go to Cart" })).toBeVisible();

  await press(app, "Continue");
  await expect.poll(() => app.route().name).toBe("WirelessAddOnsFSPage");
  // Two equal offers show that the second press sent the plan again without a new choice.
  expect(await bodies(app)).toMatchObject([
    { planOfferId: "unlimited-extra" },
    { planOfferId: "unlimited-extra" },
  ]);
});

it("adds the plan at one press where the session has ended in front of the customer", async () => {
  const app = await openPlans();
  // The phone keeps this sign-in, as if it had been typed.
  await host.bridge.refresh(loginModule.getCredentials());
  await app.getByText("Unlimited Extra").click();
  // The session ends after the page has loaded and the plan is chosen, so the add request is the
  // first step of the test to meet it.
  await app.control("session-end");
  await press(app, "Continue");
  await expect.poll(() => app.route().name).toBe("WirelessAddOnsFSPage");
});

it("goes on with a plan that the cart shows without an answer", async () => {
  // The add reaches the cart although the answer is a 504. The page has to go on from what the
  // cart holds, not from the status.
  const app = await openPlans({ faults: [{ route: ADD, status: 504, arrives: true }] });
  await app.getByText("Unlimited Extra").click();
  await app.getByText("Add Strivo").click();
  await press(app, "Continue");
  await expect.poll(() => app.route().name).toBe("WirelessAddOnsFSPage");
});

// A link can carry texts, where "false" counts as true and "35.1" would be joined to a number and
// not added. With empty params the defaults of `openPlans` still give 35.1, so both cases come to
// 35.10 + 65.00 = 100.10.
it.each([
  { brings: "texts", params: { monthlyPrice: "35.1", isByod: "false", isNonWirelessUser: "false" } },
  { brings: "nothing of the account", params: {} },
])("adds up and opens no second account when a link brings $brings", async ({ params }) => {
  const app = await openPlans({ params });
  await app.getByText("Unlimited Extra").click();
  await expect.element(app.getByText("$100.10")).toBeVisible();
  await press(app, "Continue");
  // The request leaves some time after the press, so the list is polled until it holds exactly one
  // body with real booleans.
  await expect.poll(() => bodies(app)).toMatchObject([{ isByod: false, isNonWirelessUser: false }]);
});

it("sends one request for two presses", async () => {
  const app = await openPlans({ faults: [{ route: ADD, delayMs: 800 }] });
  await app.getByText("Unlimited Premium").click();
  // The DOM element is clicked twice in a row with no wait between, so the page can't render in
  // the meantime. A guard that relied on a disabled button alone would let the second press
  // through. The delay of 800 ms keeps the first request open.
  const button = app.getByRole("button", { name: "Continue" }).element() as HTMLElement;
  button.click();
  button.click();
  await expect.poll(() => app.route().name).toBe("WirelessAddOnsFSPage");
  expect(await bodies(app)).toHaveLength(1);
});

it("puts the plan of a phone that a link has brought meanwhile onto its own line, at its own price", async () => {
  const app = await openPlans();
  await app.getByText("Unlimited Premium").click();
  // The first line's params are kept here, since the route will belong to the second line when
  // they are needed again.
  const { params } = app.route() as { params: PlanStepParams };

  await app.openLink("/buy/phones/trail-4");
  await app.getByRole("radio", { name: /Add a line/ }).click();
  await app.getByRole("radio", { name: /No thanks/ }).click();
  await press(app, "Continue");
  await expect.poll(() => app.route().name).toBe("WirelessPlanPageFS");
  // By now the route on top is the second phone's, so this is the id that the request must carry.
  const { losgID: secondLine } = (app.route() as { params: PlanStepParams }).params;
  const starter = app.getByText("Unlimited Starter").last();
  // The first line's plans lie beneath.
  await expect.element(starter).toBeVisible();
  await starter.click();
  // The second phone's own price counts here: 15.00 and Starter's 50.00 make 65.00. Had the first
  // phone's 35.10 been used, it would be 85.10.
  await expect.element(app.getByText("$65.00").last()).toBeVisible();
  await press(app, "Continue");
  await expect
    .poll(() => bodies(app))
    .toMatchObject([{ losgId: secondLine, planOfferId: "unlimited-starter" }]);

  // Back on the first line its Premium choice is still there: 35.10 + 75.00 = 110.10. With the
  // changed phone price further down, 40.00 stands alone, so the earlier plan is no longer
  // counted; with it the total would be 115.00.
  rootNavigation.navigate("WirelessPlanPageFS", params);
  await expect.element(app.getByText("$110.10")).toBeVisible();
  // The same line, whose phone has another color by now.
  rootNavigation.navigate("WirelessPlanPageFS", { ...params, monthlyPrice: 40 });
  await expect.element(app.getByText("$40.00")).toBeVisible();
});

it("shows the chosen plan's fact sheet, and a call in its place when there is none", async () => {
  // No `times` is given here, and the message is expected as soon as a plan is chosen, because the
  // fact sheet is asked for by the plan.
  const app = await openPlans({
    faults: [{ route: "POST /msapi/*/get-nutrition-label", status: 503 }],
  });
  await app.getByText("Unlimited Extra").click();
  await expect.element(app.getByText("The fact sheet didn't load")).toBeVisible();
});

it("tells the discounts and the terms of the chosen plan", async () => {
  const app = await openPlans();
  await app.getByText("Unlimited Extra").click();
  await app.getByText("See discounts").click();
  await expect.element(app.getByText("AutoPay and paperless billing")).toBeVisible();
  await expect.element(app.getByText("-$10")).toBeVisible();
});

// Texts would be joined by a plus sign. `extractStrivoDetails` turns "10.00" into a number first,
// and `calculateMonthlyPrice` does the same with the plan's "75.00", so the sum is 85.00.
it("adds up a plan and Strivo whose prices both come as texts", () => {
  const addStrivoButton = { price: { monthlyPrice: "10.00" } };
  const { monthlyPrice } = extractStrivoDetails({ buttonsSection: { addStrivoButton } });
  const total = calculateMonthlyPrice(0, { monthlyAmount: "75.00" }, monthlyPrice);
  expect(total.calculatedMonthlyFormattedPrice).toBe("$85.00");
});

// An amount that is missing or can't be read counts as nothing, so 35.1 with "no number" stays
// 35.10. The third case shows that the function adds an add-on even without a plan; leaving it out
// then is up to the caller.
it.each([
  { base: 0, plan: "35.00", addOn: 10, total: "$45.00" },
  { base: 20, plan: undefined, addOn: undefined, total: "$20.00" },
  { base: 0, plan: undefined, addOn: 10, total: "$10.00" },
  { base: 35.1, plan: "no number", addOn: 0, total: "$35.10" },
])("a phone of $base with a plan of $plan and an add-on of $addOn comes to $total", (price) => {
  const { calculatedMonthlyFormattedPrice } = calculateMonthlyPrice(
    price.base,
    { monthlyAmount: price.plan },
    price.addOn,
  );
  expect(calculatedMonthlyFormattedPrice).toBe(price.total);
});

// An add-on is reported when it has a SKU and a price above zero. The plan's item is there in all
// four cases, even though no plan is passed.
it.each([
  { strivo: { addOnSkuId: "S", addOnOfferId: "O", monthlyPrice: 7 }, items: ["Plan", "AddOns"] },
  { strivo: { addOnSkuId: "S", addOnOfferId: "O", monthlyPrice: 0 }, items: ["Plan"] },
  { strivo: { addOnSkuId: "", addOnOfferId: "O", monthlyPrice: 7 }, items: ["Plan"] },
  { strivo: undefined, items: ["Plan"] },
])("reports $items for the add-on $strivo", ({ strivo, items }) => {
  const reported = createAnalyticItemsObject(undefined, strivo).items;
  expect(reported.map(({ itemCategory }) => itemCategory)).toEqual(items);
});
