import { API_ROUTES } from "@quarvel/core/config/routes";
import { Tempo } from "@quarvel/core/utils/pure";
import { openOneClickPayment } from "@quarvel/features/payments/openers";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import type { Bench } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import { ACCOUNTS, knobOf, openPayment, PAY, swipe } from "./payBench";

const { oneClickPayment } = API_ROUTES.PAYMENTS;
const legacy = { flagSet: "legacy" } as const;

const inDays = (count: number) => Tempo.addDays(Tempo.today(), count);
const press = (app: Bench, name: string | RegExp) => app.getByRole("button", { name }).last().click();
const see = (app: Bench, words: string | RegExp) => expect.element(app.getByText(words).last()).toBeVisible();
const payments = async (app: Bench) =>
  (await app.journal(oneClickPayment)).filter(({ method }) => method === "POST").map(({ body }) => body);

async function typeAmount(app: Bench, amount: string) {
  await press(app, "Edit amount");
  await app.getByRole("textbox", { name: "Payment amount" }).fill(amount);
}

async function applyPoints(app: Bench, amount: string) {
  await press(app, /^Reward points/);
  await app.getByRole("textbox", { name: "Amount in points" }).fill(amount);
  await press(app, "Apply");
  await see(app, `$${amount} applied`);
}

async function chooseTomorrow(app: Bench) {
  await press(app, /^Payment date/);
  if (inDays(1).endsWith("-01")) await press(app, "Next month");
  await press(app, new RegExp(`${Tempo(inDays(1)).format("MMMM D")}\\b`));
  await press(app, "Save");
  await see(app, "AutoPay will pause for this bill");
}

it("sends one payment for two swipes in a tick, and lets nobody leave or change it meanwhile", async () => {
  const app = await openPayment();
  await typeAmount(app, "100.00");
  await swipe(app, 2);
  rootNavigation.goBack();
  await expect.element(app.getByRole("button", { name: /^Pay with/ })).toBeDisabled();
  await expect.element(app.getByRole("button", { name: "Edit amount" })).toBeDisabled();
  await press(app, "Cancel");

  await see(app, "Thanks for your payment");
  await see(app, "$84.37");
  expect(await payments(app)).toMatchObject([
    {
      accountList: [{ amount: { amountDue: "100.00" } }],
      paymentDate: "",
      pauseAutopayIndicator: false,
      termsAndConditions: { tncId: "OF-4" },
    },
  ]);
});

it.each([
  { what: "a 503", fault: { status: 503 } },
  { what: "an empty answer", fault: { body: "" } },
  { what: "an answer that says nothing", fault: { body: {} } },
  { what: "broken JSON", fault: { body: '{"paymentStatus": "POS' } },
])("after $what it offers no second payment, only the history", async ({ fault }) => {
  const refresh = vi.spyOn(realTimeUpdateService, "invokeRefresh").mockClear();
  const app = await openPayment("jane", { faults: [{ route: PAY, ...fault }] });
  await typeAmount(app, "100.00");
  await swipe(app);

  await see(app, "Your payment may have gone through");
  await expect.element(app.getByRole("img", { name: "$100.00" })).toBeVisible();
  expect(app.getByRole("button", { name: /Swipe|Try again|web/ }).elements()).toEqual([]);
  expect(refresh).toHaveBeenCalledWith(UpdateTriggers.BILL_PAY_STATUS_CHANGED);
  await press(app, "See payment history");
  await expect.poll(() => app.route().name).toBe("PaymentHistoryPageZidarudu");
});

it.each([
  { title: "Payment declined", fault: { body: { error: { errorId: "MSPMT_E300101" } } } },
  {
    title: "Too many payments for now",
    fault: { status: 400, body: { error: { errorId: "MSPMT_E400204" } } },
  },
  {
    title: "Your payment didn't go through",
    fault: { body: { paymentStatus: "FAILED", responseCode: "1" } },
  },
])("a refusal says $title, offers another swipe, and then the web", async ({ title, fault }) => {
  const app = await openPayment("jane", { faults: [{ route: PAY, ...fault }] });
  await swipe(app);
  await see(app, title);
  await press(app, "Try again");
  expect(await payments(app)).toHaveLength(1);

  await swipe(app);
  await press(app, "Pay on the web");
  await expect.poll(() => app.links().at(-1)?.url).toContain("billandpay");
});

