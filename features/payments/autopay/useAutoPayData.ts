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
  const { accountNumber, requestName, currentBill, scheduledPayment, isPaymentRecorded } = before;
  // Nothing is said of a bill that may have been paid, nor of a payment that may have been canceled. Where answers don't
  // name that payment, none can tell that it was: better one warning too many than a bill that is paid twice.
  const withoutBill = {
    ...before,
    currentBill: currentBill && { billDueDate: currentBill.billDueDate },
    scheduledPayment: isPaymentRecorded ? scheduledPayment : undefined,
    contextualMessage: undefined,
  };
  dispatch(setManageAutoPayData(withoutBill));
  const [, answer] = await getManageAutoPayData({ selectedAcct: accountNumber, serviceName: requestName });
  // What was saved or opened since is newer than this answer.
  const isNewest = getAppSelector(manageAutoPayDataSelector) === withoutBill;
  if (!answer || !isNewest) return;
  const known = { ...withoutBill, isPaymentRecorded: isPaymentRecorded && !answer.scheduledPayment };
  dispatch(setManageAutoPayData(withAnswer(known, answer)));
}
