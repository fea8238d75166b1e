export type {
  ExtendedData,
  InboxTexts,
  MessageCenterMessage,
  MessagesAnswer,
  StatusChangeEntry,
  UnreadAnswer,
} from "./answers";
export { MessageCenterScreenName } from "./names";
