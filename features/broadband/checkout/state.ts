import { QUERY_API_ROUTES } from "@quarvel/core/config";
import { baseQuery, createQueryApi, RequestMethod } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import type { DeliveryAddressAnswer, DeliveryAddressRequest } from "./records";

const { baseUrl, deliveryAddress } = QUERY_API_ROUTES.BROADBAND;

export const broadbandApi = createQueryApi({
  reducerPath: "broadbandApi",
  baseQuery: baseQuery({ baseUrl }),
  endpoints: (build) => ({
    deliveryAddress: build.query<DeliveryAddressAnswer, DeliveryAddressRequest>({
      query: (body) => ({ url: deliveryAddress, method: RequestMethod.POST, body }),
      // An answer that is kept would stand in for one that the same address does not get the next time.
      keepUnusedDataFor: 0,
    }),
  }),
});

registerQueryService(broadbandApi);

export const { useLazyDeliveryAddressQuery } = broadbandApi;
