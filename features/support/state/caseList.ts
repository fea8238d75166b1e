/**
 * Describes the answer that lists a customer's support cases, together with the labels of the case
 * pages and of the feedback form. A case holds its activities two levels down, under
 * `caseDetails.caseInfoDetails`. Most fields are optional, so a reader needs a fallback at each
 * level and can count on little more than the case number.
 */
export interface CaseActivity {
  /** Of an agent's request it is the task that an upload answers. */
  id: string;
  template: string;
  comments?: string;
  lastModifiedDateString?: string;
  files?: { id: string; fileName: string; fileType?: string }[];
}

export interface SupportCase {
  caseNumber: string;
  ban?: string;
  title?: string;
  /** The kind of case, as analytics know it. */
  caseType?: string;
  /**
   * The compiler knows these three values only; nothing here checks what the server sends.
   */
  status?: "open" | "actionRequired" | "closed";
  statusLabel?: string;
  statusDescription?: string;
  caseDetails?: {
    maxMessageLimitReached?: boolean;
    /** The case is closed and not yet rated. */
    showFeedback?: boolean;
    dates?: { label: string; value: string }[];
    summary?: string;
    description?: string;
    /** Newest first. */
    caseInfoDetails?: { activities?: CaseActivity[] };
  };
}

/**
 * `Words<"a" | "b">` is `{ a?: string; b?: string }`, so a label that is read from it may be
 * undefined.
 */
type Words<Key extends string> = Partial<Record<Key, string>>;

export type CasePageLabels = Words<
  | "summaryHeader"
  | "activityHeader"
  | "seeAllLabel"
  | "agentLabel"
  | "customerLabel"
  | "replyToAgentLabel"
  | "messageLabel"
  | "sendButtonLabel"
  | "uploadFileLabel"
  | "attachFileLabel"
  | "toastMaxMessageHeader"
  | "toastMaxMessageMessage"
  | "toastMaxMessageButton"
  | "toastErrorHeader"
  | "toastErrorMessage"
  | "toastErrorButton"
  | "toastErrorFinalMessage"
  | "contactNumber"
> & {
  /** In kilobytes of 1000 bytes. */
  uploadFileSize?: number | string;
  maxMessageLength?: number;
};

export type CaseFeedbackLabels = Words<
  | "feedbackStarLabel"
  | "feedbackStarModalReasonCodeHeader"
  | "feedbackStarModalPositiveHeader"
  | "feedbackStarModalPositiveSubHeader"
  | "feedbackStarModalNegativeHeader"
  | "feedbackStarModalNegativeSubHeader"
  | "feedbackStarModalPositiveTextHint"
  | "feedbackStarModalPositiveSubmit"
> & { maxCommentLength?: number };

/**
 * Even `{}` fits this type. An absent `caseList` is not the same as an empty one.
 */
export interface CaseListAnswer {
  caseList?: SupportCase[];
  pageLabels?: CasePageLabels;
  feedbackLabels?: CaseFeedbackLabels;
}
