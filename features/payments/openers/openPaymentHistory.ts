/*
 * Loads one account's payment history into the store and opens a page for it. The payments travel
 * by way of the store, while the navigation carries just the account number, the title and, for
 * the classic page, the link data. The loader also stands alone for callers that need the data and
 * no page.
 */
import { LinkPosition, PageName, PageUrl } from "@quarvel/core/analytics";
import { LinkName } from "@quarvel/features/payments/analytics";
import { PaymentHistoryScreenName, PaymentHistoryZidaruduScreenName } from "@quarvel/features/payments/model";
import { fetchPaymentHistoryData } from "@quarvel/features/payments/service";
import {
  billAndPaymentDispatch as dispatch,
  setPaymentHistory,
  settleByHistory,
} from "@quarvel/features/payments/state";
import { openWhenLoaded } from "@quarvel/frame/navigation/open-when-loaded";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { handleGenericGetDataError } from "./handleGenericGetDataError";

/** Loads an account's payments into the store; answers whether they came. */
export async function getPaymentHistoryData(accountNumber: string): Promise<boolean> {
  const [error, answer] = await fetchPaymentHistoryData(accountNumber);
  // Returns before the store is touched, so a failed request leaves the earlier history as it was.
  if (error) return false;
  // An answer without a list counts as an empty history and still as a success.
  const { paymentActivityList = [], labels } = answer;
  settleByHistory(accountNumber, paymentActivityList);
  dispatch(
    setPaymentHistory({
      accountNumber,
      paymentActivityList,
      paymentHistoryLabels: labels,
    }),
  );
  return true;
}

interface Options {
  accountNumber: string;
  /** The service's name. */
  headerTitle?: string;
  isClassic?: boolean;
  setIsLoading?: (isLoading: boolean) => void;
}

export function openPaymentHistory({ accountNumber, headerTitle, isClassic, setIsLoading }: Options) {
  const params = { accountNumber, headerTitle };
  return openWhenLoaded({
    // Turns the boolean into the pair of error and answer that `openWhenLoaded` works with. The
    // answer stays undefined even on success, because the history is already in the store by then;
    // a false becomes an error and leads to `onFailed`.
    load: async () =>
      (await getPaymentHistoryData(accountNumber))
        ? [undefined, undefined]
        : [new Error("No history"), undefined],
    onLoading: setIsLoading,
    onFailed: handleGenericGetDataError,
    open() {
      if (!isClassic)
        return rootNavigation.navigate(PaymentHistoryZidaruduScreenName.PAYMENT_HISTORY, params);
      const linkClickData = {
        linkName: LinkName.BACK_ARROW,
        linkPosition: LinkPosition.HEADER,
        linkDestinationUrl: PageUrl[PageName.HOME_PAGE],
      };
      rootNavigation.navigate(PaymentHistoryScreenName.PAYMENT_HISTORY, { ...params, linkClickData });
    },
  });
}
