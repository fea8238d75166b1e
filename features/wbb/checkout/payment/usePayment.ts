import { getAppDispatch, useAppSelector } from "@quarvel/core/store";
import {
  firstChoice,
  useMethodPicker,
  useRetrievePaymentMethodsQuery,
} from "@quarvel/features/payments/methods";
import { FlowID, type PaymentProfile } from "@quarvel/features/payments/model";
import { selectWbbPaymentMethod, setWbbPaymentMethod } from "@quarvel/features/wbb/feed";

/** No account yet: the methods belong to the buyer. */
const account = { accountNumber: "", isDravielBan: true };

/** The answer to a method that was added needn't name its id; the list does. */
const asStored = (chosen: PaymentProfile, methods: PaymentProfile[] | undefined) =>
  chosen.paymentMethodId
    ? chosen
    : methods?.find(
        ({ shortCardNumber, methodType, expired }) =>
          // A renewed card keeps its number, and the old one may still be listed.
          !expired && shortCardNumber === chosen.shortCardNumber && methodType === chosen.methodType,
      );

/** What pays for the order: the first of the buyer's methods that holds, until they choose or add another. */
export function usePayment() {
  const { data, isFetching, isError, refetch } = useRetrievePaymentMethodsQuery(undefined, {
    refetchOnMountOrArgChange: true,
  });
  const chosen = useAppSelector(selectWbbPaymentMethod);
  const methods = data?.paymentMethods;
  const method = chosen
    ? asStored(chosen, methods)
    : firstChoice(methods?.filter(({ expired }) => !expired))?.displayed;
  const picker = useMethodPicker({
    flowID: FlowID.PURCHASE,
    account,
    methods,
    selected: method,
    onChoose({ displayed }) {
      getAppDispatch()(setWbbPaymentMethod(displayed));
      if (!displayed.paymentMethodId) void refetch();
    },
  });
  return { method, picker, isLoading: isFetching && !method, hasFailed: isError && !method, retry: refetch };
}

export type Payment = ReturnType<typeof usePayment>;
