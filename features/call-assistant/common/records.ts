import type { LinkClick, PageLoad } from "@quarvel/core/analytics";

/** What the back end wants to be told once a change has ended. */
export type FormTemplate = LinkClick & { eventCode?: string };

/** A button as the back end words it. */
export interface ButtonRecord {
  title: string;
  linkClick?: LinkClick;
}

export interface PageAnalytics {
  analyticsPageLoad?: PageLoad;
}

/** What a refused request may want the customer to read. */
export interface ErrorAction {
  actionType: string;
  data?: { title?: string; message?: string };
}

/** The question before a topic joins or leaves the rejected ones. */
export interface ConfirmationLabels {
  title: string;
  /** "[[topic]]" stands for the topic. */
  description?: string;
  yesButton?: ButtonRecord;
  /** Told with the outcome. */
  yesRemoveFormResponse?: FormTemplate;
  noButton?: ButtonRecord;
}
