/*
 * These tests drive the payment page through the shared bench and watch how reward points, the
 * amount, the day and the chosen method act on each other. Most open the page for an account,
 * change something by press or typing, swipe, and then read the screen, the journal of sent
 * payments or the analytics spies. Navigation is asynchronous, so they poll the route name before
 * touching the page they return to. The expected sums start from a balance of $184.37.
 */
import { AnalyticsManager, AnalyticsMORVASK } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { pressInFrame } from "@quarvel/features/payments/methods/testing";
import { openOneClickPayment } from "@quarvel/features/payments/openers";
import type { Bench } from "@quarvel/testing/screens";
import { Platform } from "react-native";
import { expect, it, onTestFinished, vi } from "vitest";
import { userEvent } from "vitest/browser";
import {
  ACCOUNTS,
  applyPoints,
  chooseTomorrow,
  knobOf,
  legacy,
  openPayment,
  PAY,
  payments,
  press,
  see,
  swipe,
  typeAmount,
} from "./payBench";

// At $20.00 the points can no longer pay 25, so usePoints sets the applied amount to zero and the
// row offers points again. The 5.00 applied afterwards is a fresh choice, not a remainder of the
// 25.
it("pays with points today, and drops them when the amount no longer covers them", async () => {
  const app = await openPayment();
  await applyPoints(app, "25.00");
  await see(app, "Remove your reward points to pay on a later day.");
  await typeAmount(app, "20.00");
  await see(app, /available/);
  await applyPoints(app, "5.00");
  await swipe(app);

  // The points are a share of the $20.00, not an addition to it: $5.00 comes from points, and the
  // balance falls by the whole amount, 184.37 - 20.00 = 164.37.
  await see(app, "-$5.00");
  await see(app, "$164.37");
  expect(await payments(app)).toMatchObject([{ rewards: { amount: "5" } }]);
});

// Digits fill the amount from the cents upward, so 10000 passes through $0.01, $0.10, $1.00 and
// $10.00 before it is $100.00. The first of these are too small for $5.00 of points, which survive
// because usePoints doesn't reset them while typing goes on.
it("keeps the points while an amount that covers them is typed digit by digit, and gives them back", async () => {
  const app = await openPayment();
  await applyPoints(app, "5.00");
  await press(app, "Edit amount");
  await userEvent.keyboard("10000{Enter}");
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $100.00");
  await press(app, /\$5.00 applied/);
  // Removing applies zero dollars, after which the row shows the most that points may pay instead
  // of the applied sum.
  await press(app, "Remove points");
  await see(app, "$25.00 available");
});

// For a later day there is no amount for today, which useFreshOffer counts as 0 cents when the
// card is chosen. The 900 cents of today are more than that, so it asks for an offer.
it("offers the points of a card that was chosen for a later day, once the day is today again", async () => {
  const app = await openPayment();
  await chooseTomorrow(app);
  await press(app, /^Pay with/);
  await app.getByRole("radio", { name: /Everyday card/ }).click();
  await expect.poll(() => app.route().name).toBe("makePayment");
  await typeAmount(app, "9.00");
  await userEvent.keyboard("{Enter}");
  await see(app, /available/);
});

it("leaves a card's points behind with the card", async () => {
  const app = await openPayment();
  await applyPoints(app, "5.00");
  await press(app, /^Pay with/);
  await app.getByRole("radio", { name: /Household checking/ }).click();
  await expect.poll(() => app.route().name).toBe("makePayment");
  await swipe(app);
  await see(app, "Thanks for your payment");
  // The key has to be absent altogether; a rewards entry with amount zero would fail here.
  expect((await payments(app))[0]).not.toHaveProperty("rewards");
});

it("begins anew when it is opened over itself: one card's points never stand beside another method", async () => {
  const app = await openPayment();
  await press(app, /^Pay with/);
  await app.getByRole("radio", { name: /Household checking/ }).click();
  await expect.poll(() => app.route().name).toBe("makePayment");
  // The page is still open with the checking account chosen. Opening it again has to bring back
  // the card it began with, or that card's points could be shown next to the bank account.
  await openOneClickPayment(ACCOUNTS.jane);
  await expect.element(app.getByRole("button", { name: /^Pay with.*Everyday card/ })).toBeVisible();
});

it("tells analytics of a refusal with its code, and of the payment that follows with its points", async () => {
  // A spy may already exist with calls from earlier, so its record is emptied before the page
  // opens.
  const responses = vi.spyOn(AnalyticsManager, "sendRNFormResponse").mockClear();
  const body = { error: { errorId: "MSPMT_E300101" } };
  // The fault holds for one request, so the first swipe is refused and the second goes through.
  const app = await openPayment("jane", { faults: [{ route: PAY, body, times: 1 }] });
  await swipe(app);
  await press(app, "Try again");
  await applyPoints(app, "5.00");
  await swipe(app);
  await see(app, "Thanks for your payment");

  const card = { paymentAmount: "184.37", paymentScheduledFlag: "0", usedStoredProfileFlag: "1" };
  const points = { paymentAmount: "5", paymentMethod: "Rewards_Points" };
  // Matching against an array also compares its length, so exactly one report per swipe is
  // allowed. The card's entry keeps the full 184.37 even though 5 of it are paid with points.
  expect(responses.mock.calls.map(([event]) => event?.optionalData)).toMatchObject([
    { statusCode: "MSPMT_E300101", successFlag: 0, paymentDetails: [card] },
    { statusCode: "0", successFlag: 1, paymentDetails: [card, points], paymentAmountTypePaid: "Total Due" },
  ]);
});

