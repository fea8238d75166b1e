import type { LinkClick, PageLoad } from "@quarvel/core/analytics";

/** "sent" is unread. A deleted message stays in the answers, but is never listed or counted. */
export type MessageStatus = "sent" | "read" | "delete";

export interface MessageCenterMessage {
  id: string;
  /** The back end may bring kinds that this version cannot show. */
  type: "push" | "sms" | "email" | (string & {});
  status: MessageStatus;
  owner?: string;
  /** What was sent in several ways, or to several lines, comes as one message. */
  messageSources?: { id: string; owner: string }[];
  title?: string;
  body?: string;
  summary?: string;
  sentAt?: string | number;
  channels?: string[];
  /** Where an e-mail's content is. */
  url?: string;
}

export interface MessagesAnswer {
  messages?: MessageCenterMessage[];
  hasMoreMessages?: boolean;
  statusCode?: number;
}

export interface UnreadAnswer {
  hasUnreadMessage: boolean;
}

export interface StatusChangeEntry {
  contentId: string;
  owner: string;
  status: MessageStatus;
}

export interface InboxTexts {
  /** With "[[TOTAL_MESSAGES]]". */
  buttonAllMessages: string;
  /** With "[[NUM_OF_UNREAD]]". */
  buttonUnreadMessages: string;
  /** With "[[LAST_UPDATE]]". */
  pullToRefreshTextLastUpdated: string;
  swipeRead: string;
  swipeUnread: string;
  swipeDelete: string;
  noMessagesTitle: string;
  noMessagesBody: string;
  noUnreadMessagesTitle: string;
  noUnreadMessagesBody: string;
}

export interface ExtendedData {
  texts?: { inbox?: Partial<InboxTexts> };
  analytics?: {
    messageCenterPage?: { pageLoad?: PageLoad; errorRetryClick?: LinkClick };
    expandedViewPage?: { pageLoad?: PageLoad; linkClick?: LinkClick };
  };
  statusCode?: number;
}
