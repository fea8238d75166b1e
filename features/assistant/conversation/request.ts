import type { DialogPayment } from "@quarvel/features/dialog";
import type { LinkAnalytics } from "./analytics";

/** The assistant's application id. */
export const APPID = "vozidi";

export const ConversationReqType = {
  /** An answer that the app puts in by itself. */
  GREETING: "GREETING",
  /** The question that begins a conversation. */
  QUESTION: "QUESTION",
  FIRST_FOLLOW_UP: "FIRST_FOLLOW_UP",
  FIRST_RESUME_FOLLOW_UP: "FIRST_RESUME_FOLLOW_UP",
  FOLLOW_UP: "FOLLOW_UP",
  FOR_YOU: "FOR_YOU",
  RELATED_QUESTION: "RELATED_QUESTION",
  /** A chip, a choice, a form or a card's action. */
  BLOCK_ANSWER: "BLOCK_ANSWER",
  RESPONSE_TIMER: "RESPONSE_TIMER",
  CONTEXTUAL_INVOCATION: "CONTEXTUAL_INVOCATION",
  ACTIVE_CHAT_DECISION: "ACTIVE_CHAT_DECISION",
  PUSH_NOTIFICATION_MESSAGE: "PUSH_NOTIFICATION_MESSAGE",
  CONNECT_TO_AGENT: "CONNECT_TO_AGENT",
  USER_MESSAGE_TO_AGENT: "USER_MESSAGE_TO_AGENT",
  FIRST_USER_MESSAGE_TO_AGENT: "FIRST_USER_MESSAGE_TO_AGENT",
  RESUME_USER_MESSAGE_TO_AGENT: "RESUME_USER_MESSAGE_TO_AGENT",
  APP_STATE_CHANGE: "APP_STATE_CHANGE",
} as const;
export type ConversationReqType = keyof typeof ConversationReqType;

export interface ConversationRequest {
  searchTerm: string;
  requestType: ConversationReqType;
  /** Passed through to the service, and kept with the answer. */
  additionalParams?: Record<string, unknown>;
  /** What a form, a choice or a card answers. Card numbers travel in it: it is never stored, logged or sent again. */
  payload?: object;
  /** Absent for what pays nothing. Without an answer nobody knows whether the money has moved. */
  payment?: DialogPayment;
  /** What the customer's bubble shows, where the search term is not meant to be read. */
  displayText?: string;
  /** The customer gets no bubble. */
  isSilent?: boolean;
  /** The same when it is sent again, so that it is heard once. */
  messageID?: string;
  /** The line of business whose agents a connect request asks for. */
  lob?: string;
}

/** A question as it goes to the service. */
export interface QuestionBody
  extends Pick<
    ConversationRequest,
    "searchTerm" | "requestType" | "additionalParams" | "payload" | "messageID"
  > {
  appId: string;
  /** Missing in the question that begins a conversation. */
  conversationId?: string;
  /** The link that opened the assistant. */
  analyticsData?: LinkAnalytics;
}

const TO_AGENT: ConversationReqType[] = [
  ConversationReqType.USER_MESSAGE_TO_AGENT,
  ConversationReqType.FIRST_USER_MESSAGE_TO_AGENT,
  ConversationReqType.RESUME_USER_MESSAGE_TO_AGENT,
  ConversationReqType.APP_STATE_CHANGE,
];

const TYPED: ConversationReqType[] = [
  ConversationReqType.QUESTION,
  ConversationReqType.FIRST_FOLLOW_UP,
  ConversationReqType.FIRST_RESUME_FOLLOW_UP,
  ConversationReqType.FOLLOW_UP,
];

type Typed = { requestType?: ConversationReqType };

/** The customer's own words to the assistant. */
export const isTypedRequest = ({ requestType }: Typed) => TYPED.some((type) => type === requestType);

export const isAgentRequest = ({ requestType }: Typed) => TO_AGENT.some((type) => type === requestType);

export const isConnectToAgentRequest = ({ requestType }: Typed) =>
  requestType === ConversationReqType.CONNECT_TO_AGENT;

/** The contact centre wants a text with every request, also with those that the customer did not write. */
export const AGENT_CONNECTION_PLACEHOLDER_MESSAGE = "Connect to agent";

export const connectRequest = (lob?: string): ConversationRequest => ({
  searchTerm: AGENT_CONNECTION_PLACEHOLDER_MESSAGE,
  requestType: ConversationReqType.CONNECT_TO_AGENT,
  lob,
});
