/*
 * Keeps the lander's data in a query service of its own, with one query that reads the page and
 * one mutation that posts a new state of the assistant. Both are tied to one cache tag, so the
 * mutation marks the page data as stale and a mounted lander fetches them again. The service is
 * registered as the module loads, and `readAssistant` asks for the same data outside of a
 * component.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { baseQuery, createQueryApi, RequestMethod } from "@quarvel/core/network";
import { withConfirmed } from "@quarvel/core/sending";
import { askAnew, registerQueryService } from "@quarvel/core/store";
import { readLander } from "./readLander";
import type { LanderPageData, UpdateAssistantBody } from "./records";

const { baseUrl, landerPageData, updateAssistantEnabled } = QUERY_API_ROUTES.PERSONAL_ASSISTANT;

const LANDER_TAG = "LanderPageData";

/** The answer that tells which state the assistant is in. */
export const LANDER = "call assistant";

const landerPageApi = createQueryApi({
  reducerPath: "personalAssistantLanderPageApi",
  baseQuery: baseQuery({ baseUrl }),
  tagTypes: [LANDER_TAG],
  endpoints: (build) => ({
    getLanderPageData: build.query<LanderPageData, void>({
      query: () => ({ url: landerPageData }),
      // `readLander` turns the raw record into page data before `withConfirmed` gets it together
      // with `LANDER`, so the cache never holds the raw answer.
      transformResponse: (answer: Record<string, unknown>) => withConfirmed(LANDER, readLander(answer)),
      providesTags: [LANDER_TAG],
    }),
    updateAssistantEnabled: build.mutation<unknown, UpdateAssistantBody>({
      query: (body) => ({ url: updateAssistantEnabled, method: RequestMethod.POST, body }),
      invalidatesTags: [LANDER_TAG],
    }),
  }),
});

registerQueryService(landerPageApi);

export const { useGetLanderPageDataQuery, useUpdateAssistantEnabledMutation } = landerPageApi;

/** What holds now. An open lander shows it, too. */
export const readAssistant = () => askAnew(landerPageApi.endpoints.getLanderPageData, undefined);
