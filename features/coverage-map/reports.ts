import { AnalyticsManager, type FormResponse, type LinkClick, type PageLoad } from "@quarvel/core/analytics";

/** The server describes each event; one that it leaves out is not sent. A choice is added to the link's name. */
export function reportClick(click: LinkClick | undefined, choice?: string): void {
  if (click)
    AnalyticsManager.sendRNLinkClick(choice ? { ...click, linkName: `${click.linkName}_${choice}` } : click);
}

/** Also when it is the page that was reported last: one tray follows another of its kind. */
export function reportTrayPage(page: PageLoad | undefined): void {
  if (page) AnalyticsManager.sendRNPageLoad(page, false);
}

interface SearchOutcome {
  address: string;
  isFound: boolean;
  isSuggestion: boolean;
  /** What the suggestion service last failed with. */
  errorCode?: string | number;
}

export function searchFormResponse({
  address,
  isFound,
  isSuggestion,
  errorCode,
}: SearchOutcome): FormResponse {
  const isSuccess = isFound && errorCode === undefined;
  return {
    statusCode: isSuccess ? "0" : `NET_SEARCH_ADDRESS_${Number(errorCode) ? "E" : ""}${errorCode ?? 0}`,
    successFlag: Number(isSuccess),
    linkName: `${isSuggestion ? "address" : "recent address"}:${address.toLowerCase()}`,
    optionalData: { addressSelectionFlag: 1, addressSuggestionFlag: Number(isSuggestion) },
  };
}
