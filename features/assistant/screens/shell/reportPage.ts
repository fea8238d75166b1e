/*
 * Reports a page view for one of two assistant pages. "Chat" gives the name "myQuarvel Native
 * Vozidi Chat Pg" and a location ending in "/chat".
 */
import { FlowCodeValues, LineOfBusinessValues, PageFunctionCategoryName } from "@quarvel/core/analytics";
import { AnalyticsConstants, vozidiPageLoad } from "@quarvel/features/assistant/conversation";

export const reportPage = (page: "Doorway" | "Chat") =>
  vozidiPageLoad({
    friendlyPageName: `myQuarvel Native Vozidi ${page} Pg`,
    locationUrl: `${AnalyticsConstants.VOZIDI_DEFAULT_DEST_URL}/${page.toLowerCase()}`,
    pageFunction: PageFunctionCategoryName.SUPPORT,
    lineOfBusiness: LineOfBusinessValues.GENERAL,
    flowCode: FlowCodeValues.CASPERY,
  });
