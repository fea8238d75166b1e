/*
 * Keeps the address and the visibility of the legal text's modal as state and hands out the
 * modal's props ready to use. `open` sets the address, reports the click and shows the modal;
 * closing hides it and then tells the owner, if it asked to know.
 */
import type { LongLegalModalProps } from "@quarvel/features/trial/dashboard";
import type { ConfirmPage } from "@quarvel/features/trial/names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useState } from "react";

export interface LegalProps
  extends Pick<
    ConfirmPage,
    | "longLegalLinkClick"
    | "modalAnalyticsPageLoad"
    | "closeXAnalyticsLinkClick"
    | "closeDrawerAnalyticsLinkClick"
  > {
  data: ConfirmPage["legal"];
  onCloseLegalModal?: () => void;
}

/** The long text behind a short one. */
export function useLongLegal(legal: LegalProps): { open: (url: string) => void; modal: LongLegalModalProps } {
  const [url, setUrl] = useState("");
  const [isVisible, setIsVisible] = useState(false);
  return {
    open(linkUrl) {
      setUrl(linkUrl);
      reportClick(legal.longLegalLinkClick);
      setIsVisible(true);
    },
    modal: {
      url,
      isVisible,
      closeModal() {
        // The address stays set while the modal is hidden; the next `open` replaces it.
        setIsVisible(false);
        legal.onCloseLegalModal?.();
      },
      analyticsPageLoad: legal.modalAnalyticsPageLoad,
      closeXAnalyticsLinkClick: legal.closeXAnalyticsLinkClick,
      closeDrawerAnalyticsLinkClick: legal.closeDrawerAnalyticsLinkClick,
    },
  };
}
