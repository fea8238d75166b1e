export { SEARCH_STACK_NAME } from "./names";
export type { LegacySearchAnswer, SearchAnswer, SearchLink } from "./searchService";
