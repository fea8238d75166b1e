import { getAppSelector } from "@quarvel/core/store";
import { clearPaymentArrangementDate } from "@quarvel/features/payments/dates";
import type { BillingService, OneClickPaymentData } from "@quarvel/features/payments/model";
import {
  billAndPaymentDispatch,
  billAndPaymentOneClickPaymentDataSelector,
  clearRewardPointsData,
  setOneClickPaymentData,
} from "@quarvel/features/payments/state";
import { useEffect, useRef, useState } from "react";

export type PaymentPageData = OneClickPaymentData & { service: BillingService };

const storedData = () => getAppSelector(billAndPaymentOneClickPaymentDataSelector);

export const isAbout = (
  data: OneClickPaymentData | undefined,
  accountNumber?: string,
): data is PaymentPageData => accountNumber !== undefined && data?.service?.accountNumber === accountNumber;

/** A card that was put on file meanwhile is noted in the store, and leaves the account's record as it is. */
const isStored = (data: OneClickPaymentData | undefined) => storedData()?.service === data?.service;

/**
 * What the opener left for this page. It is read once, since other pages put other accounts into the store, and it
 * goes with the page: a browser's forward button brings that back without any opener. A newer answer takes its place.
 */
export function usePageData(accountNumber: string | undefined) {
  const [data, setData] = useState(storedData);
  const latest = useRef(data);

  useEffect(
    () => () => {
      const belongsToLaterPage = storedData() !== undefined && !isStored(latest.current);
      if (belongsToLaterPage) return;
      billAndPaymentDispatch(setOneClickPaymentData(undefined));
      billAndPaymentDispatch(clearRewardPointsData());
      clearPaymentArrangementDate();
    },
    [],
  );

  function renew(newer: PaymentPageData) {
    // After a lost answer the store holds none, and belongs to nobody else.
    if (!storedData() || isStored(latest.current)) billAndPaymentDispatch(setOneClickPaymentData(newer));
    latest.current = newer;
    setData(newer);
  }

  return { data: isAbout(data, accountNumber) ? data : undefined, renew };
}
