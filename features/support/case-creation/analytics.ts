/*
 * Returns a copy of a page load's data with the line of business and the issue type added.
 */
import { LineOfBusinessValues, type PageLoad } from "@quarvel/core/analytics";
import type { CaseAccount } from "@quarvel/features/support/case-names";

const getLineOfBusiness = (accountType: CaseAccount["type"]) =>
  accountType === "WIRELESS" ? LineOfBusinessValues.WIRELESS : LineOfBusinessValues.BROADBAND;

/**
 * An argument that is missing or empty adds nothing, and other optionalData is kept.
 */
export const updatePageLoadData = (
  data: PageLoad,
  accountType?: CaseAccount["type"],
  issueType?: string,
): PageLoad => ({
  ...data,
  ...(accountType && { lineOfBusiness: getLineOfBusiness(accountType) }),
  ...(issueType && { optionalData: { ...data.optionalData, issueType } }),
});
