/*
 * Drives the extras page as a customer would, from the product page through choices to the cart,
 * and checks totals, the cart's count and the screen reached. Most tests start with `openAddOns`,
 * which leaves the app on the extras page with its total shown; `goOn` then presses Continue, and
 * `total` waits for an amount. Faults and controls set through the app make the service refuse,
 * lag or run out of a plan. The later tests render single cards in a page context, so that odd
 * records can be tried in both looks.
 */
import { getAppSelector, store } from "@quarvel/core/store";
import { selectCartItemsCount } from "@quarvel/features/cart";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { SkeletonPageProvider } from "@quarvel/frame/pages/skeleton-page/context";
import { type Bench, holdRequests, renderInApp, renderScreen, untilQuiet } from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";
import { FiberAddonsCostSummaryCard } from "./cost/FiberAddonsCostSummaryCard";
import { FiberAddonsExtendersCardWrapper } from "./FiberAddonsCardWrapper";
import type { FiberAddonRecord, FiberAddonsCostRecord } from "./records";

const MAPLE_ROW = "GL4100";
const ORCHARD_CLOSE = "GL4114";
/**
 * Method and path of the request that puts plan and extras into the cart; the faults below are
 * tied to it.
 */
const ADD_ITEMS = "POST *fiber/add-items";

/**
 * Pages beneath may have a Continue button as well, so the last one is pressed.
 */
const goOn = (app: Bench) => app.getByRole("button", { name: "Continue" }).last().click();
// The product page beneath has a price of its own.
const total = (app: Bench, amount: string) => expect.element(app.getByText(amount).last()).toBeVisible();

async function openAddOns(
  planId: string,
  { addressId = MAPLE_ROW, ...options }: Parameters<typeof renderScreen>[1] & { addressId?: string } = {},
) {
  // `params` stands after the options here, so address and plan come from the arguments alone.
  const app = await renderScreen("FiberOffer", {
    customer: "nell",
    ...options,
    params: { addressId, planId },
  });
  await app.getByRole("button", { name: "Continue" }).click();
  // The total marks the page as loaded; a test may press its buttons from here on.
  await expect.element(app.getByText("Monthly total")).toBeVisible();
  return app;
}

it("the total follows each choice, which the extra's details leave alone", async () => {
  const app = await openAddOns("fiber-500");
  await total(app, "$65.00/mo.");
  const extender = app.getByRole("button", { name: /^Wi-Fi extender/ });
  await extender.click();
  // 65 for the plan and 5 for the extender.
  await total(app, "$70.00/mo.");
  await app.getByRole("button", { name: /^Home tech protection/ }).click();
  await total(app, "$95.00/mo.");
  // An extender comes with it.
  await app.getByRole("button", { name: /^Lumaro Pro/ }).click();
  // 65 + 25 for the protection + 10 for Lumaro Pro. The extender's 5 no longer counts, because it
  // now comes with Lumaro Pro.
  await total(app, "$100.00/mo.");
  await expect.element(extender).not.toBeInTheDocument();

  await app.getByText("See details").first().click();
  await expect.element(app.getByText("Nothing to configure")).toBeVisible();
  await app.getByRole("button", { name: "Back" }).last().click();
  await expect.element(app.getByText("Nothing to configure")).not.toBeInTheDocument();
  // The same sum as before the details were opened: coming back must neither lose nor repeat a
  // choice.
  await total(app, "$100.00/mo.");
});

it("extras stay as the customer left them after a look back at the plans, and another address begins without", async () => {
  const app = await openAddOns("fiber-500");
  // It waits until the page has gone. Otherwise a check that follows could still find the old
  // page's total.
  const lookBack = async () => {
    rootNavigation.goBack();
    await expect.element(app.getByText("Monthly total")).not.toBeInTheDocument();
  };
  // A locator searches anew at each use, so this one also serves the page that is opened after a
  // look back.
  const protection = app.getByRole("button", { name: /^Home tech protection/ });
  await protection.click();
  await app.getByRole("button", { name: /^Lumaro Pro/ }).click();
  await total(app, "$100.00/mo.");
  await lookBack();
  await app.getByRole("button", { name: "Fiber 300, $55 a month" }).click();
  await goOn(app);
  // Lumaro Pro isn't sold with this plan.
  await total(app, "$80.00/mo.");
  await goOn(app);
  await expect.element(app.getByRole("button", { name: "Check out" })).toBeVisible();

  rootNavigation.goBack();
  // The protection was still chosen, so this press takes it back: 80 - 25 = 55.
  await protection.click();
  await total(app, "$55.00/mo.");
  await lookBack();
  await goOn(app);
  // Taking an extra back has to outlast the look back just as choosing one does.
  await total(app, "$55.00/mo.");
  // Chosen once more, so that the next address has something it must not inherit.
  await protection.click();

  urlNavigationHandler.navigateToURI({ url: `native://fiber?addressId=${ORCHARD_CLOSE}` });
  await vi.waitFor(() => expect(app.route().name).toBe("FiberPdp"));
  await goOn(app);
  // The bare price of Fiber 300. With the protection carried over it would be $80.00.
  await total(app, "$55.00/mo.");
});

