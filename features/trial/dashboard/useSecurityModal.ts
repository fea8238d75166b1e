import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import type { ImageTitleItem, SecurityCardData } from "@quarvel/features/trial/names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useState } from "react";
import { openLink } from "./openLink";

export interface SecurityModalProps {
  data: ImageTitleItem;
  isVisible: boolean;
  closeModal: () => void;
  /** The newer window tells when it has slid away. */
  onModalDismissed?: () => void;
  onLinkPress?: () => void;
  analyticsPageLoad?: PageLoad;
  closeXAnalyticsLinkClick?: LinkClick;
  closeDrawerAnalyticsLinkClick?: LinkClick;
}

/** The window behind a security card. */
export function useSecurityModal(card: SecurityCardData): { open: () => void; modal: SecurityModalProps } {
  const { data, cta, analyticsLinkClick, analyticsPageLoad, ...reports } = card;
  const [isVisible, setIsVisible] = useState(false);
  return {
    open() {
      reportClick(analyticsLinkClick);
      setIsVisible(true);
    },
    modal: {
      ...reports,
      // Nothing of the page's own data: only that it is a window.
      analyticsPageLoad: analyticsPageLoad && { ...analyticsPageLoad, optionalData: undefined },
      data,
      isVisible,
      closeModal: () => setIsVisible(false),
      onLinkPress:
        cta &&
        (() => {
          setIsVisible(false);
          openLink(cta);
        }),
    },
  };
}
