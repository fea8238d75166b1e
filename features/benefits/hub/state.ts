/*
 * Defines the query that fetches the hub and registers it with the store as soon as the module is
 * loaded. The request runs in queryFn, so the base query is a fake that only sets the type of
 * errors, which are plain strings.
 */
import { API_ROUTES } from "@quarvel/core/config";
import { ask, createQueryApi, RequestMethod } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { fakeBaseQuery } from "@reduxjs/toolkit/query";
import type { BenefitsHubData } from "./hubData";

const benefitsHubApi = createQueryApi({
  reducerPath: "benefitsHubApi",
  baseQuery: fakeBaseQuery<string>(),
  // A verification goes on outside the app: a hub that is opened again starts without content.
  keepUnusedDataFor: 0,
  // The arguments form the cache key, and the order of associatedBans counts: ["1", "2"] and ["2",
  // "1"] are two entries.
  endpoints: (build) => ({
    getBenefitsHub: build.query<BenefitsHubData, { fanId: string; associatedBans: string[] }>({
      async queryFn({ fanId, associatedBans }) {
        const bodyParams = { fanId, associatedBans };
        const options = { requestMethod: RequestMethod.POST, bodyParams, retryCount: 1 };
        const [error, hub] = await ask<BenefitsHubData>(API_ROUTES.BENEFITS_HUB.benefitsV2HubUrl, options);
        // Redux Toolkit expects an object with either error or data, so the pair from ask is
        // turned into one of them.
        return error ? { error: getErrorMessage(error) } : { data: hub };
      },
    }),
  }),
});

registerQueryService(benefitsHubApi);

export const { useGetBenefitsHubQuery } = benefitsHubApi;
