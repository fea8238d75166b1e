/*
 * Checks that payments and edits of a card still go through when the server sends no terms, and
 * that no page then speaks of any. Each case opens a page in the whole app, with a field left out
 * of the server's answers. The first group also sends the form and reads the journal of requests;
 * the second only looks at the card form.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { renderPicker } from "@quarvel/features/payments/methods/testing";
import { openManagePaymentMethods } from "@quarvel/features/payments/openers";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, renderInApp } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

const BAN = "004417285";
const { oneClickPayment, updateMethod } = API_ROUTES.PAYMENTS;
const faults = [{ route: "*", without: ["termsAndConditions"] }];

/**
 * Takes the last match, as pages beneath may hold a button of the same name, and waits until it is
 * enabled, since a click on a disabled one does nothing.
 */
const press = async (app: Bench, name: string | RegExp) => {
  const button = app.getByRole("button", { name }).last();
  await expect.element(button).toBeEnabled();
  (button.element() as HTMLElement).click();
};

const pay = {
  path: oneClickPayment,
  // Needs no app, but takes one so that both flows are opened by the same call.
  open: async (_: Bench) => {
    const params = { accountNumber: BAN };
    rootNavigation.navigate("oneClickPaymentHome", { screen: "oneClickPaymentLandingPage", params });
  },
  send: /^Swipe to pay/,
};

const editMethod = {
  path: updateMethod,
  async open(app: Bench) {
    await openManagePaymentMethods(BAN);
    // The row is found with or without "Edit " before the card's name.
    await press(app, /^(Edit )?Travel card/);
    await app.getByLabelText("Expiration date").fill("122039");
    await app.getByLabelText("Security code", { exact: true }).fill("7319");
  },
  send: "Save",
};

it.each([
  { what: "a payment", flagSet: "newest", ...pay },
  { what: "a payment", flagSet: "legacy", ...pay },
  { what: "an edited method", flagSet: "newest", ...editMethod },
  { what: "an edited method", flagSet: "legacy", ...editMethod },
] as const)("sends $what in $flagSet, and speaks of no terms that didn't come", async (each) => {
  const { flagSet, path, open, send } = each;
  const app = await renderInApp(null, { customer: "jane", flagSet, faults });
  await open(app);
  // Waiting for the button comes first: the checks for absence below look just once, and would
  // pass on a page that isn't drawn yet.
  await expect.element(app.getByRole("button", { name: send }).last()).toBeEnabled();
  expect(app.getByText(/agree|terms/i).elements()).toEqual([]);
  expect(app.getByRole("checkbox", { name: /AutoPay/ }).elements()).toEqual([]);
  await press(app, send);
  const sent = async () => (await app.journal(path)).filter(({ method }) => method === "POST");
  // The list must match in length too, so this asks for exactly one POST, answered with 200.
  await expect.poll(sent).toMatchObject([{ status: 200 }]);
  // What was sent may not name terms that the customer never saw.
  expect(JSON.stringify(await sent())).not.toMatch(/tncId|customerAgreement/);
});

/**
 * Here the terms themselves may come, but the text in them doesn't.
 */
const withoutText = { faults: [{ route: "GET *", without: ["content"] }] };

it.each([
  {
    which: "a new card",
    async open() {
      const { app, press: pressRow } = await renderPicker({ customer: "ravi", ...withoutText });
      await pressRow("Credit or debit card");
      return app;
    },
  },
  {
    which: "an edited card",
    async open() {
      const app = await renderInApp(null, { customer: "jane", ...withoutText });
      await editMethod.open(app);
      return app;
    },
  },
])("keeps $which on file under no terms whose text is missing", async ({ open }) => {
  const app = await open();
  // The form has to be on screen before the missing checkbox proves anything.
  await expect.element(app.getByLabelText("Security code", { exact: true })).toBeVisible();
  expect(app.getByRole("checkbox", { name: /If my service is canceled/ }).elements()).toEqual([]);
});
