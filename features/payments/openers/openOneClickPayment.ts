import { oneAtATime } from "@quarvel/core/sending";
import { sessionValue } from "@quarvel/core/session";
import { storeAnalyticsMakePaymentPageParams } from "@quarvel/features/payments/analytics";
import { clearPaymentArrangementDate } from "@quarvel/features/payments/dates";
import { firstChoice, loadRewardOffer } from "@quarvel/features/payments/methods";
import type { Cta, OneClickPaymentData, PaymentProfile } from "@quarvel/features/payments/model";
import { getOneClickPaymentData } from "@quarvel/features/payments/service";
import {
  billAndPaymentDispatch as dispatch,
  isPaying,
  paymentsBegun,
  setNewPaymentMethod,
  setOneClickPaymentData,
  setPaymentMethodErrorCode,
  setSelectedAccount,
} from "@quarvel/features/payments/state";
import { prepareRootScreen, rootNavigation } from "@quarvel/frame/navigation/root";
import { opensWebPage, urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { handleGenericGetDataError } from "./handleGenericGetDataError";

let openings = 0;

/** For what loads a page of its own meanwhile: it must not open over a payment that the customer has begun. */
export const countPaymentOpenings = () => openings;

/** The account whose payment was asked for last: a slow answer for another one must not take its place. */
const wantedAccount = sessionValue(() => "");

export async function openOneClickPayment(
  accountNumber: string,
  setIsLoading?: (isLoading: boolean) => void,
  allSetPaymentMethod?: PaymentProfile,
  _serviceName?: string,
  fallbackCta?: Cta,
): Promise<void> {
  if (isPaying.value) return;
  wantedAccount.value = accountNumber;
  setIsLoading?.(true);
  await loadAndOpen(accountNumber, allSetPaymentMethod, fallbackCta);
  setIsLoading?.(false);
}

const loadAndOpen = oneAtATime(
  async (accountNumber: string, allSetPaymentMethod?: PaymentProfile, fallbackCta?: Cta) => {
    const begunBefore = paymentsBegun.value;
    prepareRootScreen("oneClickPaymentHome");
    const [error, data] = await getOneClickPaymentData(accountNumber);
    if (wantedAccount.value !== accountNumber || paymentsBegun.value !== begunBefore) return;

    if (!error && storeAndValidateOneClickPaymentData(data, accountNumber, allSetPaymentMethod)) {
      openings += 1;
      const params = { accountNumber, allSetPaymentMethod, opening: openings };
      rootNavigation.navigate("oneClickPaymentHome", { screen: "makePayment", params });
    } else if (error && fallbackCta?.ctaActions?.some(opensWebPage)) {
      void urlNavigationHandler.handleNavigationActions(fallbackCta.ctaActions);
    } else handleGenericGetDataError();
  },
  (accountNumber) => accountNumber,
);

/** Leaves in the store all that the payment page begins with, and answers whether it may open. */
export function storeAndValidateOneClickPaymentData(
  data: OneClickPaymentData,
  accountNumber: string,
  preferredMethod?: PaymentProfile,
): boolean {
  const { service, amountToPay } = data;
  if (service?.accountNumber !== accountNumber || !amountToPay) return false;

  // Nothing of an earlier payment may date this one, or pay for it.
  clearPaymentArrangementDate();
  dispatch(setNewPaymentMethod(null));
  dispatch(setPaymentMethodErrorCode(""));

  const account = { ...service, amount: amountToPay };
  dispatch(setOneClickPaymentData(data));
  dispatch(setSelectedAccount(account));
  storeAnalyticsMakePaymentPageParams(data, account);
  // Nobody waits for points in order to pay: their row comes when they do.
  void loadRewardOffer(firstChoice(data.paymentMethods, preferredMethod)?.displayed, amountToPay.amountDue);
  return true;
}

/** For links: the page shows at once and loads its data itself. */
export function openPaymentLandingPage(accountNumber: string): void {
  if (isPaying.value) return;
  wantedAccount.value = accountNumber;
  openings += 1;
  rootNavigation.navigate("oneClickPaymentHome", {
    screen: "oneClickPaymentLandingPage",
    params: { accountNumber },
  });
}
