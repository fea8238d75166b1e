/*
 * Shared steps for opening the payment page, acting on it and reading what was sent. openPayment
 * renders the app and returns the bench that the page's other helpers take as their first
 * argument. Steps whose result can be seen, such as applying points or choosing a day, end by
 * waiting for it, so the caller can go straight on.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { Tempo } from "@quarvel/core/utils/pure";
import { getOneClickPaymentData, sendPayment } from "@quarvel/features/payments/service";
import { type Bench, pressBeside, renderScreen, type Situation } from "@quarvel/testing/screens";
import { expect } from "vitest";

// What the tests and the sheet of the payment page do with it.

export const legacy = { flagSet: "legacy" } as const;

/**
 * Paying and loading share one route and differ by method, so a fault can hit one without the
 * other.
 */
export const PAY = `POST ${API_ROUTES.PAYMENTS.oneClickPayment}`;
export const LOAD = `GET ${API_ROUTES.PAYMENTS.oneClickPayment}`;

export const ACCOUNTS = {
  jane: "004417285",
  dana: "004419930",
  omar: "004420076",
  nell: "004431001",
  pia: "004431117",
  kim: "004417302",
  wes: "541210031",
};

/**
 * The situation is spread last, so it may add faults or flags and also replace the customer or the
 * params above.
 */
export const openPayment = (customer: keyof typeof ACCOUNTS = "jane", situation?: Situation) =>
  renderScreen("oneClickPaymentHome", {
    customer,
    params: { screen: "oneClickPaymentLandingPage", params: { accountNumber: ACCOUNTS[customer] } },
    ...situation,
  });

export const knobOf = (app: Bench) => app.getByRole("button", { name: /^Swipe to/ });

/**
 * Takes the last match, since a page beneath may hold a button of the same name.
 */
export const press = (app: Bench, name: string | RegExp) => app.getByRole("button", { name }).last().click();
export const see = (app: Bench, words: string | RegExp) =>
  expect.element(app.getByText(words).last()).toBeVisible();

/** As a screen reader does it. */
export async function swipe(app: Bench, times = 1) {
  // The element is looked up once and clicked directly, so several clicks fall in one tick with no
  // wait between them.
  const knob = (await knobOf(app).findElement()) as HTMLElement;
  for (let count = 0; count < times; count++) knob.click();
}

export async function typeAmount(app: Bench, amount: string) {
  await press(app, "Edit amount");
  await app.getByRole("textbox", { name: "Payment amount" }).fill(amount);
}

export async function applyPoints(app: Bench, amount: string) {
  await press(app, /^Reward points/);
  await app.getByRole("textbox", { name: "Amount in points" }).fill(amount);
  // Beside the sheet: nothing that was typed is lost.
  await pressBeside();
  await press(app, "Apply");
  await see(app, `$${amount} applied`);
}

export const inDays = (count: number) => Tempo.addDays(Tempo.today(), count);

export async function chooseTomorrow(app: Bench, outcome = "AutoPay will pause for this bill") {
  await press(app, /^Payment date/);
  // When today is 31 May, tomorrow is 1 June and lies on the calendar's next page.
  if (inDays(1).endsWith("-01")) await press(app, "Next month");
  // The word boundary keeps "May 1" from also matching "May 12".
  await press(app, new RegExp(`${Tempo(inDays(1)).format("MMMM D")}\\b`));
  await press(app, "Save");
  await see(app, outcome);
}

/** What the app has sent. */
export const payments = async (app: Bench) =>
  (await app.journal(API_ROUTES.PAYMENTS.oneClickPayment))
    .filter(({ method }) => method === "POST")
    .map(({ body }) => body);

/** The page knows nothing of it. */
export async function payElsewhere(amountDue: string, paymentDate = "") {
  const [, data] = await getOneClickPaymentData(ACCOUNTS.jane);
  const [refused] = await sendPayment({
    accountList: [{ ...data?.service, amount: { amountDue } }],
    paymentMethod: { profile: data?.paymentMethods?.[0] },
    termsAndConditions: { tncId: "OF-4", customerAgreement: "Y" },
    paymentDate,
    pauseAutopayIndicator: false,
  });
  // A refusal is thrown, so that no test goes on as if the amount had been paid.
  if (refused) throw refused;
}
