/*
 * Checks what the payment page shows, announces and sends for the amounts that a bill can bring.
 * `openWith` puts a body made by the test in the place of the load answer, opens the page and
 * waits for the swipe knob. The knob's accessible name carries the amount about to be paid, so
 * many checks read it there. The last two tests open seeded customers instead, because they go on
 * to edit or pay.
 */
import type { OneClickPaymentData } from "@quarvel/features/payments/model";
import { announceShown } from "@quarvel/platform/accessibility";
import { expect, it, vi } from "vitest";
import {
  ACCOUNTS,
  inDays,
  knobOf,
  LOAD,
  legacy,
  openPayment,
  payments,
  press,
  see,
  swipe,
  typeAmount,
} from "./payBench";

// With `spy: true` the real functions still run and their calls are recorded, which lets a later
// test count the announcements.
vi.mock("@quarvel/platform/accessibility", { spy: true });

/** The page with an answer about these amounts. */
async function openWith(amounts: Partial<OneClickPaymentData>, flagSet?: "legacy") {
  const service = { accountNumber: ACCOUNTS.jane, serviceName: "Wireless", ...amounts.service };
  const limits = { minAmount: { amountDue: "1.00" }, maxAmount: { amountDue: "500.00" } };
  // The order of the spreads matters. `amounts` follows the limits so that a case can raise them,
  // as the one with 2,000.00 does. `service` comes last, or the spread would replace it with the
  // case's own, without the default account number and name.
  const body = { ...limits, ...amounts, service };
  const app = await openPayment("jane", { flagSet, faults: [{ route: LOAD, body }] });
  await expect.element(knobOf(app)).toBeVisible();
  return {
    app,
    // Reads the page once, without a retry. Wait with `see` first, or a check that something is
    // absent could pass before the page has settled.
    says: () =>
      app
        .getByText(/\w/)
        .elements()
        .map(({ textContent }) => textContent)
        .join("\n"),
  };
}

const NOTHING_DUE = "You have nothing to pay right now";

// `what`, `says` and `pays` are taken out of a row, and what remains becomes the answer. A credit
// of -1250 cents is cut off at 0 by `suggestedAmounts`, hence $0.00. An amount outside the limits
// isn't moved to the nearest bound: the knob still names $612.40, and the page names the bound.
it.each([
  { what: "a debt", amountToPay: { amountDue: "80.00" }, says: "Payment amount", pays: "$80.00" },
  {
    what: "a debt without a scheduled payment",
    service: { accountNumber: ACCOUNTS.jane, serviceName: "Wireless", scheduledPayment: {} },
    amountToPay: { amountDue: "80.00" },
    says: "Payment amount",
    pays: "$80.00",
  },
  { what: "a credit by its sign", amountToPay: { amountDue: "-12.50" }, says: NOTHING_DUE, pays: "$0.00" },
  {
    what: "a credit by its mark",
    amountToPay: { amountDue: "12.50", paymentType: "CR" },
    says: NOTHING_DUE,
    pays: "$0.00",
  },
  { what: "zero", amountToPay: { amountDue: "0.00" }, says: NOTHING_DUE, pays: "$0.00" },
  {
    what: "no number",
    amountToPay: { amountDue: "N/A" },
    says: "We couldn't check what is due now",
    pays: "$0.00",
  },
  {
    what: "more than may be paid",
    amountToPay: { amountDue: "612.40" },
    says: "Enter $500.00 or less.",
    pays: "$612.40",
  },
  {
    what: "less than may be paid",
    amountToPay: { amountDue: "0.40" },
    says: "Enter at least $1.00.",
    pays: "$0.40",
  },
  {
    what: "an amount with a comma",
    amountToPay: { amountDue: "1,234.50" },
    maxAmount: { amountDue: "2,000.00" },
    says: "Payment amount",
    pays: "$1,234.50",
  },
])("of $what the page says '$says'", async ({ what, says, pays, ...amounts }) => {
  const { app, says: shown } = await openWith(amounts);
  await see(app, says);
  await expect.element(knobOf(app)).toHaveAccessibleName(`Swipe to pay ${pays}`);
  // Whoever owes nothing isn't asked to pay.
  if (pays === "$0.00") expect(shown()).not.toMatch(/Enter/);
});

// An unreadable amount counts as a total of 0 but doesn't block a typed one. 20.00 lies between
// the $1.00 and $500.00 that `openWith` sets.
it("another amount is paid while nobody knows what is due", async () => {
  const { app } = await openWith({ amountToPay: { amountDue: "N/A" } });
  await typeAmount(app, "20.00");
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $20.00");
});

// The same $612.40 as in the table, but this page names the whole range where the newer one names
// the bound that was crossed.
it("the older page says why a bill can't be paid as it is", async () => {
  const { app } = await openWith({ amountToPay: { amountDue: "612.40" } }, "legacy");
  await see(app, "Enter an amount from $1.00 to $500.00.");
});

// The arranged $91.12 covers all that is late: 9112 - 9112 leaves 0 cents past due in `openNow`,
// so no warning is due although the bill's own details still say $91.12.
it("the older page doesn't warn of a late bill that a payment is arranged for", async () => {
  const amount = { amountDue: "91.12" };
  const service = {
    accountNumber: ACCOUNTS.jane,
    serviceName: "Wireless",
    amount,
    scheduledPayment: { amount, scheduledPaymentDate: `${inDays(3)}T00:00:00Z` },
    accountBalanceSummaryDetails: { amountDue: "91.12", amountPastDue: "91.12" },
  };
  const { app, says } = await openWith({ service, amountToPay: { amountDue: "0.00" } }, legacy.flagSet);
  await see(app, NOTHING_DUE);
  expect(says()).not.toMatch(/past due/);
});

it("the older page warns once, also by ear, of an amount that leaves a part of a late bill open", async () => {
  const app = await openPayment("dana", legacy);
  await press(app, "Edit amount");
  await app.getByRole("radio", { name: /^Other amount/ }).click();
  const field = app.getByRole("textbox", { name: "Payment amount" });
  // Both amounts fall short of $91.12, so the warning keeps the same words from one to the next
  // and must not be announced again.
  for (const typed of ["20.00", "30.00"]) await field.fill(typed);
  await see(app, /doesn't cover the \$91.12/);
  const said = vi.mocked(announceShown).mock.calls.filter(([words]) => /doesn't cover/.test(words));
  expect(said).toHaveLength(1);
});

it("what is paid ahead isn't sent as a credit, and leaves one", async () => {
  const app = await openPayment("pia");
  await typeAmount(app, "20.00");
  await swipe(app);
  await see(app, "Account credit");
  await see(app, "$32.50");
  const [payment] = await payments(app);
  expect(payment).toMatchObject({ accountList: [{ amount: { amountDue: "20.00" } }] });
  // A "CR" mark on the sent amount would turn the payment into a credit, so the property has to be
  // absent altogether.
  expect(payment).not.toHaveProperty("accountList.0.amount.paymentType");
});
