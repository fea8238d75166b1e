import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { renderInApp, type Situation, untilQuiet } from "@quarvel/testing/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { useState } from "react";
import { expect, it, vi } from "vitest";
import { cartModule } from ".";
import CartButton from "./CartButton";
import { badgeTestId } from "./testIds";

const route = `GET ${API_ROUTES.CART.azureCartMetaData}`;
const withItems = (itemsCount: number): Situation => ({
  customer: "jane",
  prepare: (world) => world.control("cart", { itemsCount }),
});

it("counts up to nine, and shows no badge once the cart can't be told", async () => {
  const app = await renderInApp(<CartButton />, withItems(12));
  await cartModule.fetchCartMetaData();
  await expect.element(app.getByRole("button", { name: "Cart, 12 items" })).toHaveTextContent("9+");

  await app.haveFaults({ route, status: 404 });
  await cartModule.fetchCartMetaData();
  await expect.element(app.getByTestId(badgeTestId)).not.toBeInTheDocument();
});

it("asks for the cart's address first where it has none", async () => {
  const faults = [{ route, body: { itemsCount: 0, cartSummaryPageURL: "/buy/basket" } }];
  const app = await renderInApp(<CartButton />, { faults });
  await app.getByRole("button", { name: "Cart" }).click();
  await expect.poll(() => app.journal("/buy/basket")).not.toEqual([]);
});

it("doesn't open the cart over the page to which the customer has gone meanwhile", async () => {
  const app = await renderInApp(<CartButton />, { faults: [{ route, delayMs: 800 }] });
  await app.getByRole("button", { name: "Cart" }).click();
  await app.openLink("/buy/phones/trail-4");
  await expect.poll(() => app.journal(API_ROUTES.CART.azureCartMetaData)).not.toEqual([]);
  await untilQuiet();
  expect(app.route().name).toBe("AgnosticPdp");
});

it("opens the usual cart soon when its address does not come", async () => {
  const app = await renderInApp(<CartButton />, { faults: [{ route, delayMs: 60_000 }] });
  await app.getByRole("button", { name: "Cart" }).click();
  await expect.poll(() => app.journal("/buy/cart"), { timeout: 15_000 }).not.toEqual([]);
});

it("after an order counts the cart anew, and asks which accounts the customer has now", async () => {
  const app = await renderInApp(<CartButton />, withItems(3));
  await cartModule.fetchCartMetaData();
  await expect.element(app.getByRole("button", { name: "Cart, 3 items" })).toBeVisible();
  const lookUps = async () => (await app.journal("user-accounts-info")).length;
  const before = await lookUps();

  await app.control("cart", { itemsCount: 1 });
  await realTimeUpdateService.invokeRefresh(UpdateTriggers.ORDER_OCCURRED);
  await expect.element(app.getByRole("button", { name: "Cart, 1 item" })).toBeVisible();
  await expect.poll(lookUps).toBe(before + 1);
});

function Hideable() {
  const [hideButton, setHideButton] = useState(false);
  return (
    <>
      <CartButton hideButton={hideButton} />
      <Button label="Turn" onPress={() => setHideButton(!hideButton)} />
    </>
  );
}

it("reports each time that it appears, and each press", async () => {
  const appearances = vi.spyOn(AnalyticsManager, "sendRNImpression").mockClear();
  const presses = vi.spyOn(AnalyticsManager, "sendRNLinkClick").mockClear();
  const app = await renderInApp(<Hideable />);
  const cart = app.getByRole("button", { name: "Cart" });
  const turn = app.getByRole("button", { name: "Turn" });
  await turn.click();
  await expect.element(cart).not.toBeInTheDocument();
  await turn.click();
  await cart.click();
  expect(appearances).toHaveBeenCalledTimes(2);
  expect(presses).toHaveBeenCalledTimes(1);
});

it.each([
  { when: "its screen hides it", flags: {}, hideButton: true, buttons: 0 },
  {
    when: "every screen has it",
    flags: { SVC_DISPLAY_CART_ICON_SHOP_TAB_ONLY: false },
    hideButton: true,
    buttons: 1,
  },
  {
    when: "a launch is near",
    flags: { SVC_PROMOTION_ICONIC_TILE_GET_READY: true },
    hideButton: false,
    buttons: 0,
  },
])("shows $buttons button when $when", async ({ flags, hideButton, buttons }) => {
  const app = await renderInApp(<CartButton hideButton={hideButton} />, { flags });
  await untilQuiet();
  expect(app.getByRole("button", { name: "Cart" }).elements()).toHaveLength(buttons);
});
