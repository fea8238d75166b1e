/*
 * Plays the purchase as a customer would, from the address to the site's payment page, on rendered
 * screens whose requests can be made to fail, wait or lack a field. Steps are taken through the
 * form, through links and through the refresh triggers that a closed site page sends. Results are
 * read from the visible text, the current route and the fiber session in the store. Prices serve
 * as a sign that the plans of an address are open, such as $65.00 for 88 Maple Row.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppSelector } from "@quarvel/core/store";
import { loginModule } from "@quarvel/frame/login/module";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { host } from "@quarvel/platform/host";
import {
  type Bench,
  comeBackAfter,
  holdRequests,
  loseConnection,
  renderScreen,
  untilQuiet,
} from "@quarvel/testing/screens";
import { describe, expect, it, vi } from "vitest";
import { fiberUserSessionInitialValues } from "./state";

const MAPLE_ROW = "GL4100";
const JUNIPER_COURT = "GL4101";
const MESA_DRIVE = "GL4105";
const OFFER = "GET /msapi/*fiber/offer*";

/**
 * Reads the store anew at each call, so an expectation after a step sees the session as that step
 * left it.
 */
const session = () => getAppSelector((state) => state.fiberUserSessionReducer);

/**
 * Sends the form but doesn't wait for the answer. Each test waits for what it expects, and one
 * holds the request back first.
 */
async function check(app: Bench, street: string, zip: string) {
  await app.getByRole("textbox", { name: "Street address" }).fill(street);
  await app.getByRole("textbox", { name: "ZIP code" }).fill(zip);
  await app.getByRole("button", { name: "Check address" }).click();
}

