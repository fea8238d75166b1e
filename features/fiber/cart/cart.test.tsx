import { getAppSelector } from "@quarvel/core/store";
import { type BroadbandCheckoutPageState, checkoutPageState } from "@quarvel/features/broadband/checkout";
import { selectCartItemsCount } from "@quarvel/features/cart";
import { leaveFlow } from "@quarvel/frame/navigation/headers/builders";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import {
  SkeletonPageProvider,
  useSkeletonUtils,
  useUpdateSkeletonState,
} from "@quarvel/frame/pages/skeleton-page/context";
import { type Bench, renderInApp, renderScreen, type Situation, untilQuiet } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import { page } from "vitest/browser";
import { FiberCheckoutBar } from "./FiberCheckoutBar";

const MAPLE_ROW = "GL4100";

/**
 * Pages beneath can hold a button of the same name, so the last match is pressed: the one on the
 * page on top.
 */
const press = (name: string | RegExp) => page.getByRole("button", { name }).last().click();

/**
 * Goes from the offer to the cart with one extra chosen. Faults apply from the first request,
 * while the lag is set before the first press. No plan is named, and the cart then holds Fiber
 * 500.
 */
async function openCart(
  extra = /^Home tech protection/,
  faults?: Situation["faults"],
  lagSeconds = 0,
): Promise<Bench> {
  const params = { addressId: MAPLE_ROW };
  const app = await renderScreen("FiberOffer", { customer: "nell", params, faults });
  await app.control("lag", { seconds: lagSeconds });
  await press("Continue");
  await expect.element(page.getByText("Monthly total")).toBeVisible();
  await press(extra);
  await press("Continue");
  await expect.element(page.getByRole("button", { name: "Check out" })).toBeVisible();
  return app;
}

it("a step back to another plan changes the purchase but keeps its extras, and one that left the cart is no longer shown", async () => {
  const app = await openCart();
  await expect.element(page.getByText(/^Fiber 500 for/)).toBeVisible();
  // One step leads from the cart to the extras, the second to the plans.
  rootNavigation.goBack();
  rootNavigation.goBack();
  await press("Fiber 300, $55 a month");
  await expect.element(page.getByText("$55.00").last()).toBeVisible();
  await press("Continue");
  // Fiber 300 for $55 plus the kept Home tech protection for $25.
  await expect.element(page.getByText("$80.00/mo.")).toBeVisible();
  await press("Continue");
  await expect.element(page.getByRole("button", { name: "Check out" })).toBeVisible();
  await expect.element(page.getByText(/^Fiber 300 for/)).toBeVisible();
  // Still one purchase: the new plan has replaced the old one instead of joining it.
  expect(getAppSelector(selectCartItemsCount)).toBe(1);

  // Empties the cart behind the app's back; the page learns of it only through the refresh that
  // follows.
  await app.control("cart", { itemsCount: 0 });
  await realTimeUpdateService.invokeRefresh(UpdateTriggers.CART_UPDATED);
  await expect.element(page.getByText(/There is nothing in your cart/)).toBeVisible();
  await expect.element(page.getByRole("button", { name: "Check out" })).not.toBeInTheDocument();
});

it("another address in the same flow takes the first one's place, and a flow begun anew buys for a second home", async () => {
  const app = await openCart();
  // Opens the offer for an address by a link and buys without pressing an extra. The wait for the
  // route keeps the first press from landing on the page that was open before.
  async function buyFor(addressId: string) {
    urlNavigationHandler.navigateToURI({ url: `native://fiber?addressId=${addressId}` });
    await vi.waitFor(() => expect(app.route().name).toBe("FiberPdp"));
    await press("Continue");
    await expect.element(page.getByText("Monthly total")).toBeVisible();
    await press("Continue");
    await expect.element(page.getByRole("button", { name: "Check out" })).toBeVisible();
  }
  await buyFor("GL4101");
  await expect.element(page.getByText("Your cart has the new address")).toBeVisible();
  expect(getAppSelector(selectCartItemsCount)).toBe(1);

  // Ending the flow is what separates the two cases: within it a new address replaces the
  // purchase, after it the next one is added, which makes two.
  leaveFlow();
  await vi.waitFor(() => expect(app.route().name).not.toMatch(/^Fiber/));
  await buyFor(MAPLE_ROW);
  await expect.element(page.getByText("Your cart now holds 2 purchases")).toBeVisible();
});

it("shows what was just added as soon as the cart knows of it", async () => {
  await openCart(undefined, undefined, 2);
  await expect.element(page.getByText(/^Fiber 500 for/)).toBeVisible();
});

it("an extra in the cart is still chosen when the same plan's extras are opened again", async () => {
  await openCart();
  rootNavigation.goBack();
  rootNavigation.goBack();
  // The extras page must be gone first. Otherwise the price below could be found on the old page,
  // and the test would pass without opening the extras again.
  await expect.element(page.getByText("Monthly total")).not.toBeInTheDocument();
  await press("Continue");
  // Fiber 500 for $65 plus the $25 extra, without pressing that extra a second time.
  await expect.element(page.getByText("$90.00/mo.")).toBeVisible();
});

