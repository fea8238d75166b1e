/*
 * Builds the page model that support pages report, with defaults for whatever the caller leaves
 * out.
 */
import type { PageModel } from "../types";

/** The page model of the support pages. */
export function supportModel({
  pageName,
  url,
  lob = "General",
}: {
  pageName?: string;
  url?: string;
  lob?: string;
} = {}): PageModel {
  // An empty page name or url falls back to the default too, whereas an empty lob is kept.
  return {
    "page.pageInfo.friendlyPageName": pageName || "myQuarvel Native Support Pg",
    "page.location.url": url || "/virtual/rnsupport",
    optionalData: {
      "page.category.pageFunction": "Support",
      "page.category.pageGroup": "SUPPORT",
      "page.category.pageOwnership": "Consumer",
      "page.pageInfo.lineOfBusiness": lob,
      "page.pageInfo.flowCode": "CASPERY",
    },
  };
}
