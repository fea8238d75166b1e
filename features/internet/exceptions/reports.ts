/*
 * Holds the fixed analytics data for the exceptions page: one page load and one click, both of
 * which carry the same page URL.
 */
import { LinkPosition } from "@quarvel/core/analytics";

const PAGE_URL = "/myquarvelapp/virtual/support/internet/security/exceptions";

export const PAGE_LOAD = {
  friendlyPageName: "Internet Security Exceptions",
  locationUrl: PAGE_URL,
  pageFunction: "Account Management",
  lineOfBusiness: "Crossproduct",
  flowCode: "NA",
};

export const BLOCK_CLICK = {
  linkName: "Block address",
  linkPosition: LinkPosition.BODY,
  linkDestinationUrl: PAGE_URL,
};
