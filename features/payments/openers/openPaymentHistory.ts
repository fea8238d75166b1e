import { LinkPosition, PageName, PageUrl } from "@quarvel/core/analytics";
import { LinkName } from "@quarvel/features/payments/analytics";
import { PaymentHistoryScreenName, PaymentHistoryZidaruduScreenName } from "@quarvel/features/payments/model";
import { fetchPaymentHistoryData } from "@quarvel/features/payments/service";
import { billAndPaymentDispatch as dispatch, setPaymentHistory } from "@quarvel/features/payments/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { handleGenericGetDataError } from "./handleGenericGetDataError";
import { createLastPress } from "./lastPress";

/** Loads an account's payments into the store; answers whether they came. */
export async function getPaymentHistoryData(accountNumber: string): Promise<boolean> {
  const [error, answer] = await fetchPaymentHistoryData(accountNumber);
  if (error) return false;
  const { paymentActivityList, labels } = answer;
  dispatch(
    setPaymentHistory({
      accountNumber,
      paymentActivityList: paymentActivityList ?? [],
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

const press = createLastPress();

export async function openPaymentHistory({ accountNumber, headerTitle, isClassic, setIsLoading }: Options) {
  const opener = rootNavigation.getCurrentRouteKey();
  const isLastPress = press();
  const isWanted = () => isLastPress() && rootNavigation.getCurrentRouteKey() === opener;
  setIsLoading?.(true);
  const isLoaded = await getPaymentHistoryData(accountNumber);
  setIsLoading?.(false);
  if (!isWanted()) return;
  if (!isLoaded) return handleGenericGetDataError();

  const params = { accountNumber, headerTitle };
  if (!isClassic) return rootNavigation.navigate(PaymentHistoryZidaruduScreenName.PAYMENT_HISTORY, params);
  const linkClickData = {
    linkName: LinkName.BACK_ARROW,
    linkPosition: LinkPosition.HEADER,
    linkDestinationUrl: PageUrl[PageName.HOME_PAGE],
  };
  rootNavigation.navigate(PaymentHistoryScreenName.PAYMENT_HISTORY, { ...params, linkClickData });
}
