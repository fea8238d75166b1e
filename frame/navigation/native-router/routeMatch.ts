/*
 * Resolves a web address to the route that should open for it; undefined leaves the address to the
 * web. `findRouteMatch` checks the host, then looks the address up as a key, and only if that
 * settles nothing compares its path, segment by segment, with the keys of the table. The table
 * comes in with each call and nothing is kept between calls. An address or key that does not parse
 * is treated as no match instead of throwing.
 */
import { logger } from "@quarvel/core/logger";

/** A segment of a route that stands for any text, such as ":planId". */
const PATH_PARAM_PREFIX = ":";
/**
 * Scores add up over the segments of a key. For `/a/b/c` the key `/a/b` earns 2 and `/a/:id` 1.5,
 * so literal text wins at equal length; two placeholders weigh as much as one literal.
 */
const FIX_SCORE = 1;
const PATH_PARAM_SCORE = 0.5;
const NOT_MATCH_SCORE = 0;

export interface RouteItem {
  nativeUrl: string;
  nativeFlowRequiresAuth?: boolean;
  staticParams?: Record<string, unknown>;
  /** A question to the back end that is asked before the destination opens. */
  action?: { name: string; params?: Record<string, unknown> };
}

/** Null keeps an address on the web that a broader route would take. */
interface RouteEntry {
  /**
   * Null and absent differ: null ends the search, while an absent value passes on to `prefixMatch`
   * and then to the other keys.
   */
  exactMatch?: RouteItem | null;
  prefixMatch?: RouteItem | null;
}

export interface RouterConfig {
  routes: Record<string, RouteEntry>;
  /**
   * Keyed by host name without a port. A host listed as false is treated like one that is missing.
   */
  domains: Record<string, boolean>;
  /**
   * Whole addresses whose query selects a route of its own. They are compared as text, so the
   * order of the parameters counts.
   */
  urlsWithQuery: Record<string, boolean>;
}

export interface RouteMatch {
  routeMatch: RouteItem;
  /**
   * Absent when the address was found as a key; an empty record when a prefix without placeholders
   * matched.
   */
  params?: Record<string, string>;
}

export function findRouteMatch(url: string, config: RouterConfig): RouteMatch | undefined {
  const routeKey = removeTrailingSlash(url);
  logger.debug(`NativeRouterService; RouteKey:${removeQueryParams(routeKey)}`);

  const details = parseUrlDetails(routeKey);
  if (!details || !entryOf(config.domains, details.domain)) return undefined;

  // With only `/sale?id=1` listed, that address keeps its query as the key, while `/sale?id=2` is
  // looked up as `/sale`.
  const key = entryOf(config.urlsWithQuery, routeKey) ? routeKey : pageOf(routeKey);
  const entry = entryOf(config.routes, key);
  if (entry?.exactMatch) return { routeMatch: entry.exactMatch };
  if (entry?.exactMatch === null) return undefined;
  if (entry?.prefixMatch) return { routeMatch: entry.prefixMatch };

  return findClosestPrefix(details.pathSegments, config.routes);
}

function findClosestPrefix(segments: string[], routes: Record<string, RouteEntry>): RouteMatch | undefined {
  let leading: { key: string; score: number; params: Record<string, string> } | undefined;

  for (const [key, { prefixMatch }] of Object.entries(routes)) {
    // Null takes only this key out of the comparison; shorter or looser keys can still match.
    if (prefixMatch === null) continue;
    const match = scorePath(parseUrlDetails(key)?.pathSegments, segments);
    if (!match) continue;
    logger.debug(`NativeRouterService; RouteKey: ${key}, Score: ${match.score}, Params:`, match.params);
    // Strictly greater, so on a tie the earlier key of the table stays. Starting from 0 also keeps
    // out a key without path segments.
    if (match.score > (leading?.score ?? 0)) leading = { key, ...match };
  }

  logger.debug(`NativeRouterService; leading key: ${leading?.key}`);
  const routeMatch = leading && routes[leading.key]?.prefixMatch;
  return routeMatch ? { routeMatch, params: leading?.params } : undefined;
}

function scorePath(keySegments: string[] | undefined, segments: string[]) {
  // A key longer than the address cannot be its prefix. This check also guarantees that each key
  // segment below has a counterpart.
  if (!keySegments || keySegments.length > segments.length) return undefined;
  const params: Record<string, string> = {};
  let score = 0;
  for (const [index, keySegment] of keySegments.entries()) {
    const match = scorePathMatch(keySegment, segments[index] ?? "");
    // One segment that differs rules the key out, whatever the earlier ones scored.
    if (match.score === NOT_MATCH_SCORE) return undefined;
    score += match.score;
    if (match.param) params[match.param.name] = match.param.value;
  }
  return { score, params };
}

export function scorePathMatch(
  keySegment: string,
  segment: string,
): { score: number; param?: { name: string; value: string } } {
  if (!keySegment.startsWith(PATH_PARAM_PREFIX)) {
    return { score: keySegment === segment ? FIX_SCORE : NOT_MATCH_SCORE };
  }
  // `:id` against `x` yields the parameter `id` with the value `x`, as it stands in the address,
  // percent-encoding included. A bare `:` matches too but records nothing.
  const name = keySegment.slice(PATH_PARAM_PREFIX.length);
  return name ? { score: PATH_PARAM_SCORE, param: { name, value: segment } } : { score: PATH_PARAM_SCORE };
}

function parseUrlDetails(url: string): { domain: string; pathSegments: string[] } | undefined {
  try {
    const { hostname, pathname } = new URL(url);
    // Dropping empty parts makes `/a//b/` and `/a/b` the same path, and gives the bare host no
    // segments.
    return { domain: hostname, pathSegments: pathname.split("/").filter(Boolean) };
  } catch {
    return undefined;
  }
}

function removeTrailingSlash(url: string): string {
  return url.endsWith("/") ? url.slice(0, -1) : url;
}

/** Without its query and a closing slash before that. The bare host keeps its own. */
function pageOf(url: string): string {
  const page = removeQueryParams(url);
  return parseUrlDetails(page)?.pathSegments.length ? removeTrailingSlash(page) : page;
}

function removeQueryParams(url: string): string {
  try {
    const parsed = new URL(url);
    parsed.search = "";
    return parsed.href;
  } catch {
    return url;
  }
}

/** Server maps are plain records: "constructor" is no entry of theirs. */
function entryOf<T>(map: Record<string, T>, key: string): T | undefined {
  return Object.hasOwn(map, key) ? map[key] : undefined;
}
