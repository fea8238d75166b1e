import type { LinkClick, PageLoad } from "@quarvel/core/analytics";

/** What a fact sheet says when it can't be shown. What is missing has words of our own. */
export interface FactSheetErrorLabels {
  title?: string;
  body?: string;
  /** Of the button that calls. */
  button?: string;
  phoneNumber?: string;
}

export interface ServiceFactSheetLabels {
  /** The page to show; it may come later than the rest. */
  htmlContentUrl?: string;
  error?: FactSheetErrorLabels;
  accessibilityCloseBtnLabel?: string;
  accessibilityExpandSfsBtnLabel?: string;
  title?: string;
  description?: string;
}

export interface ServiceFactSheetAnalytics {
  onOpenSfsLinkClickModal?: LinkClick;
  onCloseSfsLinkClickModal?: LinkClick;
  sfsPageLoadModal?: PageLoad;
  errorAnalytics?: { onClickSfsCallButton?: LinkClick };
}

export interface ServiceFactSheetHeaderProps {
  /** No address is known. */
  shouldShowAlertIcon?: boolean;
  sfsHeaderLabel?: string;
  /** The address, or the words of the link that asks for one. */
  sfsHeaderButtonLabel?: string;
  sfsHeaderButtonOnPress?: () => void;
}
