/*
 * Holds the plain rules on messages: which ones count as unread or listed, what a change of status
 * sends, and what a row says. Apart from reading texts and logging warnings, the functions work on
 * their arguments alone.
 */
import { logger } from "@quarvel/core/logger";
import type { MessageCenterMessage, MessageStatus, StatusChangeEntry } from "./answers";
import { text } from "./texts";

export interface MessagesQuantity {
  all: number;
  unread: number;
}

export const isUnread = ({ status }: MessageCenterMessage) => status === "sent";
export const isListed = ({ status }: MessageCenterMessage) => status !== "delete";

/**
 * A deleted message is in neither count: one sent, one read and one deleted give 2 in all and 1
 * unread.
 */
export const getTotalCount = (messages: MessageCenterMessage[]): MessagesQuantity => ({
  all: messages.filter(isListed).length,
  unread: messages.filter(isUnread).length,
});

export const toggledStatus = (status: MessageStatus): MessageStatus => (status === "read" ? "sent" : "read");

export function buildMessagesForUpdate(
  { id, owner, messageSources }: MessageCenterMessage,
  status: MessageStatus,
): StatusChangeEntry[] {
  // Each source goes out under its own id and owner, and the message's own id is then left out;
  // only without sources does it stand in.
  if (messageSources?.length) {
    return messageSources.map((source) => ({ contentId: source.id, owner: source.owner, status }));
  }
  if (!owner) logger.warn(`buildMessagesForUpdate:: message's id ${id} is missing owner field`);
  return [{ contentId: id, owner: owner ?? "", status }];
}

const KINDS = ["push", "sms", "email"] as const;

/** The name of a kind of message or of a channel; nothing for one that this version does not know. */
export function wordFor(group: "kinds" | "channels", key: string): string | undefined {
  // Checked against the known kinds first, so an unknown key is never looked up as a text.
  const kind = KINDS.find((known) => known === key);
  return kind && text(`messageCenter.${group}.${kind}`);
}

/** What a message's row says. */
export function buildMessageText({ id, type, title, body = "", summary = "" }: MessageCenterMessage) {
  switch (type) {
    case "email":
      return { title: title || text("messageCenter.noTitleEmail"), preview: "" };
    case "sms":
      return { title: body, preview: "" };
    case "push":
      // Without a title the body moves up into its place and the summary is dropped.
      return title ? { title, preview: summary } : { title: body, preview: "" };
    default:
      logger.warn(`MessageContentComponent:: Unhandled message type for message id: ${id} type: ${type}`);
      return { title: "", preview: "" };
  }
}
