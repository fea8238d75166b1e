import { LEGACY_SEARCH_PATH, settings } from "@quarvel/core/config";
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { network } from "@quarvel/core/network";

export interface SearchLink {
  label: string;
  /** A whole address, or a path of the site. */
  url: string;
  category?: string;
}

export interface SearchAnswer {
  /** Empty or absent in the answer for an empty query. */
  originalKeyword?: string;
  /** `directLinks` heads the quick links too. */
  heading?: { directLinks?: string; categorySuggestions?: string };
  directLinks?: SearchLink[];
  categorySuggestions?: SearchLink[];
  quickLinks?: SearchLink[];
}

export interface LegacySearchAnswer extends Omit<SearchAnswer, "categorySuggestions"> {
  categorySuggestions?: (Omit<SearchLink, "label"> & { suggestion: string })[];
}

const TIMEOUT_MS = 5000;

const LEGACY_HEADERS = {
  Pragma: "no-cache",
  "Cache-Control": "no-cache=set-cookie",
  Expires: "-1",
  "X-Requested-By": "MYQUARVEL",
  Connection: "close",
};

/** Rejects when the request fails, or the mobile configuration names no service. */
export async function search(query: string, signal?: AbortSignal): Promise<SearchAnswer | undefined> {
  const service = mobileConfigManager.getConfigValue("searchApi");
  if (!service?.baseUrl || !service.suggestions?.path) throw new Error("No search service is configured");
  const { path, headers } = service.suggestions;
  const { payload } = await network.sendRequest<SearchAnswer | undefined>(
    service.baseUrl,
    `${path}?q=${encodeURIComponent(query)}`,
    { customHeaders: headers, timeout: TIMEOUT_MS, signal },
  );
  return payload;
}

/** Rejects when the request fails, or its answer is empty. */
export async function legacySearch(
  query: string,
  customer: string,
  signal?: AbortSignal,
): Promise<SearchAnswer> {
  const { payload } = await network.sendRequest<LegacySearchAnswer>(
    settings.siteSearchUrl,
    `${LEGACY_SEARCH_PATH}?app-id=myquarvelapp&customer=${encodeURIComponent(customer)}&q=${encodeURIComponent(query)}`,
    { customHeaders: LEGACY_HEADERS, timeout: TIMEOUT_MS, signal },
  );
  return convertSearchResponse(payload);
}

function convertSearchResponse({ categorySuggestions, ...answer }: LegacySearchAnswer): SearchAnswer {
  return {
    ...answer,
    categorySuggestions: (categorySuggestions ?? []).map(({ suggestion, ...rest }) => ({
      ...rest,
      label: suggestion,
    })),
  };
}
