/**
 * Names the fields each kind of event must carry and words the complaint when some are absent. The
 * lists for impression clicks and form responses build on the shorter ones, so a field added to a
 * shared list becomes mandatory there too.
 */
export const LINK_CLICK_MANDATORY_FIELDS = ["linkName", "linkPosition", "linkDestinationUrl"];

export const IMPRESSION_VIEW_MANDATORY_FIELDS = [
  "slotOrder",
  "componentOrder",
  "contentSystem",
  "contentFriendlyName",
  "componentName",
];

export const IMPRESSION_CLICK_MANDATORY_FIELDS = [
  ...LINK_CLICK_MANDATORY_FIELDS,
  ...IMPRESSION_VIEW_MANDATORY_FIELDS,
];

export const SYSTEM_EVENT_MANDATORY_FIELDS = ["statusCode", "successFlag", "eventCode"];

export const FORM_RESPONSE_MANDATORY_FIELDS = [
  "linkDestinationUrl",
  "linkName",
  "linkPosition",
  ...SYSTEM_EVENT_MANDATORY_FIELDS,
];

export const PAGE_LOAD_MANDATORY_FIELDS = [
  "page.category.applicationName",
  "page.category.pageFunction",
  "page.category.pageOwnership",
  "page.pageInfo.friendlyPageName",
  "page.pageInfo.flowCode",
  "page.pageInfo.lineOfBusiness",
  "page.location.domain",
  "page.location.url",
  "page.pageInfo.language",
  "page.pageInfo.viewedUIExperience",
  "page.pageInfo.responsiveWebDesignFlag",
  "page.location._addressBarFullURL",
];

/**
 * Falsy values count as missing, so an empty string is listed like an absent key. The result keeps
 * the order of the given list.
 */
export const findMissingField = (details: Record<string, unknown>, fields: string[]): string[] =>
  fields.filter((field) => !details[field]);

export function buildErrorMessage(fields: string[]): string {
  // The wording turns plural from two fields on. An empty list still yields a sentence, so check
  // the length first.
  const [parameter, is] = fields.length > 1 ? ["Parameters", "are"] : ["Parameter", "is"];
  return `${parameter} ${fields.join(", ")} ${is} missing or empty!`;
}
