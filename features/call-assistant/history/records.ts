import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import type { FormTemplate } from "@quarvel/features/call-assistant/common";
import type {
  CallHistoryCardType,
  CallsWindow,
  FeedbackReportModalButtonTypes,
  FeedbackSentimentType,
} from "@quarvel/features/call-assistant/names";

export interface DaySummary extends Partial<CallsWindow> {
  displayDate?: string;
  description?: string;
}

export interface CallHistorySummary {
  title: string;
  /** Said when the assistant has answered no call in the whole window. */
  noCalls: { title: string; description: string };
  /** Missing in a malformed answer. */
  summaryRecords?: DaySummary[];
  analytics?: { analyticsPageLoad?: PageLoad };
}

export interface CallRecord {
  /** That of its session. */
  id: string;
  callerName?: string;
  callerNumber?: string;
  /** When it came, ready to be shown. */
  timestamp: string;
  intentText?: string;
  sentiment?: FeedbackSentimentType;
}

export interface CallGroup {
  type: CallHistoryCardType;
  title: string;
  noCalls: string;
  calls: CallRecord[];
}

export interface FeedbackActionButton {
  type: FeedbackReportModalButtonTypes;
  title?: string;
  analyticsClick?: FormTemplate;
}

export interface SuccessMessages {
  /** Holds "[[label]]". */
  successReCategorizeTitle?: string;
  important?: string;
  blocked?: string;
  uncategorized?: string;
}

export interface FeedbackSheetData {
  title: string;
  description: string;
  actionButtons?: FeedbackActionButton[];
  successMessagesForFeedBack?: SuccessMessages;
  undoButton: string;
  analytics?: { pageLoad?: PageLoad };
}

export interface HistoryAnalytics {
  analyticsPageLoad?: PageLoad;
  thumbsUpSwipe?: FormTemplate;
  allowIntentConfirmationModal?: { yesRemoveFormResponse?: FormTemplate };
  rejectIntentConfirmationModal?: { yesRemoveFormResponse?: FormTemplate };
}

/** The calls of one day. */
export interface CallHistoryDay {
  header: { title1: string; title2?: string; time: string };
  groups: CallGroup[];
  labels: { thumbsUp: string; thumbsDown: string };
  feedbackSheet: FeedbackSheetData;
  analytics?: HistoryAnalytics;
}

export interface FeedbackReport {
  sessionId: string;
  sentiment: FeedbackSentimentType;
  desiredValue: CallHistoryCardType;
}

/** What the call had before the report: sent back, it undoes it. */
export interface FeedbackAnswer {
  sentiment: FeedbackSentimentType;
  currentValue: CallHistoryCardType;
}

export interface ViewReportsData {
  viewAllReports?: string;
  viewReportsIcon?: string;
  analytics?: { viewAllReportsLinkClick?: LinkClick };
}
