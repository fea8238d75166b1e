import { oneAtATime } from "@quarvel/core/sending";
import { storeAnalyticsMakePaymentPageParams } from "@quarvel/features/payments/analytics";
import { clearPaymentArrangementDate } from "@quarvel/features/payments/dates";
import { firstChoice, loadRewardOffer } from "@quarvel/features/payments/methods";
import type { Cta, OneClickPaymentData, PaymentProfile } from "@quarvel/features/payments/model";
import { showSentPaymentToast } from "@quarvel/features/payments/parts";
import { getOneClickPaymentData } from "@quarvel/features/payments/service";
import {
  billAndPaymentDispatch as dispatch,
  isPaying,
  paymentNotice,
  paymentsBegun,
  setNewPaymentMethod,
  setOneClickPaymentData,
  setPaymentMethodErrorCode,
  setSelectedAccount,
} from "@quarvel/features/payments/state";
import { openWhenLoaded } from "@quarvel/frame/navigation/open-when-loaded";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { opensWebPage, urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { handleGenericGetDataError } from "./handleGenericGetDataError";

let openings = 0;

/** Two presses for one account ask once. */
const load = oneAtATime(getOneClickPaymentData, (accountNumber) => accountNumber);

/** Tells whether the payment page opened. Whoever asks from no page, such as a link, says that it is from anywhere. */
export async function openOneClickPayment(
  accountNumber: string,
  setIsLoading?: (isLoading: boolean) => void,
  allSetPaymentMethod?: PaymentProfile,
  _serviceName?: string,
  fallbackCta?: Cta,
  isFromAnywhere = false,
): Promise<boolean> {
  if (isPaying.value) return false;
  let isOpen = false;
  const begunBefore = paymentsBegun.value;
  const hasBegun = () => paymentsBegun.value !== begunBefore;
  await openWhenLoaded({
    screen: "oneClickPaymentHome",
    isFromAnywhere,
    load: () => load(accountNumber),
    onLoading: setIsLoading,
    open(data) {
      if (hasBegun()) return;
      if (!storeAndValidateOneClickPaymentData(data, accountNumber, allSetPaymentMethod))
        return handleGenericGetDataError();
      openings += 1;
      isOpen = true;
      const params = { accountNumber, allSetPaymentMethod, opening: openings };
      rootNavigation.navigate("oneClickPaymentHome", { screen: "makePayment", params });
    },
    onFailed() {
      if (hasBegun()) return;
      const actions = fallbackCta?.ctaActions;
      if (!actions?.some(opensWebPage)) return handleGenericGetDataError();
      const payOnWeb = () =>
        urlNavigationHandler.handleNavigationActions(actions, undefined, { ban: accountNumber });
      const notice = paymentNotice(accountNumber);
      if (notice) showSentPaymentToast(notice, payOnWeb);
      else void payOnWeb();
    },
  });
  return isOpen;
}

/** Leaves in the store all that the payment page begins with, and answers whether it may open. */
export function storeAndValidateOneClickPaymentData(
  data: OneClickPaymentData,
  accountNumber: string,
  preferredMethod?: PaymentProfile,
): boolean {
  const { service, amountToPay } = data;
  if (service?.accountNumber !== accountNumber || !amountToPay) return false;

  // The app may have been ended while it paid. What was loaded before the payment was booked still asks for that bill.
  if (paymentNotice(accountNumber)?.kind === "unknown")
    void realTimeUpdateService.invokeRefresh(UpdateTriggers.BILL_PAY_STATUS_CHANGED);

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
  void openWhenLoaded({
    isFromAnywhere: true,
    load: async () => [undefined, accountNumber],
    open: () =>
      rootNavigation.navigate("oneClickPaymentHome", {
        screen: "oneClickPaymentLandingPage",
        params: { accountNumber },
      }),
  });
}
