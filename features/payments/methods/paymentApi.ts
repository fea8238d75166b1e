/*
 * Defines the query for one billing system's payment methods, adds it to the store and hands out
 * the hooks made from it.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import type { PaymentProfile } from "@quarvel/features/payments/model";

const { paymentBaseUrl, retrieveDravielPaymentMethods } = QUERY_API_ROUTES.PAYMENT;

/** The methods that the fixed-wireless billing system keeps for the customer. */
export const paymentApi = createQueryApi({
  reducerPath: "paymentApi",
  baseQuery: baseQuery({ baseUrl: paymentBaseUrl }),
  // The query takes no argument, so its callers share one cached answer.
  endpoints: (build) => ({
    retrievePaymentMethods: build.query<{ paymentMethods: PaymentProfile[] }, void>({
      query: () => ({ url: retrieveDravielPaymentMethods }),
    }),
  }),
});

// Runs when this module is first imported, which importing a hook already brings about.
registerQueryService(paymentApi);

export const { useRetrievePaymentMethodsQuery, useLazyRetrievePaymentMethodsQuery } = paymentApi;
