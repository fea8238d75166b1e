import type { LinkClick, PageLoad } from "@quarvel/core/analytics";

export interface RejectedTopics {
  /** As callers' topics came: they are never translated or trimmed. */
  rejectedIntents: string[];
  labels: RejectedTopicsLabels;
  analytics?: {
    analyticsPageLoad?: PageLoad;
    closeLinkClick?: LinkClick;
    trashCanLinkClick?: LinkClick;
  };
}

export interface RejectedTopicsLabels {
  title: string;
  description: string;
  noRejectedCalls: { title: string; description: string };
  closeButton: string;
  /** For screen readers; "[[topic]]" stands for the topic. */
  removeButton?: string;
}

export interface UpdateTopicBody {
  intent: string;
  /** The call that the topic is of, where one is at hand. */
  sessionId?: string;
  action: "block" | "allow";
}
