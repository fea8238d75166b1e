/*
 * Creates the query service for the device specs and registers it with the store on import, before
 * a component can call the exported hook.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";

const { baseUrl, allDevicesSpecs } = QUERY_API_ROUTES.ALL_DEVICES;

/** What tells phones apart, by product key: "6.7-inch screen". */
export interface AllDevicesSpecs {
  /**
   * The map, an entry and its facts may each be missing, so a reader has to allow for all three.
   */
  devices?: Record<string, { facts?: string[] } | undefined>;
}

export const deviceUpgradeApi = createQueryApi({
  reducerPath: "deviceUpgradeApi",
  baseQuery: baseQuery({ baseUrl }),
  endpoints: (build) => ({
    allDevicesSpecs: build.query<AllDevicesSpecs, void>({ query: () => ({ url: allDevicesSpecs }) }),
  }),
});
registerQueryService(deviceUpgradeApi);

export const { useLazyAllDevicesSpecsQuery } = deviceUpgradeApi;
