import { getAppSelector, useAppSelector } from "@quarvel/core/store";
import { withAnswer } from "@quarvel/features/payments/model";
import { getManageAutoPayData } from "@quarvel/features/payments/service";
import {
  billAndPaymentDispatch as dispatch,
  isPaying,
  manageAutoPayDataSelector,
  paymentsBegun,
  setManageAutoPayData,
} from "@quarvel/features/payments/state";
import { useEffect, useRef } from "react";

/** What the opener left for these pages. Once a payment was made above them, they read anew what is still to be paid. */
export function useAutoPayData() {
  const data = useAppSelector(manageAutoPayDataSelector);
  const begun = paymentsBegun.useValue();
  const isUnderWay = isPaying.useValue();
  const known = useRef(begun);

  useEffect(() => {
    if (isUnderWay || known.current === begun) return;
    known.current = begun;
    void refreshAutoPayData();
  }, [begun, isUnderWay]);

  return data;
}

export async function refreshAutoPayData(): Promise<void> {
  const before = getAppSelector(manageAutoPayDataSelector);
  if (!before) return;
  const { accountNumber, serviceName } = before;
  // No bill is asked for that may have been paid.
  const withoutBill = { ...before, currentBill: undefined, contextualMessage: undefined };
  dispatch(setManageAutoPayData(withoutBill));
  const [, answer] = await getManageAutoPayData({ selectedAcct: accountNumber, serviceName });
  // What was saved or opened since is newer than this answer.
  const isNewest = getAppSelector(manageAutoPayDataSelector) === withoutBill;
  if (answer && isNewest) dispatch(setManageAutoPayData(withAnswer(withoutBill, answer)));
}
