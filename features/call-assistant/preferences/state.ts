import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { wordsOver } from "@quarvel/core/i18n";
import { RequestMethod } from "@quarvel/core/network";
import { askAnew } from "@quarvel/core/store";
import { ICON_COLOR_TAG, personalAssistantPreferencesApi } from "@quarvel/features/call-assistant/figure";
import type { PreferencesData, SentPreferences, UpdatePreferencesBody } from "./records";
import { ownSteps } from "./texts";

const { preferences, updatePreferences } = QUERY_API_ROUTES.PERSONAL_ASSISTANT;

const preferencesApi = personalAssistantPreferencesApi.injectEndpoints({
  endpoints: (build) => ({
    getPreferencesData: build.query<PreferencesData, void>({
      query: () => ({ url: preferences }),
      extraOptions: { field: "edit" },
      transformResponse: (sent: SentPreferences): PreferencesData => ({
        ...wordsOver(ownSteps(), sent),
        hasNameStep: !!sent.nameCustomization,
      }),
      keepUnusedDataFor: 0,
    }),
    updatePreferences: build.mutation<unknown, UpdatePreferencesBody>({
      query: (body) => ({ url: updatePreferences, method: RequestMethod.POST, body }),
      invalidatesTags: [ICON_COLOR_TAG],
    }),
  }),
});

export const { useGetPreferencesDataQuery, useUpdatePreferencesMutation } = preferencesApi;

/** What is stored now. */
export const readPreferences = () => askAnew(preferencesApi.endpoints.getPreferencesData, undefined);
