import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { baseQuery, createQueryApi, RequestMethod } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import type { CallsWindow } from "@quarvel/features/call-assistant/names";
import type { CallHistoryDay, CallHistorySummary, FeedbackAnswer, FeedbackReport } from "./records";

const { baseUrl, history, historyDetails, feedbackReport } = QUERY_API_ROUTES.PERSONAL_ASSISTANT;

const FEEDBACK_TAG = "afterFeedbackSend";

export const callHistoryApi = createQueryApi({
  reducerPath: "personalAssistantCallHistoryApi",
  baseQuery: baseQuery({ baseUrl }),
  tagTypes: [FEEDBACK_TAG],
  endpoints: (build) => ({
    getCallHistoryData: build.query<CallHistoryDay, CallsWindow>({
      query: ({ startedAfter, startedBefore }) => ({
        url: historyDetails,
        params: { startedAfter, startedBefore },
      }),
      extraOptions: { list: "groups" },
      providesTags: [FEEDBACK_TAG],
    }),
    getCallHistorySummaryData: build.query<CallHistorySummary, CallsWindow>({
      query: ({ startedAfter, startedBefore }) => ({ url: history, params: { startedAfter, startedBefore } }),
    }),
    sendFeedbackReport: build.mutation<FeedbackAnswer, FeedbackReport>({
      query: (body) => ({ url: feedbackReport, method: RequestMethod.POST, body }),
      invalidatesTags: [FEEDBACK_TAG],
    }),
  }),
});

registerQueryService(callHistoryApi);

export const { useGetCallHistoryDataQuery, useGetCallHistorySummaryDataQuery } = callHistoryApi;

/** All reports share one state, so that each page knows of those that outlive the page of their press. */
export const FEEDBACK_SLOT = { fixedCacheKey: "callFeedback" };

export const useLatestFeedback = () => callHistoryApi.useSendFeedbackReportMutation(FEEDBACK_SLOT)[1];
