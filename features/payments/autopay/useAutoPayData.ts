import { getAppSelector, useAppSelector } from "@quarvel/core/store";
import { withAnswer } from "@quarvel/features/payments/model";
import { getManageAutoPayData } from "@quarvel/features/payments/service";
import {
  billAndPaymentDispatch as dispatch,
  manageAutoPayDataSelector,
  setManageAutoPayData,
  useSettledPayments,
} from "@quarvel/features/payments/state";
import { useEffect, useRef } from "react";

/** What the opener left for these pages. Once a payment was made in any way, they read anew what is still to be paid. */
export function useAutoPayData() {
  const data = useAppSelector(manageAutoPayDataSelector);
  const settled = useSettledPayments(data?.accountNumber);
  const known = useRef(settled);

  useEffect(() => {
    if (known.current === settled) return;
    known.current = settled;
    void refreshAutoPayData();
  }, [settled]);

  return data;
}

export async function refreshAutoPayData(): Promise<void> {
  const before = getAppSelector(manageAutoPayDataSelector);
  if (!before) return;
  const { accountNumber, serviceName } = before;
  // Nothing is said of a bill that may have been paid, nor of a payment that may have been canceled.
  const withoutBill = {
    ...before,
    currentBill: undefined,
    scheduledPayment: undefined,
    contextualMessage: undefined,
  };
  dispatch(setManageAutoPayData(withoutBill));
  const [, answer] = await getManageAutoPayData({ selectedAcct: accountNumber, serviceName });
  // What was saved or opened since is newer than this answer.
  const isNewest = getAppSelector(manageAutoPayDataSelector) === withoutBill;
  if (answer && isNewest) dispatch(setManageAutoPayData(withAnswer(withoutBill, answer)));
}