it("the cart does not open over details to which the customer has gone meanwhile", async () => {
  const app = await openAddOns("fiber-500");
  // Holds the order's answer back until the returned function is called, which leaves time to open
  // the details.
  const letThrough = holdRequests("/fiber/add-items");
  await goOn(app);
  await app.getByText("See details").first().click();
  await expect.element(app.getByText("Nothing to configure")).toBeVisible();
  letThrough();
  // The count proves that the order went through. Without this wait the route would be checked
  // before the answer could have moved anything.
  await vi.waitFor(() => expect(getAppSelector(selectCartItemsCount)).toBe(1));
  expect(app.route().name).toBe("FiberLumaroProDetails");
});

it("a cart that refuses says why, and leaves every choice as one that does not answer; a further try is one purchase", async () => {
  const refusal = { errorTitle: "This plan isn't sold there", errorMessage: "Choose your plan again." };
  // The first refusal comes with an error status and words of its own, which the customer must
  // see.
  const faults = [{ route: ADD_ITEMS, status: 409, body: refusal }];
  const app = await openAddOns("fiber-500", { faults });
  await app.getByRole("button", { name: /^Home tech protection/ }).click();
  await goOn(app);
  await expect.element(app.getByText(refusal.errorMessage)).toBeVisible();

  // This fault names no status: the refusal is told by the error fields in the body.
  const inside = {
    errorId: "FIBER_204",
    errorTitle: "Not at this address",
    errorMessage: "Call us instead.",
  };
  await app.haveFaults({ route: ADD_ITEMS, body: inside });
  await goOn(app);
  await expect.element(app.getByText(inside.errorMessage)).toBeVisible();

  // Here no words come from the service, so the app's own are expected.
  await app.haveFaults({ route: ADD_ITEMS, status: 503 });
  await goOn(app);
  await expect.element(app.getByText("We couldn't open your cart")).toBeVisible();
  // 65 + 25: the protection is still chosen after three failed tries.
  await total(app, "$90.00/mo.");

  // The order takes effect although its answer is a failure, as the count of one shows.
  await app.haveFaults({ route: ADD_ITEMS, status: 504, arrives: true });
  await goOn(app);
  await vi.waitFor(() => expect(getAppSelector(selectCartItemsCount)).toBe(1));

  // Called without a fault, it clears those set before, so the last try is answered normally.
  await app.haveFaults();
  await goOn(app);
  await expect.element(app.getByRole("button", { name: "Check out" })).toBeVisible();
  await total(app, "$90.00");
  // It would be 2 if the repeated order had been added to the one that had already arrived.
  expect(getAppSelector(selectCartItemsCount)).toBe(1);
});

it("counts one purchase after a second thought, and for another address, while the cart hears of neither, and tells of no move", async () => {
  const app = await openAddOns("fiber-500");
  await app.control("lag", { seconds: 60 });
  // Gathers each count the store has passed through. A 2 that was soon put right would slip past a
  // single check at the end, but not past this.
  const counts = new Set<number>();
  // `subscribe` returns the function that ends the subscription, and it is run when the test is
  // over.
  onTestFinished(store.subscribe(() => counts.add(getAppSelector(selectCartItemsCount))));
  // The pattern fits the carts for self-installation and for a technician, since the two addresses
  // may lead to different ones.
  const isAdded = () => vi.waitFor(() => expect(app.route().name).toMatch(/^FiberCart/));
  await goOn(app);
  await isAdded();
  rootNavigation.goBack();
  // The second thought: the same plan is ordered again, now with an extra.
  await app.getByRole("button", { name: /^Home tech protection/ }).click();
  await goOn(app);
  await isAdded();

  urlNavigationHandler.navigateToURI({ url: `native://fiber?addressId=${ORCHARD_CLOSE}` });
  await vi.waitFor(() => expect(app.route().name).toBe("FiberPdp"));
  await goOn(app);
  // The plan's price alone; the protection chosen for the first address would have made it $90.00.
  await total(app, "$65.00/mo.");
  await goOn(app);
  await isAdded();
  // A notice that came late would be missed if its absence were checked before the app is at rest.
  await untilQuiet();
  expect(app.getByText("Your cart has the new address").query()).toBeNull();
  // A set keeps the order in which values were first added: from 0 to 1, and never 2.
  expect([...counts]).toEqual([0, 1]);
});

