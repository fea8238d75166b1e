import { labelsOver } from "@quarvel/core/i18n";
import { getAppSelector, useAppSelector } from "@quarvel/core/store";
import {
  type PaymentMethodsData,
  PaymentMethodType,
  type PaymentProfile,
} from "@quarvel/features/payments/model";
import { getPaymentMethodsData } from "@quarvel/features/payments/service";
import {
  billAndPaymentDispatch as dispatch,
  paymentMethodsDataSelector,
  setPaymentMethodsData,
} from "@quarvel/features/payments/state";
import { useCallback, useEffect, useState } from "react";
import { text } from "./texts";

export type StoredMethod = PaymentProfile & { paymentMethodId: string };

const STORED_TYPES: string[] = [PaymentMethodType.CARD, PaymentMethodType.BANKACCOUNT];

const isStored = (method: PaymentProfile): method is StoredMethod =>
  STORED_TYPES.includes(method.methodType) && Boolean(method.paymentMethodId);

export const labelsOf = (data: PaymentMethodsData | undefined) =>
  labelsOver(text, "storedMethods", data?.labels);

export type Label = ReturnType<typeof labelsOf>;

/** The methods that the opener left in the store; a page that was reached without it loads them. */
export function useStoredMethods(accountNumber: string) {
  const data = useAppSelector(paymentMethodsDataSelector(accountNumber));
  const [hasFailed, setHasFailed] = useState(false);

  const load = useCallback(async () => {
    setHasFailed(false);
    const [error, answer] = await getPaymentMethodsData(accountNumber);
    if (error) setHasFailed(true);
    else
      dispatch(
        setPaymentMethodsData({ ...answer, accountNumber, paymentMethods: answer.paymentMethods ?? [] }),
      );
  }, [accountNumber]);

  useEffect(() => {
    if (!getAppSelector(paymentMethodsDataSelector(accountNumber))) void load();
  }, [accountNumber, load]);

  return {
    data,
    methods: data?.paymentMethods.filter(isStored) ?? [],
    label: labelsOf(data),
    hasFailed,
    load,
  };
}

export function changeStoredMethods(
  accountNumber: string,
  change: (data: PaymentMethodsData) => Partial<PaymentMethodsData>,
): void {
  const data = getAppSelector(paymentMethodsDataSelector(accountNumber));
  if (data) dispatch(setPaymentMethodsData({ ...data, ...change(data) }));
}

export async function reloadStoredMethods(accountNumber: string): Promise<void> {
  const [, answer] = await getPaymentMethodsData(accountNumber);
  if (!answer) return;
  changeStoredMethods(accountNumber, (before) => ({
    ...answer,
    paymentMethods: answer.paymentMethods ?? before.paymentMethods,
  }));
}
