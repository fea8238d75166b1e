/** The query as it stands in the address, nothing decoded; of a name that comes twice the later value holds. */
export function getUrlParams(url: string): Record<string, string | undefined> {
  const pairs = (/\?(.*)/s.exec(url)?.[1] ?? "").split("&").filter(Boolean);
  return Object.fromEntries(
    pairs.map((pair) => {
      const [name = "", value] = pair.split("=");
      return [name, value];
    }),
  );
}

/** The same, with the blanks that forms write as "+". */
export const getNormalizedUrlParams = (url: string): Record<string, string | undefined> =>
  Object.fromEntries(
    Object.entries(getUrlParams(url)).map(([name, value]) => [name, value?.replaceAll("+", " ")]),
  );

/** Adds to an address's query. An anchor stays behind it; older pages, which live behind "#/", read theirs there. */
export function withQuery(address: string, query = ""): string {
  if (!query) return address;
  const anchor = /#(?!\/).*/s.exec(address)?.[0] ?? "";
  const page = address.slice(0, address.length - anchor.length);
  return page + (page.includes("?") ? "&" : "?") + query + anchor;
}

/** The host and port of an address. */
export function extractDomainFromUrl(url: string): string {
  const afterScheme = url.includes("://") ? url.slice(url.indexOf("://") + 3) : url;
  return afterScheme.split("?")[0]!.split("/")[0]!;
}

/** Takes an address apart without writing any of it anew: codes in a link may be signed. */
function split(url: string) {
  const [, address = "", query = "", hash = ""] = /^([^?#]*)(?:\?([^#]*))?(#.*)?$/s.exec(url) ?? [];
  return { address, hash, params: query.split("&").filter(Boolean) };
}

function withDeferred(url: string, value?: "Y" | "N"): string {
  const { address, hash, params } = split(url);
  const others = params.filter((param) => param !== "deferred" && !param.startsWith("deferred="));
  const query = [...others, ...(value ? [`deferred=${value}`] : [])].join("&");
  return `${address}${query && `?${query}`}${hash}`;
}

/** A deferred link waited for the app to be installed. */
export const addDeferredToUrl = (url: string, deferred = false) => withDeferred(url, deferred ? "Y" : "N");

export const removeDeferredFromUrl = (url: string) => withDeferred(url);
