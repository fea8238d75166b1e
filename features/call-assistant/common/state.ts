import type { PageLoad } from "@quarvel/core/analytics";
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import type { ScreenIds } from "@quarvel/features/call-assistant/names";

const { baseUrl, getScreenLabels } = QUERY_API_ROUTES.PERSONAL_ASSISTANT;

/** The texts of one screen; each screen knows its fields. */
export interface ScreenLabels<Labels = unknown> {
  labels: Labels;
  analytics?: { analyticsPageLoad?: PageLoad };
}

const screenLabelsApi = createQueryApi({
  reducerPath: "personalAssistantScreensLabelsAndAnalyticsApi",
  baseQuery: baseQuery({ baseUrl }),
  endpoints: (build) => ({
    getLabelsAndAnalyticsByScreenId: build.query<ScreenLabels, ScreenIds>({
      query: (id) => ({ url: getScreenLabels, params: { id } }),
      extraOptions: { field: "labels" },
    }),
  }),
});

registerQueryService(screenLabelsApi);

export const { useGetLabelsAndAnalyticsByScreenIdQuery, useLazyGetLabelsAndAnalyticsByScreenIdQuery } =
  screenLabelsApi;
