/*
 * Defines the flow's two queries, for the categories and the device info, and registers them with
 * the store as the module loads. Screens use the hooks, while loadDeviceInfo sends the same device
 * info query from outside a component. Both have no argument, so they share one cache entry.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { getAppDispatch, registerQueryService } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import type { ByodCategories } from "./categories/category";
import type { DeviceInfo } from "./validation/deviceInfo";

const { baseUrl, deviceCategories, deviceInfo } = QUERY_API_ROUTES.BRING_YOUR_DEVICE;

const bringYourDeviceApi = createQueryApi({
  reducerPath: "bringYourDeviceApi",
  baseQuery: baseQuery({ baseUrl }),
  endpoints: (build) => ({
    getByodCategories: build.query<ByodCategories, void>({
      query: () => deviceCategories,
      extraOptions: { list: "categories" },
    }),
    getByodDeviceInfo: build.query<DeviceInfo, void>({ query: () => deviceInfo }),
  }),
});

registerQueryService(bringYourDeviceApi);

export const { useGetByodCategoriesQuery, useGetByodDeviceInfoQuery } = bringYourDeviceApi;

/** Loads what the page after the categories shows, which then finds it at hand. */
export async function loadDeviceInfo(): Promise<ServiceResult<DeviceInfo>> {
  // Loads without a subscription, since nothing here would end one. The result is a pair: no error
  // with the data, or a general error without data.
  const load = bringYourDeviceApi.endpoints.getByodDeviceInfo.initiate(undefined, { subscribe: false });
  const { data } = await getAppDispatch()(load);
  return data ? [undefined, data] : [new Error("The device info did not load"), undefined];
}
