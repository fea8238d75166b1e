/*
 * Decides which of the step's two pages counts as in view and reports its page load on focus. What
 * is sent comes from the labels of that page, so without labels nothing is sent.
 */
import { AnalyticsManager, useReportPageOnFocus } from "@quarvel/core/analytics";
import type { ContactsLabels } from "./records";

interface Situation {
  data?: ContactsLabels;
  isLoadingContactsList: boolean;
  hasSelectedContacts: boolean;
  /** There is no address book on this device. */
  isUnavailable: boolean;
  isPermissionGranted: boolean;
  isContactsListSelectorModalVisible: boolean;
}

function viewOf(situation: Situation): "contactsListScreen" | "contactsListModal" | undefined {
  const { hasSelectedContacts, isUnavailable, isPermissionGranted } = situation;
  if (situation.isLoadingContactsList) return undefined;
  // Asked before the list, because both can hold at once: with contacts chosen and the modal open,
  // the modal is the page to report.
  if (situation.isContactsListSelectorModalVisible) return "contactsListModal";
  return hasSelectedContacts && !isUnavailable && isPermissionGranted ? "contactsListScreen" : undefined;
}

/** Reports the step's two pages, which are one screen. */
export function useContactsListAnalytics(situation: Situation): void {
  const view = viewOf(situation);
  const pageLoad = view && situation.data?.[view].analyticsPageLoad;
  useReportPageOnFocus(() => pageLoad && AnalyticsManager.sendRNPageLoad(pageLoad), [pageLoad]);
}