it("a plan that is gone by the time of the order leads back to those that are sold", async () => {
  const app = await openAddOns("fiber-500");
  // The plan goes only after the page has opened, so the order is the first to meet its absence.
  await app.control("sold-out", { sku: "fiber-500" });
  await goOn(app);
  await expect.element(app.getByText("Choose your plan again.")).toBeVisible();
  await app.getByRole("button", { name: "See plans" }).click();
  // The slowest is chosen then, and once the thumb has got there it covers that button.
  await expect.element(app.getByRole("button", { name: /^Fiber 1000/ })).toBeVisible();
  await expect.element(app.getByRole("button", { name: /^Fiber 500/ })).not.toBeInTheDocument();
  await goOn(app);
  // The price of Fiber 300, which now stands in for the plan that is gone.
  await total(app, "$55.00/mo.");
  await goOn(app);
  await expect.element(app.getByRole("button", { name: "Check out" })).toBeVisible();
});

// Plan and address together decide the way: the plan without Lumaro Pro and the one that includes
// it open different pages, and the two addresses end in different carts.
it.each([
  { planId: "fiber-300", addressId: MAPLE_ROW, page: "FiberAddonsNoLumaroPro", cart: "FiberCartSelfInstall" },
  {
    planId: "fiber-1000",
    addressId: ORCHARD_CLOSE,
    page: "FiberAddonsIncludedLumaroPro",
    cart: "FiberCartTechInstall",
  },
])("$planId at $addressId leads over its own extras to $cart", async ({ planId, addressId, page, cart }) => {
  const app = await openAddOns(planId, { addressId });
  expect(app.route().name).toBe(page);
  await goOn(app);
  await vi.waitFor(() => expect(app.route().name).toBe(cart));
});

it.each(["newest", "legacy"] as const)(
  "the way to the cart needs no word of the costs in %s",
  async (flagSet) => {
    // The card gets no props at all, as if its costs had not come.
    const app = await renderInApp(
      <SkeletonPageProvider id="extras">
        <FiberAddonsCostSummaryCard />
      </SkeletonPageProvider>,
      { flagSet },
    );
    await expect.element(app.getByRole("button", { name: "Continue" })).toBeVisible();
    // No dollar sign may appear, since an amount without known costs would mislead.
    expect(app.getByText(/\$/).elements()).toEqual([]);
  },
);

const extender = { addonName: "Wi-Fi extender", formattedPrice: "$10.00/mo." };

// Two looks by two forms of price make four cases. In the first form the number has to be read out
// of "$10.00/mo.", since no `monthlyPrice` is given.
it.each(
  (["newest", "legacy"] as const).flatMap((flagSet) => [
    { flagSet, form: "that is only written out", button: extender, price: 65 },
    { flagSet, form: "that comes as a text", button: { ...extender, monthlyPrice: "10.00" }, price: "65.00" },
  ]),
)("the total in $flagSet counts a price $form", async ({ flagSet, button, price }) => {
  // The casts allow records that lack fields or hold a text where a number is expected.
  const card = { id: "extender", title: "", button } as FiberAddonRecord;
  const costs = { monthlyPrice: { price } } as FiberAddonsCostRecord;
  const app = await renderInApp(
    <SkeletonPageProvider id="extras">
      <FiberAddonsExtendersCardWrapper {...card} />
      <FiberAddonsCostSummaryCard {...costs} />
    </SkeletonPageProvider>,
    { flagSet },
  );
  await app.getByRole("button", { name: /^Wi-Fi extender/ }).click();
  // 65 + 10. Prices that come as texts must be added as numbers, not strung together. The pattern
  // leaves open what follows the amount.
  await expect.element(app.getByText(/^\$75\.00/)).toBeVisible();
});

it.each(["newest", "legacy"] as const)(
  "what comes with the plan can't be bought once more in %s, also without words for it",
  async (flagSet) => {
    const card = { id: "extender", title: "", button: extender, isIncluded: true } as FiberAddonRecord;
    const app = await renderInApp(
      <SkeletonPageProvider id="extras">
        <FiberAddonsExtendersCardWrapper {...card} />
      </SkeletonPageProvider>,
      { flagSet },
    );
    // This wait comes first, because the check below looks just once and would also pass on a page
    // not yet drawn.
    await expect.element(app.getByText("Included")).toBeVisible();
    expect(app.getByRole("button", { name: /^Wi-Fi extender/ }).elements()).toEqual([]);
  },
);

it("the classic page shows the same choices", async () => {
  const app = await openAddOns("fiber-500", { flagSet: "legacy" });
  const protection = app.getByRole("button", { name: /^Home tech protection/ });
  await protection.click();
  await total(app, "$90.00");
  // The pressed state tells assistive technology of the choice, so it is checked besides the
  // amount.
  await expect.element(protection).toHaveAttribute("aria-pressed", "true");
});
