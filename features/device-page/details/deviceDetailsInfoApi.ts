/*
 * Declares the query that fetches a phone's details by SKU and product key, registers its service
 * as the module loads, and exports the hook made from the endpoint.
 */
import { API_ROUTES } from "@quarvel/core/config";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import type { DeviceDetailsInfoData } from "@quarvel/features/wireless/device-info";

const { baseUrl, getDeviceDetailsInfo } = API_ROUTES.DEVICE_UPGRADE;

/** What there is to know about a phone. */
export const deviceDetailsInfoApi = createQueryApi({
  reducerPath: "deviceDetailsInfoApi",
  baseQuery: baseQuery({ baseUrl }),
  endpoints: (build) => ({
    getDeviceDetailsInfo: build.query<DeviceDetailsInfoData, { skuId: string; productKey: string }>({
      // Both values are required by the argument type, so a caller needs to know the product key
      // as well as the SKU.
      query: ({ skuId, productKey }) => ({ url: getDeviceDetailsInfo, params: { skuId, productKey } }),
    }),
  }),
});

registerQueryService(deviceDetailsInfoApi);

export const { useGetDeviceDetailsInfoQuery } = deviceDetailsInfoApi;
