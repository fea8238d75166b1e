/*
 * Defines the requests for categories and phones, in two services because their base paths differ.
 * Categories are queries, cached by their argument; the catalogue is a mutation, which a page has
 * to start itself. Both services are registered with the store while this module loads, ahead of
 * any use of the hooks exported here.
 */
import { API_ROUTES, QUERY_API_ROUTES } from "@quarvel/core/config";
import { baseQuery, createQueryApi, RequestMethod } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import type { AgnosticIntent } from "@quarvel/features/buying/names";
import type { DeviceCatalogue } from "./catalogue/catalogue";
import type { DeviceCategories } from "./categories/category";

const { baseUrl, deviceCategories, agnosticCategories, deviceSelection } = QUERY_API_ROUTES.BUY_A_NEW_DEVICE;

const buyANewDeviceApi = createQueryApi({
  reducerPath: "buyANewDeviceApi",
  baseQuery: baseQuery({ baseUrl }),
  endpoints: (build) => ({
    getBuyANewDeviceCategories: build.query<DeviceCategories, void>({
      query: () => ({ url: deviceCategories }),
      extraOptions: { list: "categories" },
    }),
    getAgnosticCategories: build.query<DeviceCategories, { agnosticIntent?: AgnosticIntent }>({
      // Without an intent no params are sent at all. Each intent is an argument of its own and so
      // has its own cache entry.
      query: ({ agnosticIntent }) => ({
        url: agnosticCategories,
        params: agnosticIntent ? { agnosticIntent } : undefined,
      }),
      extraOptions: { list: "categories" },
    }),
  }),
});

registerQueryService(buyANewDeviceApi);

export const { useGetBuyANewDeviceCategoriesQuery, useGetAgnosticCategoriesQuery } = buyANewDeviceApi;

/**
 * isUpgrade decides which params are allowed: free ones for an upgrade, at most a planGroupId for
 * a new line. Checking it lets the query below read planGroupId with its type.
 */
export type CatalogueRequest =
  | { isUpgrade: true; params: Record<string, unknown> }
  | { isUpgrade: false; params: { planGroupId?: string } };

/** Both catalogues stand below the upgrade's service. */
const selectDeviceCatalogApi = createQueryApi({
  reducerPath: "selectDeviceCatalogApi",
  baseQuery: baseQuery({ baseUrl: API_ROUTES.DEVICE_UPGRADE.baseUrl }),
  endpoints: (build) => ({
    // Each visit asks for its own: stock and prices change.
    getSelectDeviceCatalogApi: build.mutation<DeviceCatalogue, CatalogueRequest>({
      // An upgrade posts all of its params as the body, with a retryCount of 1. A new line sends
      // planGroupId alone, in the address.
      query: (request) =>
        request.isUpgrade
          ? {
              url: API_ROUTES.DEVICE_UPGRADE.deviceSelection,
              method: RequestMethod.POST,
              body: request.params,
              retryCount: 1,
            }
          : { url: deviceSelection, params: { planGroupId: request.params.planGroupId } },
      extraOptions: { list: "devices" },
    }),
  }),
});

registerQueryService(selectDeviceCatalogApi);

export const { useGetSelectDeviceCatalogApiMutation } = selectDeviceCatalogApi;
