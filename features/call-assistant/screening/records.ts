import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import type { ConfirmationLabels, FormTemplate } from "@quarvel/features/call-assistant/common";
import type { ViewReportsData } from "@quarvel/features/call-assistant/history";
import type { AuthorId, CallHistoryCardType, UtteranceState } from "@quarvel/features/call-assistant/names";

export type TranscriptEntry = { id: string } & (
  | { kind: "utterance"; authorId: AuthorId; state: UtteranceState; message: string }
  | { kind: "warning"; message: string }
  | { kind: "flag"; flagName: string; startTime?: string; endTime?: string }
);

export interface ScreeningPageLoads {
  callScreeningPageLoad?: PageLoad;
  afterCallImportantPageLoad?: PageLoad;
  afterCallUncategorizedPageLoad?: PageLoad;
  afterCallRejectedPageLoad?: PageLoad;
}

export interface ScreeningLabels {
  /** The state of the call, beside its length: "Screening", "Ended". */
  status: string;
  /** "Jane’s assistant" */
  assistantName: string;
  callStarted: string;
  callEnded?: string;
  accept: string;
  reject: string;
  manageTopics: string;
  transferring: { title: string; subtitle: string; description: string };
  rejectTopic: ConfirmationLabels;
  topicRejected: string;
  weHitASnag?: string;
  pleaseTryAgainLater?: string;
  youSeemToBeOffline: string;
  icons: { caller?: string; warning?: string; offline?: string };
}

export interface CallSession {
  id?: string;
  startTimestamp?: string;
  /** The moment of this answer. */
  updatedTimestamp?: string;
  endTimestamp?: string;
  /** The customer has taken the call over, and their phone rings. */
  isTransferring?: boolean;
  callerName?: string;
  callerNumber?: string;
  /** The topic, once the assistant has recognised it. */
  intent?: string;
  isIntentRejected?: boolean;
  classification?: CallHistoryCardType;
  transcript: TranscriptEntry[];
  labels: ScreeningLabels;
  callHistoryData?: ViewReportsData;
  analytics?: ScreeningPageLoads & {
    callScreeningPage?: { rejectCallsLinkClick?: LinkClick };
    rejectIntentConfirmationModal?: { yesRemoveFormResponse?: FormTemplate };
  };
}

/** The labels may stand in a record of their own, or beside the call's facts. */
export type SentSession = Partial<CallSession> & Partial<ScreeningLabels>;

export interface TakeoverAnswer {
  analytics?: { callScreeningPage?: { answerTakeOverCallFormResponse?: FormTemplate } };
}
