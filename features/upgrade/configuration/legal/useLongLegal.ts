/*
 * Reports a press on a legal link, fetches the full terms and then navigates to LegalDetailsPage
 * with them. A failure is logged and shown as a toast, without navigating.
 */
import { logger } from "@quarvel/core/logger";
import { reportLegalLink } from "@quarvel/features/upgrade/order/items";
import { openWhenLoaded } from "@quarvel/frame/navigation/open-when-loaded";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useState } from "react";
import { text } from "../texts";
import { fetchLongLegal, type LongLegal } from "./fetchLongLegal";

/** Opens the full terms once they are there. `linkName` are the words that are pressed for it. */
export function useLongLegal(title = "", linkName = "") {
  const [isLoading, setIsLoading] = useState(false);
  function open(legal: LongLegal) {
    reportLegalLink(linkName);
    // Not awaited: the outcome arrives through the callbacks below.
    void openWhenLoaded({
      screen: "LegalDetailsPage",
      load: () => fetchLongLegal(legal),
      open: (htmlContent) => rootNavigation.navigate("LegalDetailsPage", { title, htmlContent }),
      onLoading: setIsLoading,
      onFailed(error) {
        logger.error("Error getting long legal:", error);
        showToast({
          title: text("upgradeConfiguration.legalFailed"),
          iconType: ToastIconType.ERROR_ALERT_ICON,
        });
      },
    });
  }
  // It is for the caller to check isLoading before open, as DeviceDetails does.
  return { open, isLoading };
}