it("pays on the older page by its sheets and wizard, and its toast leads to the details", async () => {
  const app = await openPayment("jane", legacy);
  await press(app, "Edit amount");
  await app.getByRole("radio", { name: /Other amount/ }).click();
  await app.getByRole("textbox").fill("900.00");
  // 900.00 is more than the balance of 184.37, so it can't be saved; 50.00 can, and leaves 134.37.
  await expect.element(app.getByRole("button", { name: "Save" })).toBeDisabled();
  await app.getByRole("textbox").fill("50.00");
  await see(app, "$134.37 will be left to pay");
  await press(app, "Save");
  await applyPoints(app, "5.00");
  await swipe(app);

  await see(app, "Success! You paid $50.00");
  await app.getByText("Details", { exact: true }).click();
  await see(app, "Confirmation number");
  await see(app, "Everyday card");
});

// Each row leaves the page of methods in its own way and names the one link click that has to be
// reported for it.
it.each([
  {
    way: "a choice of method",
    link: "BANKACCOUNT",
    leave: (app: Bench) => app.getByRole("radio", { name: /Household checking/ }).click(),
  },
  { way: "Cancel among the methods", link: "Cancel", leave: (app: Bench) => press(app, "Cancel") },
  {
    way: "a click-to-pay card in the sheet",
    flagSet: "new" as const,
    link: "Click to Pay",
    async leave(app: Bench) {
      await app.getByRole("radio", { name: /Click to Pay/ }).click();
      await pressInFrame("Click to Pay", /Visa/);
    },
  },
])("reports $way once, and then the payment page anew", async ({ flagSet, link, leave }) => {
  const app = await openPayment("jane", { flagSet });
  const reports: unknown[] = [];
  const spies = [
    vi.spyOn(AnalyticsMORVASK, "sendPageLoad"),
    vi.spyOn(AnalyticsMORVASK, "sendLinkClick"),
    vi.spyOn(AnalyticsMORVASK, "sendBackClick"),
  ].map((spy) =>
    spy.mockImplementation(({ evtDetails }) => {
      // Clicks carry a link name and page loads don't, so the fallback to the address puts both
      // kinds into one list in the order they happened.
      reports.push(evtDetails.linkName ?? evtDetails["page.location.url"]);
    }),
  );
  onTestFinished(() => {
    for (const spy of spies) spy.mockRestore();
  });
  await press(app, /^Pay with/);
  await expect.poll(() => reports.at(-1)).toMatch(/selectmethod$/);
  // Emptied in place because the spies push into this same array. Waiting for the load of the
  // method page first keeps its report out of what is compared below.
  reports.length = 0;
  // Unlike in browsers, a closed page is still there while it slides away.
  const os = vi.spyOn(Platform, "OS", "get").mockReturnValue("ios");
  onTestFinished(() => os.mockRestore());
  await leave(app);
  // The whole list is compared, so a second click or a load of the method page in between would
  // keep it from matching.
  await expect.poll(() => reports).toEqual([link, expect.stringMatching(/makepayment$/)]);
  expect(AnalyticsManager.getLatestRouteLocation()).toMatch(/makepayment$/);
});

it("has a click-to-pay card chosen again for another amount", async () => {
  const app = await openPayment();
  await press(app, /^Pay with/);
  await app.getByRole("radio", { name: /Click to Pay/ }).click();
  await pressInFrame("Click to Pay", /Visa/);
  await expect.element(app.getByRole("button", { name: /^Pay with.*Click to Pay/ })).toBeVisible();
  // The card was chosen for $184.37. With $100.00 typed that choice no longer holds, and the knob
  // stays disabled until a method is chosen again.
  await typeAmount(app, "100.00");
  await see(app, /^Choose a payment method again/);
  await expect.element(knobOf(app)).toBeDisabled();
});

it("takes a fixed-wireless account through its own add flow, and says that a typed card was declined", async () => {
  const app = await openPayment("wes");
  await see(app, "310 Mesa Drive");
  await press(app, /^Pay with/);
  await press(app, /Add a payment method/);
  await press(app, /Credit or debit card/);
  const card = {
    "Card number": "4000000000000002",
    "Expiry (MM/YY)": "1239",
    "Security code": "123",
    "Billing ZIP code": "78704",
  };
  // The keys of the object are the accessible names of the fields.
  for (const [name, value] of Object.entries(card)) await app.getByRole("textbox", { name }).fill(value);
  await press(app, "Save");
  await expect.poll(() => app.route().name).toBe("makePayment");
  expect((await app.journal(API_ROUTES.PAYMENTS.addPaymentMethod)).at(-1)?.body).toMatchObject({
    flowType: 1,
  });

  // The card is saved without complaint and is declined only when it has to pay; the message names
  // it by its last four digits.
  await swipe(app);
  await see(app, "Payment declined");
  await see(app, /0002/);
});
