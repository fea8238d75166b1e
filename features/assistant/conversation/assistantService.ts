/*
 * Carries the assistant's calls to its service and resolves them to a pair of error and answer, so
 * a caller tests the first element before it reads the second; fetchForYouItems throws instead.
 * Where the shape of an answer matters, ask first demands an object as payload, and holding then
 * demands the field without which the answer is of no use. Calls through tell get neither check
 * here.
 */
import { appConfig } from "@quarvel/core/config";
import { ASSISTANT_ROUTES } from "@quarvel/core/config/routes";
import { network, RequestMethod, type RequestOptions, tell } from "@quarvel/core/network";
import { isRecord, type ServiceResult, until } from "@quarvel/core/utils/pure";
import { BOT_ANSWER_TIMEOUT_MS } from "@quarvel/features/dialog";
import type { AgentDetails, AggregateInfo } from "./agentRouting";
import { ComponentTypes, type ImpressionData } from "./analytics";
import type { AnswerRecord, ConversationMeta } from "./answer";
import { APPID, type QuestionBody } from "./request";
import type { StaticCMSData } from "./staticContent";
import type { Thread, ThreadRecord } from "./threads";
import type { TranscriptAnswer } from "./transcript";

/**
 * An array passes the payload check too, since its typeof is "object"; listIn depends on that for
 * bare lists. The cast checks no fields, so a caller that needs one has to look for it.
 */
async function ask<Answer>(path: string, options: RequestOptions): Promise<ServiceResult<Answer>> {
  const [error, answer] = await until(network.sendRequest(appConfig.brenlowBaseUrl, path, options));
  if (error) return [error, undefined];
  if (typeof answer.payload !== "object" || !answer.payload) return [new Error("No valid data"), undefined];
  return [undefined, answer.payload as Answer];
}

/** An answer without what it was asked for is a failure too. */
const holding = <Answer>(
  result: ServiceResult<Answer>,
  isWhole: (answer: Answer) => unknown,
): ServiceResult<Answer> =>
  result[0] || isWhole(result[1]) ? result : [new Error("No valid data"), undefined];

const posting = (body: object, signal?: AbortSignal): RequestOptions => ({
  requestMethod: RequestMethod.POST,
  bodyParams: { appId: APPID, ...body },
  signal,
});

const post = <Answer>(path: string, body: object, signal?: AbortSignal) =>
  ask<Answer>(path, posting(body, signal));

type Message = Omit<QuestionBody, "appId">;

/**
 * An escalation counts as an answer even without agentResponse; a body of {} has neither and ends
 * as "No valid data". A bot may take longer to answer than the default timeout allows.
 */
export const askQuestion = async (question: Message, signal?: AbortSignal) =>
  holding(
    await ask<AnswerRecord>(ASSISTANT_ROUTES.question, {
      ...posting(question, signal),
      timeout: BOT_ANSWER_TIMEOUT_MS,
    }),
    ({ agentResponse, isEscalation }) => agentResponse || isEscalation,
  );

/** The reference of the open conversation, or a new one without a question. */
export const getConversationMeta = async (conversationId: string | undefined, signal: AbortSignal) =>
  holding(
    await post<ConversationMeta>(ASSISTANT_ROUTES.meta, { conversationId }, signal),
    ({ conversationId }) => conversationId,
  );

export const endConversation = (conversationId: string) =>
  tell(ASSISTANT_ROUTES.end, posting({ conversationId }));

export const getStaticContent = () =>
  ask<Partial<StaticCMSData>>(ASSISTANT_ROUTES.staticContent, { outlivesSession: true });

export const getAggregateInfo = (signal: AbortSignal) =>
  ask<AggregateInfo>(ASSISTANT_ROUTES.aggregateInfo, { signal });

/** The answer may be empty: from then on the polls tell how things stand. */
export async function requestAgent(
  request: Message & ConversationMeta & { agentDetails: AgentDetails },
  signal: AbortSignal,
): Promise<ServiceResult<TranscriptAnswer>> {
  // Goes through tell, since ask would turn an empty answer into an error although the call may
  // have arrived. What is no record becomes {}, so the caller can read fields from it.
  const [error, answer] = await tell(ASSISTANT_ROUTES.connect, posting(request, signal));
  return error ? [error, undefined] : [undefined, isRecord(answer) ? answer : {}];
}

export const postToAgent = (message: Message, signal: AbortSignal) =>
  tell(ASSISTANT_ROUTES.agentMessage, posting(message, signal));

export const getLiveAgentResponse = (chatSessionId: string, index: number, signal: AbortSignal) =>
  ask<TranscriptAnswer>(ASSISTANT_ROUTES.transcript, {
    queryParams: { chatSessionId, index },
    // The next poll is the repetition.
    retryCount: 0,
    signal,
  });

/** A list comes bare, or in a record. */
const listIn = <Entry>(answer: unknown): Entry[] | undefined =>
  [answer, ...(isRecord(answer) ? [answer.data, answer.threads] : [])].find((found): found is Entry[] =>
    Array.isArray(found),
  );

/**
 * An empty list is a success here; an answer in which listIn finds no list is an error.
 */
export async function getThreads(
  queryParams: { userId: string; pageSize?: number },
  signal: AbortSignal,
): Promise<ServiceResult<Thread[]>> {
  const [error, answer] = await ask<unknown>(ASSISTANT_ROUTES.threads, { queryParams, signal });
  if (error) return [error, undefined];
  const threads = listIn<Thread>(answer);
  return threads ? [undefined, threads] : [new Error("No valid data"), undefined];
}

/**
 * Encoding keeps the id one segment of the path: "a/b" becomes "a%2Fb". An empty messages list
 * passes, a missing one fails.
 */
export const getThread = async (asyncId: string, signal: AbortSignal) =>
  holding(
    await ask<ThreadRecord>(`${ASSISTANT_ROUTES.threads}/${encodeURIComponent(asyncId)}`, { signal }),
    ({ messages }) => Array.isArray(messages),
  );

export interface ForYouItem {
  id: string;
  title: string;
  analyticsData: ImpressionData;
}

/** The topics to suggest; rejects when there are none. */
export async function fetchForYouItems(signal?: AbortSignal): Promise<ForYouItem[]> {
  const [error, answer] = await ask<unknown>(ASSISTANT_ROUTES.forYou, { signal });
  if (error) throw error;
  const entries = listIn<{ title: string }>(answer);
  // Unlike in getThreads, an empty list is a failure here.
  if (!entries?.length) throw new Error("No valid data");
  // The index keeps ids apart when two topics share a title. It counts from 0 in the id and from 1
  // in linkOrder.
  return entries.map(({ title }, index) => ({
    id: `${index}-${title}`,
    title,
    analyticsData: { linkName: title, linkOrder: index + 1, componentName: ComponentTypes.FOR_YOU },
  }));
}
