import { logger } from "@quarvel/core/logger";
import { type failureFate, NETWORK_CANCELED } from "@quarvel/core/network";
import { generateUniqueId, getAsArray, getErrorMessage, isRecord } from "@quarvel/core/utils/pure";
import type { LinkAnalytics } from "./analytics";
import {
  type AnswerLink,
  type AnswerMetaData,
  type AnswerRecord,
  type AssistantAnswer,
  normalizeTextResponse,
  type OrganicSearchResult,
  type PaymentDue,
  type PromoDetails,
} from "./answer";
import { type AnswerComponent, DialogComponentType, SalesComponentType } from "./components";
import type { ConversationReqType, ConversationRequest } from "./request";
import { mapSalesComponentsData, type SalesComponents } from "./salesComponents";
import { text } from "./texts";
import type { AgentNotificationRecord, NotificationType } from "./transcript";

export const ConversationType = {
  USER: "USER",
  LOADING: "LOADING",
  SYSTEM: "SYSTEM",
  AGENT: "AGENT",
} as const;

interface Item<Type extends keyof typeof ConversationType> {
  type: Type;
  /** Stays the same while the list around the item changes. */
  id: string;
  /** Milliseconds since 1970. */
  timestamp: string;
  /** Of a message and of the word of its failure: both go when it is sent again. */
  messageID?: string;
}

export interface UserItem extends Item<"USER"> {
  response: string;
  searchTerm: string;
  requestType: ConversationReqType;
  /** Why the agent has not got it; with "unknown" nobody knows whether they have. */
  failure?: ReturnType<typeof failureFate>;
  /** Why they were refused, if the service says so. */
  reason?: string;
  /** The same words may be refused again. */
  canEdit?: boolean;
}

interface LoadingItem extends Item<"LOADING"> {
  /** Nothing was asked yet: the app waits before it asks by itself, and the customer may write meanwhile. */
  isPause?: boolean;
}

/** What a link wanted to begin while a chat was open. */
export interface ChatDecision {
  analyticsData: LinkAnalytics;
  linkType: string;
  deepLinkParams: Record<string, unknown>;
  pageParams: Record<string, unknown>;
}

/** An answer has most of these, an error and a chat decision their own and the three lists. */
interface SystemResponse {
  summary: string[];
  citations: AnswerLink[];
  relatedQuestions: string[];
  organicSearchResults?: OrganicSearchResult[];
  metaData?: AnswerMetaData;
  chatIntent?: string;
  outro?: string;
  navigationalLinks?: AnswerLink[];
  promoDetails?: PromoDetails | null;
  callToAction?: string;
  isSalesFlow?: boolean;
  salesComponents?: SalesComponents;
  adaptiveCards?: unknown[];
  responseTimer?: number | string;
  paymentDue?: PaymentDue;
  sanityComponents?: AnswerComponent[];
  disambiguationType?: string;
  error?: unknown;
  errorMessage?: string;
  chatDecision?: ChatDecision;
}

export interface SystemItem extends Item<"SYSTEM"> {
  searchTerm: string;
  requestType: ConversationReqType;
  additionalParams?: Record<string, unknown>;
  response: SystemResponse;
  /** When the service was asked: the amounts in its answer are as old. */
  askedAt?: number;
  /** Of an error: the request to send again. One with a payload is not kept. */
  failedRequest?: ConversationRequest;
  /** It was typed, and the same words may be refused again. */
  canEdit?: boolean;
}

export interface AgentItem extends Item<"AGENT"> {
  searchTerm?: string;
  requestType?: ConversationReqType;
  response: {
    summary: string[];
    status: NotificationType | null;
    notifications: AgentNotificationRecord[];
    isAgentMessage: boolean;
    agentErrorNotification: AgentNotificationRecord | null;
    /** Seconds, counted from the item's timestamp. */
    waitTime?: number;
    connectMeLabel: string;
    agentName?: string;
  };
}

export type ConversationItem = UserItem | LoadingItem | SystemItem | AgentItem;

export const newItem = <Type extends keyof typeof ConversationType>(type: Type): Item<Type> => ({
  type,
  id: generateUniqueId(),
  timestamp: String(Date.now()),
});

export const getUserConversation = (
  searchTerm: string,
  requestType: ConversationReqType,
  messageID?: string,
): UserItem => ({
  ...newItem(ConversationType.USER),
  messageID,
  response: searchTerm,
  searchTerm,
  requestType,
});

