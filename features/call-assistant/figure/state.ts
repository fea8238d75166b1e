import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import type { AssistantColors } from "@quarvel/features/call-assistant/names";

const { baseUrl, selectedPreferences } = QUERY_API_ROUTES.PERSONAL_ASSISTANT;

export interface SelectedPreferences {
  colorName: AssistantColors;
}

export const ICON_COLOR_TAG = "getPAIconColor";

/** The figure's colour stands on many pages; the preferences add what only they read and change. */
export const personalAssistantPreferencesApi = createQueryApi({
  reducerPath: "personalAssistantPreferencesApi",
  baseQuery: baseQuery({ baseUrl }),
  refetchOnMountOrArgChange: true,
  tagTypes: [ICON_COLOR_TAG],
  endpoints: (build) => ({
    getPAIconColor: build.query<SelectedPreferences, void>({
      query: () => ({ url: selectedPreferences }),
      keepUnusedDataFor: 300,
      providesTags: [ICON_COLOR_TAG],
    }),
  }),
});

registerQueryService(personalAssistantPreferencesApi);

export const { useGetPAIconColorQuery } = personalAssistantPreferencesApi;