// A typed address has no id, so findFiberOffer can't go on without an answer and the 503 reaches
// the form.
it("keeps what was typed when the address cannot be checked or has no fiber, and after a step back", async () => {
  const app = await renderScreen("FiberOffer", { faults: [{ route: OFFER, status: 503 }] });
  const street = app.getByRole("textbox", { name: "Street address" });
  await check(app, "310 Mesa Drive", "74105");
  await expect.element(app.getByText(/couldn't check that address/)).toBeVisible();
  await app.haveFaults();
  // Sent again without filling anything in: the check can only succeed if the form kept both
  // fields.
  await app.getByRole("button", { name: "Check address" }).click();
  await expect.element(app.getByText("Velora is available")).toBeVisible();
  await expect.element(street).toHaveValue("310 Mesa Drive");

  await check(app, "88 Maple Row", "27608");
  await expect.element(app.getByText("$65.00")).toBeVisible();
  // A typed address opens the plans on top of the form, so a step back finds it still mounted. A
  // link's address would have replaced it.
  await app.getByRole("button", { name: "Back" }).click();
  await expect.element(street).toHaveValue("88 Maple Row");
});

describe("where nobody can say what there is at an address", () => {
  // Every lookup fails here while the connection holds, which is the case where an id alone is
  // enough to go on.
  const faults = [{ route: OFFER, status: 404 }];

  it("the plans of one with an id show, and lead on to the site where there is no fiber", async () => {
    const params = { addressId: MAPLE_ROW };
    // The site's page wants to know who comes.
    const app = await renderScreen("FiberOffer", { customer: "nell", params, faults });
    await expect.element(app.getByText("$65.00")).toBeVisible();
    // The second link arrives with the plans already open. Its lookup fails too, so the product
    // page opens by id, and its cards lead on to the site because Mesa Drive has no fiber.
    urlNavigationHandler.navigateToURI({ url: `native://fiber?addressId=${MESA_DRIVE}` });
    await vi.waitFor(() => expect(app.links().at(-1)?.url).toContain("/internet/fiber"));
  });

  // Without an id the failure stands, and the form offers the way to the site itself.
  it("one that was typed leads to the site's plans", async () => {
    const app = await renderScreen("FiberOffer", { faults });
    await check(app, "88 Maple Row", "27608");
    await app.getByRole("button", { name: "See plans on our site" }).click();
    await vi.waitFor(() => expect(app.links().at(-1)?.url).toContain("/internet/fiber"));
  });
});

it("a plan that a link names gives way to the customer's own choice, at further addresses too", async () => {
  // The params name a plan but no address. The form shows, yet the plan is already in the session
  // before anything is typed.
  const app = await renderScreen("FiberOffer", { params: { planId: "fiber-1000" } });
  await check(app, "88 Maple Row", "27608");
  await expect.element(app.getByText("$80.00")).toBeVisible();
  await app.getByRole("button", { name: "Fiber 300, $55 a month" }).click();
  await expect.element(app.getByText("$55.00")).toBeVisible();
  await app.getByRole("button", { name: "Back" }).click();
  // The params are still the same, so the link's plan isn't set again. The last expectation would
  // see $80.00 instead of $55.00 if it were.
  await check(app, "305 Beacon Hill", "27608");
  await expect.element(app.getByText(/in your part of Raleigh/)).toBeVisible();
  await expect.element(app.getByText("$55.00")).toBeVisible();
});

// With the flag off, the same link ends in the in-app browser instead of the native plans.
it.each([
  { flag: true, route: "FiberPdp" },
  { flag: false, route: "InAppBrowser" },
])("a link from outside opens the plans here or on the site: $flag", async ({ flag, route }) => {
  const app = await renderScreen("FiberOffer", { flags: { SVC_FIBER_DEEPLINK_ENABLED: flag } });
  const link = { url: `native://fiber?addressId=${MAPLE_ROW}`, isDeepLink: true };
  urlNavigationHandler.navigateToURI(link);
  await vi.waitFor(() => expect(app.route().name).toBe(route));
});

// The second case takes the cart's number out of the answer to adding the items, so the purchase
// has to be kept without it.
it.each([
  { cart: "a cart with a number", without: [] },
  { cart: "one without", without: ["cartId"] },
])(
  "keeps $cart after a look at the payment, and ends with its order: no page is left to order it from again",
  async ({ without }) => {
    const app = await renderScreen("FiberOffer", {
      customer: "nell",
      params: { addressId: MAPLE_ROW },
      faults: [{ route: "POST *fiber/add-items", without }],
    });
    // Earlier pages may still be mounted beneath the current one, so the last button of that name
    // is the one in front.
    const goOn = () => app.getByRole("button", { name: "Continue" }).last().click();
    await goOn();
    await expect.element(app.getByText("Monthly total")).toBeVisible();
    await goOn();
    await expect.element(app.getByRole("button", { name: "Check out" })).toBeVisible();
    // Closing the site's page announces it, whatever was done there.
    await realTimeUpdateService.invokeRefresh(UpdateTriggers.ORDER_OCCURRED);
    // The purchase must still be there after the announcement, so the test first lets all requests
    // end. Checked at once, a session that is cleared late would go unnoticed.
    await untilQuiet();
    expect(session()).toMatchObject({ serviceAddressId: MAPLE_ROW, selectedPlanId: "fiber-500" });
    expect(app.route().name).toBe("FiberCartSelfInstall");

    // The next announcement is the same as the one before. What differs is that an order now
    // exists, and only then may the purchase end.
    await app.control("order");
    await realTimeUpdateService.invokeRefresh(UpdateTriggers.ORDER_OCCURRED);
    // With the address gone from the session the whole flow leaves the navigation state, so the
    // page from before it is in front.
    await vi.waitFor(() => expect(app.route().name).toBe("Start"));
    expect(session()).toEqual(fiberUserSessionInitialValues);
  },
);

// The sign-in ends while the site's payment page is open. The browser has to close, but the
// checkout below it and the cart must stay.
it("keeps a purchase whose session has ended on the site's payment page", async () => {
  const params = { addressId: MAPLE_ROW };
  const app = await renderScreen("FiberOffer", { customer: "nell", params });
  await app.getByRole("button", { name: "Continue" }).last().click();
  await expect.element(app.getByText("Monthly total")).toBeVisible();
  await app.getByRole("button", { name: "Continue" }).last().click();
  await app.getByRole("button", { name: "Check out" }).last().click();
  await app.getByRole("button", { name: "Go to payment" }).click();
  await vi.waitFor(() => expect(app.route().name).toBe("InAppBrowser"));
  // The phone keeps this sign-in, as if it had been typed.
  await host.bridge.refresh(loginModule.getCredentials());
  await app.control("session-end");
  comeBackAfter(30);
  await expect.poll(() => app.route().name).not.toBe("InAppBrowser");
  // Leaving the browser may set off more requests, and the route and session are judged only after
  // them.
  await untilQuiet();
  expect(app.route().name).toBe("FiberCheckout");
  expect(session()).toMatchObject({ serviceAddressId: MAPLE_ROW, isInCart: true });
});

// Here neither a cart number nor the item count speaks for the purchase: the count says 0 though
// the items were added. An announcement without an order must still not clear it.
it("keeps a purchase after a look at the payment where the cart doesn't count home internet", async () => {
  const app = await renderScreen("FiberOffer", {
    customer: "nell",
    params: { addressId: MAPLE_ROW },
    faults: [
      { route: "POST *fiber/add-items", without: ["cartId"] },
      { route: `GET *${API_ROUTES.CART.azureCartMetaData}*`, body: { itemsCount: 0 } },
    ],
  });
  await app.getByRole("button", { name: "Continue" }).last().click();
  await expect.element(app.getByText("Monthly total")).toBeVisible();
  await app.getByRole("button", { name: "Continue" }).last().click();
  await expect.element(app.getByRole("button", { name: "Check out" })).toBeVisible();
  await realTimeUpdateService.invokeRefresh(UpdateTriggers.ORDER_OCCURRED);
  await untilQuiet();
  expect(session()).toMatchObject({ serviceAddressId: MAPLE_ROW, isInCart: true });
});

it("opens the plans once their address was checked and the customer is back", async () => {
  const app = await renderScreen("FiberOffer");
  // Held before the form is sent, so that the customer can be on another page when the answer
  // comes.
  const letGo = holdRequests("fiber/offer");
  await check(app, "88 Maple Row", "27608");
  rootNavigation.navigate("NotificationSettings");
  await vi.waitFor(() => expect(app.route().name).toMatch(/^Notification/));
  letGo();
  await untilQuiet();
  // The answer is there by now, but it must not pull the customer away from the settings.
  expect(app.route().name).toMatch(/^Notification/);
  rootNavigation.goBack();
  // The plans that waited open by themselves once the address page is in front again.
  await expect.element(app.getByText("$65.00")).toBeVisible();
});

// In the first case both lookups are still held when the second link comes. In the second, the
// first address is answered and its plans wait for the page to be in front.
it.each([
  { when: "while the first one is looked up", isWaiting: false },
  { when: "while the first one's plans wait for the customer", isWaiting: true },
])("shows the address of the last link that was opened $when", async ({ isWaiting }) => {
  const app = await renderScreen("FiberOffer");
  const follow = (id: string) =>
    urlNavigationHandler.navigateToURI({ url: `native://fiber?addressId=${id}` });
  const letGo = holdRequests("fiber/offer");
  follow(MAPLE_ROW);
  if (isWaiting) {
    rootNavigation.navigate("NotificationSettings");
    await vi.waitFor(() => expect(app.route().name).toMatch(/^Notification/));
    letGo();
    await untilQuiet();
  }
  // A new address gives the step a new key, so the first step is unmounted and its waiting plans
  // must not open.
  follow(JUNIPER_COURT);
  letGo();
  await expect.element(app.getByText("$65.00")).toBeVisible();
  // Gives a late answer for the first address the time to do harm: the session would then hold
  // GL4100 instead of GL4101.
  await untilQuiet();
  expect(session()).toMatchObject({ serviceAddressId: JUNIPER_COURT });
});

it("the next customer finds nothing of a purchase", async () => {
  const app = await renderScreen("FiberOffer", { customer: "nell", params: { addressId: MAPLE_ROW } });
  await expect.element(app.getByText("$65.00")).toBeVisible();
  await app.signOut();
  expect(session()).toEqual(fiberUserSessionInitialValues);
});

it("an address that a link brings can be checked again after a failure, without typing it", async () => {
  const app = await renderScreen("FiberOffer", { customer: "nell" });
  // Only a lost connection makes a link's address fail. With any other failure the id would be
  // enough to go on.
  const reconnect = loseConnection();
  urlNavigationHandler.navigateToURI({ url: `native://fiber?addressId=${MAPLE_ROW}` });
  await expect.element(app.getByText(/couldn't check that address/)).toBeVisible();
  reconnect();
  // Sends the link's id again; no form was shown in between.
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(app.getByText("$65.00")).toBeVisible();
});
