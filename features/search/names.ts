/**
 * Names the routes of both search stacks and of the box inside each, and merges their parameters
 * into the app's screen map, so that navigating to them is type-checked. The keys in that map must
 * equal the string values here.
 */
export const SEARCH_STACK_NAME = "SEARCH_STACK_NAME";

export const SearchScreenName = { SEARCH_BOX: "SEARCH_BOX" } as const;

export const ZidaruduSearchScreenName = {
  SEARCH_NAVIGATOR: "ZIDARUDU_SEARCH_NAVIGATOR",
  SEARCH_BOX: "ZIDARUDU_SEARCH_BOX",
} as const;

export interface SearchParams {
  /** Whose pages the older service looks through; those for consumers when left out. */
  customerType?: string;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    SEARCH_STACK_NAME: (SearchParams & { screen?: "SEARCH_BOX" }) | undefined;
    SEARCH_BOX: SearchParams | undefined;
    ZIDARUDU_SEARCH_NAVIGATOR: SearchParams | undefined;
    ZIDARUDU_SEARCH_BOX: SearchParams | undefined;
  }
}
