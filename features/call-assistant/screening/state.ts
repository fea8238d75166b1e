/*
 * Holds the requests of a call's page as one query API and registers it with the store. The
 * session answer is brought into one shape before it is cached, so readers find a transcript and a
 * full set of labels in it. Takeover and reject are built as queries too, though they change the
 * call, and are exported as lazy hooks that send nothing until they are triggered.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { wordsOver } from "@quarvel/core/i18n";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { askAnew, registerQueryService } from "@quarvel/core/store";
import type { UpdateTopicBody } from "@quarvel/features/call-assistant/topics";
import type { CallSession, SentSession, TakeoverAnswer } from "./records";
import { ownLabels } from "./texts";

const { baseUrl, session, takeover, reject, block } = QUERY_API_ROUTES.PERSONAL_ASSISTANT;

const callScreeningApi = createQueryApi({
  reducerPath: "personalAssistantCallScreeningApi",
  baseQuery: baseQuery({ baseUrl }),
  endpoints: (build) => ({
    getCallSessionData: build.query<CallSession, { id: string }>({
      query: (params) => ({ url: session, params }),
      // The order decides: the empty transcript gives way to one that was sent, and labels come
      // last so that the merged set replaces the raw one. Labels that stand beside the call's
      // facts are found because sent itself is then used as their source.
      transformResponse: (sent: SentSession): CallSession => ({
        transcript: [],
        ...sent,
        labels: wordsOver(ownLabels(), sent.labels ?? sent),
      }),
      keepUnusedDataFor: 0,
    }),
    takeover: build.query<TakeoverAnswer, { id: string }>({
      query: (params) => ({ url: takeover, params, isChange: true }),
    }),
    reject: build.query<unknown, { id: string }>({
      query: (params) => ({ url: reject, params, isChange: true }),
    }),
    /** The older way to reject a topic; the app takes that of the topics. */
    block: build.query<unknown, UpdateTopicBody>({
      query: ({ ...params }) => ({ url: block, params, isChange: true }),
    }),
  }),
});

registerQueryService(callScreeningApi);

/** The call as it is now. An open page shows it, too. */
export const readSession = (id: string) => askAnew(callScreeningApi.endpoints.getCallSessionData, { id });

export const { useGetCallSessionDataQuery, useLazyTakeoverQuery, useLazyRejectQuery } = callScreeningApi;
