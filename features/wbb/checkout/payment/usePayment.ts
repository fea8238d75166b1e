import {
  firstChoice,
  type MethodChoice,
  useMethodPicker,
  useRetrievePaymentMethodsQuery,
} from "@quarvel/features/payments/methods";
import { FlowID } from "@quarvel/features/payments/model";
import { useState } from "react";

/** No account yet: the methods belong to the buyer. */
const account = { accountNumber: "", isDravielBan: true };

/** What pays for the order: the first of the buyer's methods until they choose or add another. */
export function usePayment() {
  const { data, isFetching, isError, refetch } = useRetrievePaymentMethodsQuery(undefined, {
    refetchOnMountOrArgChange: true,
  });
  const [chosen, setChosen] = useState<MethodChoice>();
  const method = (chosen ?? firstChoice(data?.paymentMethods))?.displayed;
  const picker = useMethodPicker({
    flowID: FlowID.PURCHASE,
    account,
    methods: data?.paymentMethods,
    selected: method,
    onChoose: setChosen,
  });
  return { method, picker, isLoading: isFetching && !method, hasFailed: isError && !method, retry: refetch };
}

export type Payment = ReturnType<typeof usePayment>;
