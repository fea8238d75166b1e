/*
 * Answers the site's search for guests through two routes that both rely on `searchSite`; the
 * older one checks its parameters first and reshapes the result.
 */
import { LEGACY_SEARCH_PATH, SEARCH_SUGGESTIONS_PATH } from "@quarvel/core/config/routes";
import type { LegacySearchAnswer } from "@quarvel/features/search";
import { searchSite } from "../data/search/searchSite";
import { defineGuestRoutes, fail } from "../frame/routes";

export default defineGuestRoutes({
  [`GET ${SEARCH_SUGGESTIONS_PATH}`]: ({ query, language }) => searchSite(query.q ?? "", language),
  [`GET ${LEGACY_SEARCH_PATH}`]: ({ query, language }) => {
    if (query["app-id"] !== "myquarvelapp" || !query.customer) return fail(400);
    // The older answer has each category's text under `suggestion`, so `label` moves there; with
    // no category suggestions the field stays undefined.
    const { categorySuggestions, ...answer } = searchSite(query.q ?? "", language);
    return {
      ...answer,
      categorySuggestions: categorySuggestions?.map(({ label, ...link }) => ({ ...link, suggestion: label })),
    } satisfies LegacySearchAnswer;
  },
});
