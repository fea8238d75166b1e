import { getAppSelector } from "@quarvel/core/store";
import { clearPaymentArrangementDate } from "@quarvel/features/payments/dates";
import type { BillingService, OneClickPaymentData } from "@quarvel/features/payments/model";
import {
  billAndPaymentDispatch,
  billAndPaymentOneClickPaymentDataSelector,
  clearRewardPointsData,
  setOneClickPaymentData,
} from "@quarvel/features/payments/state";
import { useEffect, useState } from "react";

export type PaymentPageData = OneClickPaymentData & { service: BillingService };

const storedData = () => getAppSelector(billAndPaymentOneClickPaymentDataSelector);

const isAbout = (data: OneClickPaymentData | undefined, accountNumber?: string): data is PaymentPageData =>
  accountNumber !== undefined && data?.service?.accountNumber === accountNumber;

/**
 * What the opener left for this page. It is read once, since other pages put other accounts into the store, and it
 * goes with the page: a browser's forward button brings that back without any opener.
 */
export function usePageData(accountNumber: string | undefined): PaymentPageData | undefined {
  const [data] = useState(storedData);

  useEffect(
    () => () => {
      const stored = storedData();
      const belongsToLaterPage = stored !== undefined && stored !== data;
      if (belongsToLaterPage) return;
      billAndPaymentDispatch(setOneClickPaymentData(undefined));
      billAndPaymentDispatch(clearRewardPointsData());
      clearPaymentArrangementDate();
    },
    [data],
  );

  return isAbout(data, accountNumber) ? data : undefined;
}
