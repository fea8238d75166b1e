import { API_EXPERIENCE, API_ROUTES, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import {
  acceptTerms,
  addCard,
  openVeloraAt,
  press,
  type VeloraSituation,
} from "@quarvel/features/wbb/testing";
import { NativeUrl } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import {
  type Bench,
  comeBackAfter,
  holdRequests,
  hurry,
  hurryUntil,
  takeOverTimers,
  untilQuiet,
} from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";

const { WBB } = QUERY_API_ROUTES;
const ORDER = `POST *${WBB.submitOrderV2}`;
const CART = `GET *${API_ROUTES.CART.azureCartMetaData}*`;

const thanks = (app: Bench) => app.getByRole("heading", { name: "Thank you for your order" });
const autopay = (app: Bench) => app.getByRole("checkbox", { name: "AutoPay and paperless billing" });
const orderButton = (app: Bench) => app.getByRole("button", { name: "Place order" });

async function openCheckout(situation?: VeloraSituation) {
  const app = await openVeloraAt("WbbConfiguration", situation);
  await press(app, "Continue");
  await expect.element(app.getByRole("heading", { name: "Review your order" })).toBeVisible();
  return app;
}

async function readyToOrder(cardNumber?: string, situation?: VeloraSituation) {
  const app = await openCheckout(situation);
  await addCard(app, cardNumber);
  await expect.element(app.getByText("My card")).toBeVisible();
  await acceptTerms(app);
  return app;
}

it("orders once, however often it is pressed, and leads out of the flow", async () => {
  const app = await readyToOrder();
  const button = (await orderButton(app).findElement()) as HTMLElement;
  button.click();
  button.click();
  await expect.element(thanks(app)).toBeVisible();
  await expect.element(app.getByText("jane@example.com")).toBeVisible();
  await expect.element(app.getByText("15 Maple Creek Road, Wimberley, TX 78676")).toBeVisible();
  expect(await app.journal(WBB.submitOrderV2)).toHaveLength(1);
  rootNavigation.goBack();
  await vi.waitFor(() => expect(app.route().name).toBe("Start"));
});

it("orders with what the feed and the cart say alone, also by a card whose number the answer leaves out", async () => {
  const faults = [
    { route: `GET *${WBB.checkout}*`, status: 404 },
    { route: `GET *${WBB.autopayPrices}*`, status: 404 },
    { route: `POST *${API_ROUTES.PAYMENTS.addPaymentMethod}`, without: ["paymentMethodId"] },
  ];
  const app = await openCheckout({ faults });
  await expect.element(app.getByText("15 Maple Creek Road").last()).toBeVisible();
  await expect.element(app.getByText("$70.00", { exact: true }).last()).toBeVisible();
  await addCard(app);
  await expect.element(app.getByText("My card")).toBeVisible();
  await acceptTerms(app);
  await press(app, "Place order");
  await expect.element(thanks(app)).toBeVisible();
});

it("opens what was just put into the cart while the cart doesn't know of it yet, and then brings its price", async () => {
  const app = await openVeloraAt("WbbConfiguration");
  await app.control("lag", { seconds: 60 });
  takeOverTimers();
  await press(app, "Continue");
  await expect.element(app.getByRole("heading", { name: "Review your order" })).toBeVisible();
  await untilQuiet();
  await app.moveClock(60_000);
  await hurryUntil(() => app.getByText("−$10.00").elements().length);
});

it("keeps the form and its ticks though the cart lags for longer than anybody reckons with", async () => {
  const app = await openVeloraAt("WbbConfiguration");
  await app.control("lag", { seconds: 600 });
  takeOverTimers();
  await press(app, "Continue");
  await acceptTerms(app);
  await hurry(130_000);
  await untilQuiet();
  expect(app.getByRole("checkbox", { checked: true }).elements()).toHaveLength(4);
});

it("takes an order also while a change of the cart is told of again", async () => {
  const app = await readyToOrder();
  onTestFinished(holdRequests(WBB.checkout));
  await realTimeUpdateService.announceAgain(UpdateTriggers.CART_UPDATED);
  await press(app, "Place order");
  await expect.element(thanks(app)).toBeVisible();
});

it("knows by the empty cart that an order was placed whose answer was lost", async () => {
  const app = await readyToOrder();
  await app.haveFaults({ route: ORDER, status: 503, arrives: true });
  await press(app, "Place order");
  await expect.element(thanks(app)).toBeVisible();
});

it("takes no order for placed because of a cart that was empty before: it doesn't count Velora", async () => {
  const emptyCart = { route: CART, body: { itemsCount: 0 } };
  const app = await readyToOrder(undefined, { faults: [emptyCart] });
  await app.haveFaults({ route: ORDER, status: 503 }, emptyCart);
  await press(app, "Place order");
  await expect.element(app.getByText("Your order may have gone through")).toBeVisible();
});

it("takes no order for placed because the cart is empty in a session that has ended", async () => {
  const app = await readyToOrder();
  await app.control("session-end");
  await app.haveFaults(
    { route: ORDER, status: 503 },
    { route: `GET ${API_ROUTES.GENERAL.refresh}`, status: 503 },
  );
  await press(app, "Place order");
  await expect.element(app.getByText("Your order may have gone through")).toBeVisible();
});

it("asks for the price anew after a return, tells a new total, and keeps what was agreed to", async () => {
  const app = await readyToOrder();
  await app.haveFaults({ route: `GET *${WBB.autopayPrices}*`, body: { finalPrice: { value: 64 } } });
  comeBackAfter(20);
  await expect.element(app.getByText("The total has changed since you opened this page.")).toBeVisible();
  await expect.element(app.getByText("$64.00", { exact: true }).last()).toBeVisible();

  await app.haveFaults({ route: `GET *${API_EXPERIENCE}*`, status: 503 });
  comeBackAfter(40);
  await untilQuiet();
  await expect.element(app.getByText("$64.00", { exact: true }).last()).toBeVisible();
  await expect.element(app.getByText("Included with Velora")).toBeInTheDocument();
  // Between a failed request and its repetition all is quiet, too.
  await expect.element(orderButton(app)).not.toHaveAttribute("aria-busy", "true");
  await app.haveFaults();
  await press(app, "Place order");
  await expect.element(thanks(app)).toBeVisible();
});

it("forgets the cart of an order that was refused because it is gone, and opens the offer anew", async () => {
  const app = await readyToOrder();
  await app.haveFaults(
    { route: ORDER, status: 410 },
    { route: `GET *${WBB.checkout}*`, status: 404 },
    { route: `GET *${WBB.autopayPrices}*`, status: 404 },
  );
  await press(app, "Place order");
  await expect.element(app.getByText("We couldn't find this in your cart")).toBeVisible();
  await press(app, "See the offer");
  await expect.poll(() => app.journal(WBB.feedAndEligibility)).toHaveLength(2);
  await expect.poll(() => app.route().name).toBe("WbbHome");
});

it("keeps the cart of an order that was refused for a reason of its own, until the checkout has none, either", async () => {
  const app = await readyToOrder();
  await app.haveFaults(
    { route: ORDER, status: 409, body: { errorTitle: "Your card was declined" } },
    { route: `GET *${WBB.checkout}*`, status: 404 },
  );
  await press(app, "Place order");
  await expect.element(app.getByText("Your card was declined")).toBeVisible();
  await untilQuiet();
  expect(app.getByRole("checkbox", { checked: true }).elements()).toHaveLength(4);

  await app.haveFaults();
  await app.control("cart", { itemsCount: 0 });
  await press(app, "Place order");
  await expect.element(app.getByText("We couldn't find this in your cart")).toBeVisible();
});

it("remembers an order that may have been placed for whoever leaves the checkout and orders anew", async () => {
  const app = await readyToOrder();
  await app.haveFaults({ route: ORDER, status: 503 });
  await press(app, "Place order");
  await expect.element(app.getByText("Your order may have gone through")).toBeVisible();
  rootNavigation.goBack();
  await press(app, "Continue");
  await expect.element(app.getByText("Look at your orders before you order it again.")).toBeVisible();
  await expect.element(app.getByRole("link", { name: "See your orders" })).toBeVisible();

  rootNavigation.goBack();
  await app.haveFaults({ route: `GET *${WBB.checkout}*`, status: 409 });
  await press(app, "Continue");
  await expect.element(app.getByText(/^It has left your cart/)).toBeVisible();
  await press(app, "See your orders");
  await vi.waitFor(() => expect(app.links().at(-1)?.url).toContain("/acctmgmt/orders"));
});

it("tells whoever orders anew that the first order was placed", async () => {
  const app = await readyToOrder();
  await app.haveFaults({ route: ORDER, status: 503, arrives: true }, { route: CART, status: 503 });
  await press(app, "Place order");
  await expect.element(app.getByText("Your order may have gone through")).toBeVisible();
  rootNavigation.goBack();
  await press(app, "Continue");
  await expect.element(app.getByText("You already have Velora there")).toBeVisible();
});

it("says that an order may have arrived, and another press finds the same one", async () => {
  const app = await readyToOrder();
  const noCart = { route: CART, status: 503 };
  await app.haveFaults({ route: ORDER, status: 503, arrives: true }, noCart);
  await press(app, "Place order");
  await expect.element(app.getByText("Your order may have gone through")).toBeVisible();
  await app.haveFaults({ route: ORDER, status: 409 }, noCart);
  await press(app, "Place order");
  await expect.element(app.getByText(/^It has left your cart/)).toBeVisible();
  await app.haveFaults();
  await press(app, "Place order");
  await expect.element(thanks(app)).toBeVisible();
  const sent = await app.journal(WBB.submitOrderV2);
  expect(new Set(sent.map(({ body }) => JSON.stringify(body))).size).toBe(1);
});

it("names no payment where the first try may count, which was to be paid otherwise", async () => {
  const app = await readyToOrder();
  await app.haveFaults({ route: ORDER, status: 503, arrives: true }, { route: CART, status: 503 });
  await press(app, "Place order");
  await expect.element(app.getByText("Your order may have gone through")).toBeVisible();
  await app.haveFaults();
  await autopay(app).click();
  await press(app, "Place order");
  await expect.element(thanks(app)).toBeVisible();
  await expect.element(app.getByText(/^Your first try may be the one that counts/)).toBeVisible();
  await expect.element(app.getByText(/My card|\$/)).not.toBeInTheDocument();
});

it("tells a refusal also while an earlier try is open, and what to look at first", async () => {
  const app = await readyToOrder();
  await app.haveFaults({ route: ORDER, status: 504 }, { route: CART, status: 504 });
  await press(app, "Place order");
  await expect.element(app.getByText("Your order may have gone through")).toBeVisible();
  const body = { errorTitle: "Your card was declined", errorMessage: "Try another one." };
  await app.haveFaults({ route: ORDER, status: 402, body });
  await autopay(app).click();
  await press(app, "Place order");
  await expect.element(app.getByText("Your card was declined")).toBeVisible();
  await expect
    .element(app.getByText(/^Try another one\. But your first try may have gone through/))
    .toBeVisible();

  // What was refused casts no doubt on how the order is paid.
  await app.haveFaults();
  await autopay(app).click();
  await press(app, "Place order");
  await expect.element(thanks(app)).toBeVisible();
  expect(app.getByText(/^Your first try may be the one that counts/).elements()).toEqual([]);
});

it("shows nothing of the former cart once nobody knows what it holds", async () => {
  const app = await openCheckout();
  rootNavigation.goBack();
  await app.getByRole("radio", { name: "No booster" }).click();
  await app.haveFaults(
    { route: `POST *${WBB.addItemsV3}`, status: 504, arrives: true },
    { route: `GET *${WBB.checkout}*`, status: 503 },
  );
  await press(app, "Continue");
  await expect.element(app.getByRole("button", { name: "Go to Cart" })).toBeVisible();
  await app.openLink(`${NativeUrl.VELORA}?addressId=GL4107&step=checkout`);
  await expect.element(app.getByText("We couldn't load your order")).toBeVisible();
});

it("offers another try when the cart's link meets a service that is down", async () => {
  const app = await openVeloraAt("WbbCheckout", {
    customer: "jane",
    faults: [{ route: `GET *${WBB.checkout}*`, status: 503 }],
  });
  await expect.element(app.getByRole("button", { name: "Try again" })).toBeVisible();
});

it("keeps all that was entered when the card is declined", async () => {
  const app = await readyToOrder("4000000000000002");
  await press(app, "Place order");
  await expect.element(app.getByText("Your card was declined")).toBeVisible();
  expect(app.getByRole("checkbox", { checked: true }).elements()).toHaveLength(4);
  await expect.element(app.getByText("My card")).toBeVisible();
});

it("says what is missing, and takes terms that did not load for accepted by nobody", async () => {
  const faults = [{ route: `POST *${WBB.wbbOffer}`, without: ["termsAndConditionsAgreements"] }];
  const app = await openCheckout({ customer: "wes", addressId: "GL4110", faults });
  await expect.element(app.getByText(/^Upgrade your DSL at/)).toBeVisible();
  await press(app, "Place order");
  await expect.element(app.getByText("Please accept the terms.")).toBeVisible();
  expect(await app.journal(WBB.submitOrderV2)).toEqual([]);
  await app.haveFaults();
  await app.getByRole("link", { name: "Try again" }).click();
  await expect.element(app.getByRole("checkbox", { name: /Consumer Service Agreement/ })).toBeVisible();
});

it("takes for accepted only what was ticked, in the text that was shown, also where terms come without one", async () => {
  const app = await openCheckout();
  const agreement = app.getByRole("checkbox", { name: /Consumer Service Agreement/ });
  await app.getByRole("link", { name: "Consumer Service Agreement" }).click();
  await expect.element(app.getByRole("button", { name: "I agree" })).toBeVisible();
  await app.haveFaults({ route: `POST *${WBB.wbbOffer}`, without: ["html"] });
  comeBackAfter(20);
  await untilQuiet();
  await press(app, "I agree");
  await expect.element(app.getByRole("button", { name: "I agree" })).not.toBeInTheDocument();
  await expect.element(autopay(app)).toBeChecked();
  expect(app.getByRole("checkbox", { checked: true }).elements()).toHaveLength(1);

  await agreement.click();
  await expect.element(agreement).toBeChecked();
  await agreement.click();
  await expect.element(agreement).not.toBeChecked();
});

it("shows what it costs without autopay, whose terms then don't hold", async () => {
  const app = await openCheckout();
  await expect.element(app.getByText("−$10.00").first()).toBeVisible();
  await autopay(app).click();
  await expect.element(app.getByText("−$10.00")).not.toBeInTheDocument();
  expect(app.getByRole("checkbox").elements()).toHaveLength(2);
});

it("orders with the card and without the autopay that were chosen before a step back", async () => {
  const app = await openCheckout({ customer: "wes", addressId: "GL4110" });
  await press(app, /My Visa/);
  await addCard(app);
  await expect.element(app.getByText("My card")).toBeVisible();
  await autopay(app).click();

  rootNavigation.goBack();
  await press(app, "Continue");
  await expect.element(autopay(app)).not.toBeChecked();
  await app.getByRole("checkbox", { name: /Consumer Service Agreement/ }).click();
  await press(app, "Place order");
  await expect.element(thanks(app)).toBeVisible();
  await expect.element(app.getByText("My card")).toBeVisible();
  expect(app.getByText("−$10.00").elements()).toEqual([]);
  expect(await app.journal(WBB.submitOrderV2)).toMatchObject([{ body: { isAutopay: false } }]);
});

it("keeps what was accepted while the details of the security are open, and sends to another address", async () => {
  const app = await openCheckout();
  await acceptTerms(app);
  await press(app, /^Vexlon security/);
  await vi.waitFor(() => expect(app.route().name).toBe("BasicVexlonDetails"));
  await app.getByRole("button", { name: "Back" }).last().click();
  await vi.waitFor(() => expect(app.route().name).toBe("WbbCheckout"));
  expect(app.getByRole("checkbox", { checked: true }).elements()).toHaveLength(4);

  await app.control("lag", { seconds: 60 });
  await press(app, "Change");
  await app.getByRole("textbox", { name: "Street address" }).fill("1418 Alder Lane");
  await app.getByRole("textbox", { name: "ZIP code" }).fill("78704");
  await press(app, "Deliver here");
  await expect.element(app.getByText("Austin, TX 78704")).toBeVisible();
  comeBackAfter(20);
  await untilQuiet();
  await expect.element(app.getByText("Austin, TX 78704")).toBeVisible();

  await app.control("lag", { seconds: 0 });
  await app.haveFaults({ route: `GET *${WBB.checkout}*`, status: 404 });
  rootNavigation.goBack();
  await press(app, "Continue");
  await expect.element(app.getByText("Austin, TX 78704")).toBeVisible();

  await app.haveFaults({ route: "POST *delivery-address*", status: 503, arrives: true });
  await press(app, "Change");
  await app.getByRole("textbox", { name: "Street address" }).fill("1418 Alder Lane");
  await app.getByRole("textbox", { name: "ZIP code" }).fill("78704");
  await press(app, "Deliver here");
  await expect.element(app.getByText("The address may have changed")).toBeVisible();
  await expect.element(app.getByText("We don't know where to send it")).toBeInTheDocument();
  await app.haveFaults();
  comeBackAfter(20);
  await expect.element(app.getByText("We don't know where to send it")).not.toBeInTheDocument();
});
