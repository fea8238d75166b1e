export { ConfirmationSheet } from "./ConfirmationSheet";
export { blockTopic, readTopics, removeItemFromList } from "./changeTopic";
export { RejectedCallsActionSheet } from "./RejectedCallsActionSheet";
export type { RejectedTopics, UpdateTopicBody } from "./records";
export { CustomHeaderComponent } from "./sheetPieces";