it("pays with points today, and drops them when the amount no longer covers them", async () => {
  const app = await openPayment();
  await applyPoints(app, "25.00");
  await see(app, "Remove your reward points to pay on a later day.");
  await typeAmount(app, "20.00");
  await see(app, /available/);
  await applyPoints(app, "5.00");
  await swipe(app);

  await see(app, "-$5.00");
  await see(app, "$164.37");
  expect(await payments(app)).toMatchObject([{ rewards: { amount: "5" } }]);
});

it("leaves a card's points behind with the card", async () => {
  const app = await openPayment();
  await applyPoints(app, "5.00");
  await press(app, /^Pay with/);
  await app.getByRole("radio", { name: /Household checking/ }).click();
  await expect.poll(() => app.route().name).toBe("makePayment");
  await swipe(app);
  await see(app, "Thanks for your payment");
  expect((await payments(app))[0]).not.toHaveProperty("rewards");
});

it("schedules a payment in the place of the automatic one", async () => {
  const app = await openPayment();
  await chooseTomorrow(app);
  await swipe(app);
  await see(app, "Your payment is scheduled");
  expect(await payments(app)).toMatchObject([
    { paymentDate: inDays(1), pauseAutopayIndicator: true, autopayDate: inDays(12) },
  ]);
});

it("sends no day that it does not show, and keeps none for the next payment", async () => {
  const app = await openPayment();
  await chooseTomorrow(app);
  rootNavigation.goBack();
  await expect.element(knobOf(app)).not.toBeInTheDocument();
  await openOneClickPayment(ACCOUNTS.jane);
  await expect.element(app.getByRole("button", { name: "Payment date Today" })).toBeVisible();

  await chooseTomorrow(app);
  await typeAmount(app, "9.00");
  await see(app, "To pay on a later day, enter $10.00 or more.");
  await swipe(app);
  await see(app, "Thanks for your payment");
  expect(await payments(app)).toMatchObject([{ paymentDate: "", pauseAutopayIndicator: false }]);
});

it.each([
  { flagSet: "newest", asks: true },
  { flagSet: "legacy", asks: false },
] as const)(
  "arranges a late payment in $flagSet, after a day that is too late",
  async ({ flagSet, asks }) => {
    const app = await openPayment("dana", { flagSet });
    await press(app, /^Payment date/);
    await app.getByRole("textbox").fill(Tempo(inDays(15)).format("MMDDYYYY"));
    await press(app, "Continue");
    await see(app, "That date is too late");
    await press(app, "Use this date");
    await see(app, "That date works");
    if (asks) {
      rootNavigation.goBack();
      await press(app, "Stay");
    }
    await press(app, "Confirm date");
    await see(app, /A late fee may apply/);
    await swipe(app);

    await see(app, new RegExp(`is scheduled for ${Tempo(inDays(14)).format("MMM DD")}`));
    expect(app.route().name).toBe("Start");
    expect(await payments(app)).toMatchObject([{ paymentDate: inDays(14) }]);
  },
);

it("pays on the older page by its sheets and wizard, and its toast leads to the details", async () => {
  const app = await openPayment("jane", legacy);
  await press(app, "Edit amount");
  await app.getByRole("radio", { name: /Other amount/ }).click();
  await app.getByRole("textbox").fill("900.00");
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

it("takes a fixed-wireless account through its own add flow, and says that a typed card was declined", async () => {
  const app = await openPayment("wes");
  await press(app, /^Pay with/);
  await press(app, /Add a payment method/);
  await press(app, /Credit or debit card/);
  const card = {
    "Card number": "4000000000000002",
    "Expiry (MM/YY)": "1239",
    "Security code": "123",
    "Billing ZIP code": "78704",
  };
  for (const [name, value] of Object.entries(card)) await app.getByRole("textbox", { name }).fill(value);
  await press(app, "Save");
  await expect.poll(() => app.route().name).toBe("makePayment");
  expect((await app.journal(API_ROUTES.PAYMENTS.addPaymentMethod)).at(-1)?.body).toMatchObject({
    flowType: 1,
  });

  await swipe(app);
  await see(app, "Payment declined");
  await see(app, /0002/);
});

it("has nothing to swipe where nothing is owed", async () => {
  const app = await openPayment("nell");
  await see(app, "You have nothing to pay right now");
  await expect.element(knobOf(app)).toBeDisabled();
});

it("says so when a link's payment does not load, and tries again", async () => {
  const app = await openPayment("omar", {
    faults: [{ route: `GET ${oneClickPayment}`, status: 404, times: 1 }],
  });
  await press(app, "Try again");
  await see(app, "Your service is suspended");
  await swipe(app);
  await see(app, "You're all paid up.");
});
