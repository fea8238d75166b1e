import type { ChatParams } from "./names";

/** The native pages for which the chat may ask. */
export const NativeFlowPageIds = { SPEED_TEST: "speedTest", SEARCH_STACK_NAME: "SEARCH_STACK_NAME" } as const;
export type NativeFlowPageId = (typeof NativeFlowPageIds)[keyof typeof NativeFlowPageIds];

export interface ChatAnswer<Data> {
  data: Data;
  headers?: Record<string, string>;
  status: 200;
}

/** Rejects when the answer is no success. */
type ChatSender<Sent> = <Data>(
  baseUrl: string,
  path: string,
  sent: Sent,
  headers?: Record<string, string>,
  timeoutMs?: number,
  shouldRetry?: boolean,
) => Promise<ChatAnswer<Data>>;

export interface ChatEvent {
  reportingType: "userAction" | "linkClick";
  pageName: string;
  pageOriginUrl: string;
  eventCode?: string;
  EventCode?: string;
  statusCode?: string;
  successFlag?: string;
  linkPosition?: string;
  linkName?: string;
  linkDestinationUrl?: string;
  [field: string]: unknown;
}

/** All that the chat knows of the app. */
export interface ChatHost {
  /** Serves the chat-logic service and the contact-us page. */
  domain: string;
  deepLinkParams?: { params?: ChatParams };
  pageAttributes?: { userLevelAttributes?: { id?: string; linkDesintationUrl?: string } };
  /** The session's cookie, which is renewed now and then. */
  authCookie(): Promise<string>;
  userFirstName?: string;
  sendGetRequest: ChatSender<Record<string, unknown>>;
  sendPostRequest: ChatSender<object>;
  navigateToPage(page: NativeFlowPageId): void;
  /** Opens a link that leaves the chat. */
  onLoadWebViewHandler(url: string): void;
  triggerAdobeEvent?(event: ChatEvent): void;
  /** Something has come from the agent's side. */
  onChatMessage?(): void;
}