it("an extra that was paid for costs nothing beside a plan that brings it", async () => {
  await openCart(/^Lumaro Pro/);
  rootNavigation.goBack();
  rootNavigation.goBack();
  await press("Fiber 1000, $80 a month");
  await expect.element(page.getByText("$80.00").last()).toBeVisible();
  await press("Continue");
  await expect.element(page.getByText("Monthly total")).toBeVisible();
  // Not the price of the plan alone, which the product page beneath shows too.
  await press(/^Home tech protection/);
  // Fiber 1000 for $80 plus Home tech protection for $25. Lumaro Pro, chosen earlier beside Fiber
  // 500, adds nothing.
  await expect.element(page.getByText("$105.00/mo.")).toBeVisible();
});

it("the checkout sends the equipment elsewhere, and leads to the site's payment", async () => {
  const app = await openCart();
  await press("Check out");
  await press("Change");
  await page.getByRole("textbox", { name: "Street address" }).fill("52 Juniper Court");
  await page.getByRole("textbox", { name: "ZIP code" }).fill("27608");
  await press("Deliver here");
  await expect.element(page.getByText("52 Juniper Court")).toBeVisible();
  await press("Go to payment");
  await vi.waitFor(() =>
    expect(app.links().at(-1)).toMatchObject({
      url: expect.stringMatching(/\/buy\/checkout$/),
      forceWeb: true,
    }),
  );
});

it("keeps an address that is being typed when a change of the cart is told of again, but no price of what has gone", async () => {
  const app = await openCart();
  await press("Check out");
  await press("Change");
  const street = page.getByRole("textbox", { name: "Street address" });
  await street.fill("52 Juniper");
  await realTimeUpdateService.announceAgain(UpdateTriggers.CART_UPDATED);
  // The field holds the typed text already, so checking at once would pass before the refresh had
  // a chance to clear it.
  await untilQuiet();
  await expect.element(street).toHaveValue("52 Juniper");

  await app.control("cart", { itemsCount: 0 });
  await realTimeUpdateService.announceAgain(UpdateTriggers.CART_UPDATED);
  await expect.element(page.getByText(/There is nothing in your cart/).last()).toBeVisible();
  await expect.element(page.getByText("$90.00")).not.toBeInTheDocument();
});

it("leads to the payment where a technician brings the equipment, and nothing is delivered", async () => {
  const app = await openCart();
  const serviceAddress = { name: "BROADBAND_CHECKOUT_SERVICE_ADDRESS_CARD", address: "88 Maple Row" };
  const price = { name: "FIBER_CHECKOUT_PRICE_CARD", checkoutUrl: "/buy/checkout" };
  // Set only after the cart is open, so the cards of the earlier pages come as usual. The checkout
  // then gets a service address and a price, but no card for a delivery address.
  await app.haveFaults({ route: "GET */cards-v2", body: { cards: [serviceAddress, price] } });
  await press("Check out");
  await press("Go to payment");
  await vi.waitFor(() => expect(app.links().at(-1)?.url).toMatch(/\/buy\/checkout$/));
  expect(page.getByText("Delivery address").elements()).toHaveLength(0);
});

it("leads from the plans to the payment with what the carrier has agreed to send alone", async () => {
  // Without these fields the app must use its own defaults: the button's label comes from the
  // cart's texts, and with no checkout link the bar opens the web view.
  const without = ["addonsPageName", "buttonText", "checkoutUrl"];
  const app = await openCart(undefined, [
    { route: "GET /msapi/*cards*", without },
    { route: "POST *fiber/add-items", without: ["cartPageName", "cartId"] },
  ]);
  await press("Check out");
  await press("Go to payment");
  await vi.waitFor(() => expect(app.route().name).toBe("InAppBrowser"));
});

it("has no way to the payment before both addresses are there, when a press would do nothing", async () => {
  function Address({ position }: { position: number }) {
    const update = useUpdateSkeletonState();
    // The bar reads its validity from the same page state, so these buttons act on it as real
    // address cards would.
    const { setCardValid } = useSkeletonUtils().getSkeletonState() as unknown as BroadbandCheckoutPageState;
    return (
      <button type="button" onClick={() => setCardValid(position, update)}>
        Address {position}
      </button>
    );
  }
  await renderInApp(
    <SkeletonPageProvider id="checkout" initialState={checkoutPageState({})}>
      <Address position={1} />
      <Address position={2} />
      <FiberCheckoutBar />
    </SkeletonPageProvider>,
  );
  await press("Address 1");
  // One address of two leaves the validity undefined, and the bar draws nothing.
  expect(page.getByRole("button", { name: "Go to payment" }).query()).toBeNull();
  await press("Address 2");
  await expect.element(page.getByRole("button", { name: "Go to payment" })).toBeVisible();
});
