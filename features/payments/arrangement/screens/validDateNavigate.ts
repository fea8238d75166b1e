/*
 * Sends the customer on from a requested payment day: past the flow's maxDate to the declined
 * screen, otherwise to the confirmation screen or the approved modal, as a feature flag decides.
 * Whichever it is gets the same params.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import type { CalendarDay } from "@quarvel/core/utils/pure";
import { PaymentPageDestinationUrl, sendAnalyticsLinkClick } from "@quarvel/features/payments/analytics";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ArrangementParams } from "../names";

/** The answer to a requested day is given on the device; the back end learns of it with the payment. */
export function validDateNavigate(requestedPaymentDate: CalendarDay, flow: ArrangementParams): void {
  // The new day comes after the spread, so it replaces one that flow may already carry.
  const params = { ...flow, requestedPaymentDate };
  // Days are YYYY-MM-DD texts, so comparing them as text orders them by date. maxDate itself is
  // still accepted.
  if (requestedPaymentDate > flow.maxDate) {
    sendAnalyticsLinkClick(PaymentPageDestinationUrl.PAYMENT_ARRANGEMENT_DECLINED_MODAL, "Continue");
    rootNavigation.navigate("PaymentArrangementDeclinedModal", params);
  } else if (featureFlagsManager.getFeatureFlag("SVC_ENABLE_ACCOUNT_LANDER")) {
    rootNavigation.navigate("PaymentArrangementConfirmationScreen", params);
  } else {
    sendAnalyticsLinkClick(PaymentPageDestinationUrl.PAYMENT_ARRANGEMENT_APPROVED_MODAL, "Continue");
    rootNavigation.navigate("PaymentArrangementApprovedModal", params);
  }
}
