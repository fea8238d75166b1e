import type { PageLoad } from "@quarvel/core/analytics";
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import type { ScreenIds } from "@quarvel/features/call-assistant/names";

const { baseUrl, getScreenLabels } = QUERY_API_ROUTES.PERSONAL_ASSISTANT;

/** The texts of one screen; each screen knows its fields, and has words of its own for those that are missing. */
export interface ScreenLabels<Labels = object> {
  labels: Partial<Labels>;
  analytics?: { analyticsPageLoad?: PageLoad };
}

/** They may stand in a record of their own, or beside the analytics. */
const screenLabelsOf = ({ labels, analytics, ...beside }: Partial<ScreenLabels>): ScreenLabels => ({
  labels: labels ?? beside,
  analytics,
});

const screenLabelsApi = createQueryApi({
  reducerPath: "personalAssistantScreensLabelsAndAnalyticsApi",
  baseQuery: baseQuery({ baseUrl }),
  endpoints: (build) => ({
    getLabelsAndAnalyticsByScreenId: build.query<ScreenLabels, ScreenIds>({
      query: (id) => ({ url: getScreenLabels, params: { id } }),
      transformResponse: screenLabelsOf,
    }),
  }),
});

registerQueryService(screenLabelsApi);

export const { useGetLabelsAndAnalyticsByScreenIdQuery, useLazyGetLabelsAndAnalyticsByScreenIdQuery } =
  screenLabelsApi;
