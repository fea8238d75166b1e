/*
 * Defines the requests that read the rejected topics and change one of them, and registers them
 * with the store. TOPICS ties the two together: changeTopic names it for the change it keeps, and
 * each list that is read passes through withConfirmed under the same name.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { wordsOver } from "@quarvel/core/i18n";
import { baseQuery, createQueryApi, RequestMethod } from "@quarvel/core/network";
import { withConfirmed } from "@quarvel/core/sending";
import { registerQueryService } from "@quarvel/core/store";
import type { RejectedTopics, UpdateTopicBody } from "./records";
import { ownLabels } from "./texts";

const { baseUrl, getBlockedIntents, updateBlockedIntents } = QUERY_API_ROUTES.PERSONAL_ASSISTANT;

/** The answer that lists the rejected topics. */
export const TOPICS = "call assistant's topics";

export const rejectedCallApi = createQueryApi({
  reducerPath: "personalAssistantRejectedCallApi",
  baseQuery: baseQuery({ baseUrl }),
  endpoints: (build) => ({
    getBlockedIntentsList: build.query<RejectedTopics, void>({
      query: () => ({ url: getBlockedIntents }),
      extraOptions: { list: "rejectedIntents" },
      // The order matters: labels comes after the spread, so the filled-up labels replace the sent
      // ones. ownLabels is called anew for each answer, not once at loading.
      transformResponse: (sent: RejectedTopics) => ({
        ...withConfirmed(TOPICS, sent),
        labels: wordsOver(ownLabels(), sent.labels),
      }),
    }),
    // A change, but asked for like a query: each call of its trigger sends a request.
    updateBlockedIntentsList: build.query<unknown, UpdateTopicBody>({
      query: (body) => ({ url: updateBlockedIntents, method: RequestMethod.POST, body }),
      keepUnusedDataFor: 0,
    }),
  }),
});

registerQueryService(rejectedCallApi);

export const { useLazyGetBlockedIntentsListQuery } = rejectedCallApi;
