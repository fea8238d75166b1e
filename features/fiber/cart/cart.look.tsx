/*
 * Sets up the screens of the cart and the checkout, in the current and the classic look. Each
 * scene walks through the flow from the offer, as a customer would, and waits for a text or button
 * of the next page before going on.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

type Options = Parameters<typeof renderScreen<"FiberOffer">>[1];

const MAPLE_ROW = "GL4100";
const ORCHARD_CLOSE = "GL4114";

/**
 * Returns a function, so nothing is rendered until a scene is run.
 */
const cartAt = (addressId: string, options?: Options) => async () => {
  const app = await renderScreen("FiberOffer", {
    customer: "nell",
    params: { addressId, planId: "fiber-1000" },
    ...options,
  });
  await app.getByRole("button", { name: "Continue" }).click();
  await app.getByText("Monthly total").findElement();
  // The offer beneath may still have its own Continue button; the last one belongs to the page on
  // top.
  await app.getByRole("button", { name: "Continue" }).last().click();
  await app.getByRole("button", { name: "Check out" }).findElement();
  return app;
};

async function checkout(cart: () => ReturnType<typeof renderScreen>) {
  const app = await cart();
  await app.getByRole("button", { name: "Check out" }).click();
  await app.getByRole("button", { name: "Go to payment" }).findElement();
}

const legacy: Options = { flagSet: "legacy" };

export default {
  selfInstall: cartAt(MAPLE_ROW),
  technician: cartAt(ORCHARD_CLOSE),
  checkout: () => checkout(cartAt(MAPLE_ROW)),
  classic: cartAt(MAPLE_ROW, legacy),
  classicTechnician: cartAt(ORCHARD_CLOSE, legacy),
  classicCheckout: () => checkout(cartAt(MAPLE_ROW, legacy)),
} satisfies Scenes;
