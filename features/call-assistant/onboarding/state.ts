import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { baseQuery, createQueryApi, RequestMethod } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import type { OnBoardingData } from "./records";

const { baseUrl, onBoarding, activate } = QUERY_API_ROUTES.PERSONAL_ASSISTANT;

const onBoardingApi = createQueryApi({
  reducerPath: "personalAssistantOnBoardingApi",
  baseQuery: baseQuery({ baseUrl }),
  endpoints: (build) => ({
    getOnBoardingData: build.query<OnBoardingData, void>({
      query: () => ({ url: onBoarding }),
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
