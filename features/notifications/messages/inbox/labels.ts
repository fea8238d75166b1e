/*
 * Builds the two filter buttons of the inbox and turns a segment back into the filter it stands
 * for. The segment ids tie both directions together: getSegments writes them and filterOf reads
 * them. The visible label is a template handed in by the caller and stays undefined where that
 * text is missing, whereas the spoken label comes from text() and so exists without it.
 */
import type { Segment } from "@quarvel/ui/design-system/segmented";
import type { InboxTexts } from "../answers";
import type { MessagesQuantity } from "../messages";
import { text } from "../texts";

const MAX_NUMBER_MESSAGE_FOR_LABEL = 99;

export const MessageCenterFilterType = { ALL: "all", UNREAD: "unread" } as const;
export type MessageCenterFilterType = (typeof MessageCenterFilterType)[keyof typeof MessageCenterFilterType];

const ALL_SEGMENT = "all_messages_id";

/**
 * The cap belongs to the visible label alone: 99 is written "99", 100 becomes "99+".
 */
const written = (count: number) =>
  count > MAX_NUMBER_MESSAGE_FOR_LABEL ? `${MAX_NUMBER_MESSAGE_FOR_LABEL}+` : String(count);

/** Screen readers hear the counts in full. */
export function getSegments({ all, unread }: MessagesQuantity, texts: Partial<InboxTexts> = {}): Segment[] {
  return [
    {
      id: ALL_SEGMENT,
      label: texts.buttonAllMessages?.replace("[[TOTAL_MESSAGES]]", written(all)),
      accessibilityLabel:
        all === 1
          ? text("messageCenter.filters.allSingleButton")
          : text("messageCenter.filters.allManyButton").replace("[[NUM_OF_MESSAGES]]", String(all)),
    },
    {
      id: "unread_messages_id",
      label: texts.buttonUnreadMessages?.replace("[[NUM_OF_UNREAD]]", written(unread)),
      accessibilityLabel:
        unread === 1
          ? text("messageCenter.filters.unreadSingleButton")
          : text("messageCenter.filters.unreadManyButton").replace("[[NUM_OF_UNREAD]]", String(unread)),
    },
  ];
}

/**
 * An id other than ALL_SEGMENT counts as unread, so a third segment would need its own case here.
 */
export const filterOf = ({ id }: Segment): MessageCenterFilterType =>
  id === ALL_SEGMENT ? MessageCenterFilterType.ALL : MessageCenterFilterType.UNREAD;

/** The back end's editors write line breaks as "\n". */
export const convertEscapedNewlines = (words = "") => words.replaceAll("\\n", "\n");
