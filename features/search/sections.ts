import { parseWebAddress } from "@quarvel/core/utils/urls";
import { MAX_HISTORY_ITEMS_VIEW_LIMIT, type SearchItem } from "./history";
import type { SearchAnswer, SearchLink } from "./searchService";

/** What the flyout shows, in the words of analytics. */
export const SearchResultsType = {
  QUICK_LINKS: "Quick Links",
  HISTORY: "History",
  CATEGORY_SUGGESTIONS: "Suggestions",
  DIRECT_LINKS: "Direct Links",
} as const;
export type SearchResultsType = (typeof SearchResultsType)[keyof typeof SearchResultsType];

export interface FlyoutSection {
  type: SearchResultsType;
  title: string;
  data: SearchItem[];
}

interface Sources {
  answer?: SearchAnswer;
  history: SearchItem[];
  historyTitle: string;
  /** Paths are those of this site. */
  siteUrl: string;
}

/** For a keyword its links and suggestions; before one is typed, the history and the quick links. */
export function flyoutSections({ answer = {}, history, historyTitle, siteUrl }: Sources): FlyoutSection[] {
  const { originalKeyword, heading, directLinks, categorySuggestions, quickLinks } = answer;
  const section = (type: SearchResultsType, title: string | undefined, data: SearchItem[]) =>
    title && data.length > 0 ? [{ type, title, data }] : [];
  const items = (links: SearchLink[] | undefined) =>
    Array.isArray(links) ? links.flatMap((link) => itemOf(link, siteUrl) ?? []) : [];

  if (originalKeyword) {
    return [
      ...section(SearchResultsType.DIRECT_LINKS, heading?.directLinks, items(directLinks)),
      ...section(
        SearchResultsType.CATEGORY_SUGGESTIONS,
        heading?.categorySuggestions,
        items(categorySuggestions),
      ),
    ];
  }
  return [
    ...section(SearchResultsType.HISTORY, historyTitle, history.slice(0, MAX_HISTORY_ITEMS_VIEW_LIMIT)),
    ...section(SearchResultsType.QUICK_LINKS, heading?.directLinks, items(quickLinks)),
  ];
}

/** A link without words, or to anything but a web page, is left out. */
function itemOf(link: Partial<SearchLink> | null, siteUrl: string): SearchItem | undefined {
  const { label, url, category } = link ?? {};
  const address = parseWebAddress(url?.startsWith("/") ? siteUrl + url : url);
  return label && address ? { destinationUrl: address.href, label, category: category ?? "" } : undefined;
}

/** Direct and quick links lead to places that the app may show itself; they are not remembered. */
export const isRecorded = ({ type }: FlyoutSection) =>
  type === SearchResultsType.CATEGORY_SUGGESTIONS || type === SearchResultsType.HISTORY;
