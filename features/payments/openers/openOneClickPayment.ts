import { storeAnalyticsMakePaymentPageParams } from "@quarvel/features/payments/analytics";
import { clearPaymentArrangementDate } from "@quarvel/features/payments/dates";
import { firstChoice, loadRewardOffer } from "@quarvel/features/payments/methods";
import type { Cta, OneClickPaymentData, PaymentProfile } from "@quarvel/features/payments/model";
import { getOneClickPaymentData } from "@quarvel/features/payments/service";
import {
  billAndPaymentDispatch as dispatch,
  setNewPaymentMethod,
  setOneClickPaymentData,
  setPaymentMethodErrorCode,
  setSelectedAccount,
} from "@quarvel/features/payments/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { handleGenericGetDataError } from "./handleGenericGetDataError";

export async function openOneClickPayment(
  accountNumber: string,
  setIsLoading?: (isLoading: boolean) => void,
  allSetPaymentMethod?: PaymentProfile,
  _serviceName?: string,
  fallbackCta?: Cta,
): Promise<void> {
  setIsLoading?.(true);
  const [error, data] = await getOneClickPaymentData(accountNumber);
  const isReady = !error && (await prepareOneClickPayment(data, accountNumber, allSetPaymentMethod));
  setIsLoading?.(false);

  if (isReady) {
    const params = { accountNumber, allSetPaymentMethod };
    rootNavigation.navigate("oneClickPaymentHome", { screen: "makePayment", params });
  } else if (error && fallbackCta?.ctaActions) {
    void urlNavigationHandler.handleNavigationActions(fallbackCta.ctaActions);
  } else handleGenericGetDataError();
}

/** Leaves in the store all that the payment page begins with, and answers whether it may open. */
export async function prepareOneClickPayment(
  data: OneClickPaymentData,
  accountNumber: string,
  preferredMethod?: PaymentProfile,
): Promise<boolean> {
  const first = firstChoice(data.paymentMethods ?? [], preferredMethod);
  await loadRewardOffer(first?.displayed, data.amountToPay?.amountDue ?? "");
  return storeAndValidateOneClickPaymentData(data, accountNumber);
}

function storeAndValidateOneClickPaymentData(data: OneClickPaymentData, accountNumber: string): boolean {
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
  return true;
}

/** For links: the page shows at once and loads its data itself. */
export const openPaymentLandingPage = (accountNumber: string): void =>
  rootNavigation.navigate("oneClickPaymentHome", {
    screen: "oneClickPaymentLandingPage",
    params: { accountNumber },
  });
