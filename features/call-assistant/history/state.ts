/*
 * Defines the requests of the call history: a day's calls, the summary of a window, and the report
 * that files a call. Answers are completed with the app's own words before they are cached, so
 * pages need not handle missing texts. A day also passes through `withConfirmed`, under the same
 * reading name that `fileCall` uses for its moves.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { wordsOver } from "@quarvel/core/i18n";
import { baseQuery, createQueryApi, RequestMethod } from "@quarvel/core/network";
import { withConfirmed } from "@quarvel/core/sending";
import { registerQueryService } from "@quarvel/core/store";
import type { CallsWindow } from "@quarvel/features/call-assistant/names";
import { categoryName } from "./feedbackRules";
import type {
  CallGroup,
  CallHistoryDay,
  CallHistorySummary,
  FeedbackAnswer,
  FeedbackReport,
} from "./records";
import { ownDay, ownSummary } from "./texts";

const { baseUrl, history, historyDetails, feedbackReport } = QUERY_API_ROUTES.PERSONAL_ASSISTANT;

/** A group in which no call was filed may say nothing but its type. */
type SentDay = Omit<CallHistoryDay, "groups"> & {
  groups: (Pick<CallGroup, "type"> & Partial<CallGroup>)[];
};

/**
 * Ties reports to days: a day's query provides this tag and a report invalidates it, so days in
 * use are read again. The summary carries no tag and is not refreshed this way.
 */
const FEEDBACK_TAG = "afterFeedbackSend";

/**
 * Built from the start alone, so two windows with the same start share one name whatever their
 * end.
 */
export const readingOfDay = ({ startedAfter }: CallsWindow) => `calls since ${startedAfter}`;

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
      // The day is merged first, so that a group's fallback title can use category names the back
      // end sent. The group is spread last, so its own values win: `{ type: "BLOCKED" }` gets the
      // title "Rejected" in English, an empty list and the general sentence for no calls.
      transformResponse(sent: SentDay, _meta, window): CallHistoryDay {
        const day = wordsOver(ownDay(), sent);
        const names = day.feedbackSheet.successMessagesForFeedBack;
        const noCalls = ownSummary().noCalls.title;
        const groups = sent.groups.map((group) => ({
          title: categoryName(group.type, names),
          calls: [],
          noCalls,
          ...group,
        }));
        return withConfirmed(readingOfDay(window), { ...day, groups });
      },
      providesTags: [FEEDBACK_TAG],
    }),
    getCallHistorySummaryData: build.query<CallHistorySummary, CallsWindow>({
      query: ({ startedAfter, startedBefore }) => ({ url: history, params: { startedAfter, startedBefore } }),
      // Fills in title and empty-state words only. A missing `summaryRecords` stays missing, which
      // lets a page tell a malformed answer from an empty list.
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

/**
 * Takes only the state of the mutation and leaves its trigger unused; reports are started by
 * `fileCall` under the same key.
 */
export const useLatestFeedback = () => callHistoryApi.useSendFeedbackReportMutation(FEEDBACK_SLOT)[1];
