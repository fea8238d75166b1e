/** What the back end calls things, and the ids by which parts of the assistant find each other. */

/** The screens whose texts come by the labels service. */
export const ScreenIds = {
  ALLOW_CONFIRMATION_MODAL: "allowConfirmationModal",
  CONTACTS: "contacts",
  NOTIFICATIONS: "notifications",
} as const;
export type ScreenIds = (typeof ScreenIds)[keyof typeof ScreenIds];

/** The buttons of the lander. */
export const IMenuButtonTypes = {
  VIEW_REPORTS: "VIEW_REPORTS",
  VIEW_ALL_REPORTS: "VIEW_ALL_REPORTS",
  MANAGE_TOPICS: "MANAGE_TOPICS",
  EDIT_PREFERENCES: "EDIT_PREFERENCES",
  PAUSE: "PAUSE",
  PLAY: "PLAY",
  DEACTIVATE: "DEACTIVATE",
} as const;
export type IMenuButtonTypes = (typeof IMenuButtonTypes)[keyof typeof IMenuButtonTypes];

/** The page over which the rejected topics were opened. */
export const RejectedCallsSheetHolderPage = { LANDER: "LANDER", SCREENING: "SCREENING" } as const;
export type RejectedCallsSheetHolderPage =
  (typeof RejectedCallsSheetHolderPage)[keyof typeof RejectedCallsSheetHolderPage];

/** `SheetManager` shows the assistant's sheets by these. */
export const RejectedCallsSheetsIds = {
  REJECTED_CALLS: "personalAssistantRejectedCallsSheet",
  CONFIRMATION_MODAL: "personalAssistantRejectedCallsConfirmationModal",
  REJECT_TOPIC_CONFIRMATION_MODAL: "rejectTopicConfirmationModal",
  FEEDBACK_ACTION_SHEET_ID: "FEEDBACK_ACTION_SHEET_ID",
} as const;

/** How the assistant filed a finished call. */
export const CallHistoryCardType = {
  IMPORTANT: "IMPORTANT",
  /** It was rejected. */
  BLOCKED: "BLOCKED",
  UNCATEGORIZED: "UNCATEGORIZED",
} as const;
export type CallHistoryCardType = (typeof CallHistoryCardType)[keyof typeof CallHistoryCardType];

export const FeedbackButtonTypes = { THUMBS_UP: "THUMBS_UP", THUMBS_DOWN: "THUMBS_DOWN" } as const;
export type FeedbackButtonTypes = (typeof FeedbackButtonTypes)[keyof typeof FeedbackButtonTypes];

export const FeedbackReportModalButtonTypes = {
  ...CallHistoryCardType,
  REMOVE_FROM_REJECTED: "REMOVE_FROM_REJECTED",
  CANCEL: "CANCEL",
} as const;
export type FeedbackReportModalButtonTypes =
  (typeof FeedbackReportModalButtonTypes)[keyof typeof FeedbackReportModalButtonTypes];

export const FeedbackSentimentType = {
  NEGATIVE: "NEGATIVE",
  POSITIVE: "POSITIVE",
  NEUTRAL: "NEUTRAL",
} as const;
export type FeedbackSentimentType = (typeof FeedbackSentimentType)[keyof typeof FeedbackSentimentType];

/** Who speaks in a transcript. */
export const AuthorId = { ASSISTANT: "ASSISTANT", CALLER: "CALLER" } as const;
export type AuthorId = (typeof AuthorId)[keyof typeof AuthorId];

export const UtteranceState = {
  GREETING: "GREETING",
  QUESTION: "ASSISTANT_UTTERANCE",
  RESPONSE: "CALLER_UTTERANCE",
  CLOSING: "CLOSING",
} as const;
export type UtteranceState = (typeof UtteranceState)[keyof typeof UtteranceState];

/** The colours that the customer can give the assistant's figure. */
export const AssistantColors = {
  CYAN: "CYAN",
  BLUE: "BLUE",
  PINK: "PINK",
  CORAL: "CORAL",
  GREEN: "GREEN",
  YELLOW: "YELLOW",
} as const;
export type AssistantColors = (typeof AssistantColors)[keyof typeof AssistantColors];

export const ColorRGB: Record<AssistantColors, string> = {
  CYAN: "#16F1FD",
  BLUE: "#8BB4F8",
  PINK: "#FDC8F8",
  CORAL: "#FDBDBC",
  GREEN: "#C6F1BE",
  YELLOW: "#FDE69C",
};

export const VoiceStyle = { FORMAL: "FORMAL", FRIENDLY: "FRIENDLY" } as const;
export type VoiceStyle = (typeof VoiceStyle)[keyof typeof VoiceStyle];
