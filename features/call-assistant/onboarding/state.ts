/*
 * Loads the onboarding pages and sends the activation, through one query API that is registered
 * with the store as soon as this module is imported. The pages come out with the app's own words
 * under those that were sent.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { wordsOver } from "@quarvel/core/i18n";
import { baseQuery, createQueryApi, RequestMethod } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import type { OnBoardingData } from "./records";
import { ownPages } from "./texts";

const { baseUrl, onBoarding, activate } = QUERY_API_ROUTES.PERSONAL_ASSISTANT;

const onBoardingApi = createQueryApi({
  reducerPath: "personalAssistantOnBoardingApi",
  baseQuery: baseQuery({ baseUrl }),
  endpoints: (build) => ({
    getOnBoardingData: build.query<OnBoardingData, void>({
      query: () => ({ url: onBoarding }),
      // The own pages are fetched anew for each answer, not once at import.
      transformResponse: (sent: Partial<OnBoardingData>) => wordsOver(ownPages(), sent),
    }),
    // A change, but asked for like a query: each call of its trigger sends a request.
    activatePhoneLine: build.query<unknown, { isActivated: true }>({
      query: (body) => ({ url: activate, method: RequestMethod.POST, body }),
      keepUnusedDataFor: 0,
    }),
  }),
});

registerQueryService(onBoardingApi);

export const { useGetOnBoardingDataQuery, useLazyActivatePhoneLineQuery } = onBoardingApi;
