import type { BillCardData } from "@quarvel/features/bills/model";
import {
  billAndPaymentDispatch as dispatch,
  setBillAndPaymentCardData,
  setPaymentLabels,
} from "@quarvel/features/payments/state";
import { useEffect } from "react";

/** Hands the payment pages the card's accounts and the server's texts, anew with each fresh record. */
export function useSharedCardData({ services, labels }: BillCardData): void {
  useEffect(() => {
    dispatch(setBillAndPaymentCardData({ services }));
    if (labels) dispatch(setPaymentLabels(labels));
  }, [services, labels]);
}
