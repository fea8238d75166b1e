import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { wordsOver } from "@quarvel/core/i18n";
import { baseQuery, createQueryApi, RequestMethod } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import type { CallsWindow } from "@quarvel/features/call-assistant/names";
import type {
  CallGroup,
  CallHistoryDay,
  CallHistorySummary,
  FeedbackAnswer,
  FeedbackReport,
} from "./records";
import { ownDay, ownSummary } from "./texts";

const { baseUrl, history, historyDetails, feedbackReport } = QUERY_API_ROUTES.PERSONAL_ASSISTANT;

/** A group in which no call was filed may say nothing but its name. */
type SentDay = Omit<CallHistoryDay, "groups"> & {
  groups: (Omit<CallGroup, "calls" | "noCalls"> & Partial<CallGroup>)[];
};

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
      transformResponse: (sent: SentDay) => ({
        ...wordsOver(ownDay(), sent),
        groups: sent.groups.map((group) => ({ calls: [], noCalls: ownSummary().noCalls.title, ...group })),
      }),
      providesTags: [FEEDBACK_TAG],
    }),
    getCallHistorySummaryData: build.query<CallHistorySummary, CallsWindow>({
      query: ({ startedAfter, startedBefore }) => ({ url: history, params: { startedAfter, startedBefore } }),
      transformResponse: (sent: Partial<CallHistorySummary>): CallHistorySummary =>
        wordsOver(ownSummary(), sent),
    }),
    sendFeedbackReport: build.mutation<FeedbackAnswer, FeedbackReport>({
      // What the call had before undoes the report.
      query: (body) => ({ url: feedbackReport, method: RequestMethod.POST, body, needsPayload: true }),
      invalidatesTags: [FEEDBACK_TAG],
    }),
  }),
});

registerQueryService(callHistoryApi);

export const { useGetCallHistoryDataQuery, useGetCallHistorySummaryDataQuery } = callHistoryApi;

/** All reports share one state, so that each page knows of those that outlive the page of their press. */
export const FEEDBACK_SLOT = { fixedCacheKey: "callFeedback" };

export const useLatestFeedback = () => callHistoryApi.useSendFeedbackReportMutation(FEEDBACK_SLOT)[1];
