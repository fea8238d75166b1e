import { API_ROUTES } from "@quarvel/core/config/routes";
import { getOneClickPaymentData, sendPayment } from "@quarvel/features/payments/service";
import { type Bench, renderScreen, type Situation } from "@quarvel/testing/screens";

// What the tests and the sheet of the payment page do with it.

export const PAY = `POST ${API_ROUTES.PAYMENTS.oneClickPayment}`;
export const LOAD = `GET ${API_ROUTES.PAYMENTS.oneClickPayment}`;

export const ACCOUNTS = {
  jane: "004417285",
  dana: "004419930",
  omar: "004420076",
  nell: "004431001",
  wes: "541210031",
};

export const openPayment = (customer: keyof typeof ACCOUNTS = "jane", situation?: Situation) =>
  renderScreen("oneClickPaymentHome", {
    customer,
    params: { screen: "oneClickPaymentLandingPage", params: { accountNumber: ACCOUNTS[customer] } },
    ...situation,
  });

export const knobOf = (app: Bench) => app.getByRole("button", { name: /^Swipe to/ });

/** As a screen reader does it. */
export async function swipe(app: Bench, times = 1) {
  const knob = (await knobOf(app).findElement()) as HTMLElement;
  for (let count = 0; count < times; count++) knob.click();
}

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
  if (refused) throw refused;
}
