/*
 * Steps for tests that walk through buying Velora: open the flow at a screen, press buttons, add a
 * card, accept the terms. Each works on the app that openVeloraAt or another rendering gave, and
 * has to be awaited before the next.
 */
import { type Bench, renderScreen, type Situation } from "@quarvel/testing/screens";

type Step = "WbbHome" | "WbbConfiguration" | "WbbBoostersStack" | "WbbCheckout";

export type VeloraSituation = Situation & { addressId?: string };

/** 15 Maple Creek Road, where jane has nothing yet. */
const MAPLE_CREEK = "GL4107";

/**
 * The situation is spread last and wins. One with its own params replaces the whole object, so
 * addressId and screen are then lost.
 */
export const openVeloraAt = (screen: Step, { addressId = MAPLE_CREEK, ...situation }: VeloraSituation = {}) =>
  renderScreen("VeloraBuyFlow", {
    customer: "jane",
    params: { address: { addressId }, screen, initial: false },
    ...situation,
  });

export const press = (app: Bench, name: string | RegExp) =>
  app.getByRole("button", { name, exact: true }).click();

const CARD = {
  "Card number": "4242424242424242",
  "Expiry (MM/YY)": "1239",
  "Security code": "123",
  "Billing ZIP code": "78704",
  Nickname: "My card",
};

/** At the checkout, which has no method yet. */
export async function addCard(app: Bench, cardNumber = CARD["Card number"]) {
  await press(app, "Add a payment method");
  await press(app, "Credit or debit card");
  // Keys keep their place when overridden, so the number is still filled in first.
  for (const [label, value] of Object.entries({ ...CARD, "Card number": cardNumber })) {
    await app.getByLabelText(label, { exact: true }).fill(value);
  }
  await press(app, "Save");
}

/**
 * It clicks and doesn't look at the state, so the boxes must start unticked.
 */
export async function acceptTerms(app: Bench) {
  for (const name of [/Consumer Service Agreement/, /AutoPay terms/, /paperless billing disclosure/]) {
    await app.getByRole("checkbox", { name }).click();
  }
}