export const getLoadingConversation = (isPause = false): LoadingItem => ({
  ...newItem(ConversationType.LOADING),
  isPause,
});

const systemItem = (
  searchTerm: string,
  requestType: ConversationReqType,
  response: Partial<SystemResponse>,
): SystemItem => ({
  ...newItem(ConversationType.SYSTEM),
  searchTerm,
  requestType,
  response: { summary: [], citations: [], relatedQuestions: [], ...response },
});

export function getSystemConversation(
  searchTerm: string,
  requestType: ConversationReqType,
  record: AnswerRecord,
  additionalParams?: Record<string, unknown>,
): SystemItem {
  const { agentResponse: answer = {}, jsondata } = record;
  const item = systemItem(searchTerm, requestType, {
    summary: summaryOf(record),
    citations: getAsArray(answer.source),
    relatedQuestions: getAsArray(answer.relatedQuestions).flatMap((related) => related?.question ?? []),
    organicSearchResults: getAsArray(answer.organicSearchResults),
    metaData: jsondata,
    chatIntent: jsondata?.intent ?? answer.headIntent,
    outro: answer.outro ?? "",
    navigationalLinks: getAsArray(answer.navigationalLinks),
    promoDetails: answer.promoDetails?.[0] ?? null,
    callToAction: answer.callToAction ?? "",
    isSalesFlow: answer.isSalesFlow ?? false,
    salesComponents: salesComponentsOf(answer),
    adaptiveCards: answer.adaptiveCards,
    responseTimer: answer.processingRules?.responseTimer,
    paymentDue: paymentDueIn({ ...jsondata, ...record }),
    sanityComponents: mapSanityComponents(answer),
    disambiguationType: answer.disambiguationType,
  });
  return { ...item, additionalParams };
}

const KNOWN_COMPONENTS: unknown[] = [
  ...Object.values(DialogComponentType),
  ...Object.values(SalesComponentType),
];

/** An answer that is only cards, all of them newer than this app, would be silence. */
function summaryOf({ agentResponse: answer = {}, isEscalation }: AnswerRecord): string[] {
  const summary = normalizeTextResponse(answer.response);
  const cards = getAsArray(answer.components).filter(isRecord);
  const isSeen = cards.some(({ componentType }) => KNOWN_COMPONENTS.includes(componentType));
  const hasMore = isEscalation || answer.signInPrompted || answer.adaptiveCards?.length;
  if (summary.length > 0 || cards.length === 0 || isSeen || hasMore) return summary;
  return [text("assistantConversation.unknownCards")];
}

const paymentDueIn = ({
  producttype,
  BanDetermined,
  Amount,
  feeamountdollar,
  merchantId,
}: PaymentDue): PaymentDue | undefined =>
  BanDetermined || Amount || feeamountdollar
    ? { producttype, BanDetermined, Amount, feeamountdollar, merchantId }
    : undefined;

function salesComponentsOf({ isSalesFlow, components }: AssistantAnswer): SalesComponents {
  try {
    if (isSalesFlow && components) return mapSalesComponentsData(components);
  } catch (error) {
    logger.error("Error in map sales conversation data:", error);
  }
  return mapSalesComponentsData([]);
}

function mapSanityComponents(answer: AssistantAnswer): AnswerComponent[] | undefined {
  const components = Array.isArray(answer.components) ? answer.components : [];
  if (answer.signInPrompted) return [...components, { componentType: DialogComponentType.SIGN_IN }];
  return answer.isSanity || answer.disambiguationType ? components : undefined;
}

/** Nothing for a request that the app itself has called off. */
export function getErrorConversation(
  searchTerm: string,
  requestType: ConversationReqType,
  error: unknown,
): SystemItem | undefined {
  const message = getErrorMessage(error);
  if (message === "Aborted" || message === NETWORK_CANCELED) return undefined;
  return systemItem(searchTerm, requestType, { error, errorMessage: text("assistantConversation.error") });
}

export const getChatDecisionConversation = (
  searchTerm: string,
  requestType: ConversationReqType,
  chatDecision: ChatDecision,
): SystemItem => systemItem(searchTerm, requestType, { chatDecision: { ...chatDecision } });

export const isChatDecision = (item: ConversationItem): item is SystemItem =>
  item.type === ConversationType.SYSTEM && Boolean(item.response.chatDecision);
