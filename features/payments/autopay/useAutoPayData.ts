import { getAppSelector, useAfterReturn, useAppSelector } from "@quarvel/core/store";
import { withAnswer } from "@quarvel/features/payments/model";
import { getManageAutoPayData } from "@quarvel/features/payments/service";
import {
  billAndPaymentDispatch as dispatch,
  type ManageAutoPayData,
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

  // Pages stay open for days, and AutoPay may have been changed elsewhere meanwhile.
  useAfterReturn(() => data && void followAutoPay(data.accountNumber));

  return data;
}

export async function refreshAutoPayData(): Promise<void> {
  const before = getAppSelector(manageAutoPayDataSelector);
  if (!before) return;
  const { currentBill, scheduledPayment, isPaymentRecorded } = before;
  // Nothing is said of a bill that may have been paid, nor of a payment that may have been canceled. Where answers don't
  // name that payment, none can tell that it was: better one warning too many than a bill that is paid twice.
  const withoutBill = {
    ...before,
    currentBill: currentBill && { billDueDate: currentBill.billDueDate },
    scheduledPayment: isPaymentRecorded ? scheduledPayment : undefined,
    contextualMessage: undefined,
  };
  dispatch(setManageAutoPayData(withoutBill));
  await readAnew(withoutBill);
}

/** While billing doesn't know yet what was saved, and after a return. Nothing is in doubt meanwhile, and all stays in sight. */
export async function followAutoPay(accountNumber: string): Promise<void> {
  const shown = getAppSelector(manageAutoPayDataSelector);
  if (shown?.accountNumber === accountNumber) await readAnew(shown);
}

async function readAnew(shown: ManageAutoPayData): Promise<void> {
  const { accountNumber, requestName, isPaymentRecorded } = shown;
  const [, answer] = await getManageAutoPayData({ selectedAcct: accountNumber, serviceName: requestName });
  // What was saved or opened since is newer than this answer.
  const isNewest = getAppSelector(manageAutoPayDataSelector) === shown;
  if (!answer || !isNewest) return;
  const known = {
    ...shown,
    isPaymentRecorded: isPaymentRecorded && !answer.scheduledPayment,
    contextualMessage: undefined,
  };
  dispatch(setManageAutoPayData(withAnswer(known, answer)));
}
