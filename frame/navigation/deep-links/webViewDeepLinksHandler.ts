/*
 * Turns a deep link into a link to a web page, where the configured item for its `action`
 * parameter has a url. The check and the build both look that item up through `itemOf`, so a link
 * without an action is refused by the first and gives undefined from the second.
 */
import { validateDeepLink } from "@quarvel/core/utils/urls";
import { type LinkDescriptor, LinkType } from "@quarvel/frame/navigation/links";
import { RedirectionType } from "@quarvel/frame/web/types";
import { DeepLinksHandlerBase } from "./deepLinksHandlerBase";
import { getDeepLinksItem } from "./deepLinksItem";
import { type ParsedLink, parseLink, requiresAuthOf, textOf } from "./parseLink";

/** Deep links to pages of the site, by the configuration's list. */
export class WebViewDeepLinksHandler extends DeepLinksHandlerBase {
  async shouldHandleLink(url: string): Promise<boolean> {
    // `validateDeepLink` comes first: a link that it refuses is neither parsed nor looked up.
    return validateDeepLink(url) && Boolean((await itemOf(parseLink(url)))?.url);
  }

  async buildNavigationLink(url: string, parsed: ParsedLink): Promise<LinkDescriptor | undefined> {
    const { query } = parsed;
    const item = await itemOf(parsed);
    if (!item?.url) return undefined;
    // The item's own `requiresAuth` wins even when it is false. Only null or undefined leaves the
    // choice to the query.
    return {
      type: LinkType.URL,
      redirectionType: RedirectionType.BRENLOW,
      url: item.url,
      action: textOf(query.action),
      isDeepLink: true,
      requiresAuth: item.requiresAuth ?? requiresAuthOf(query),
      pageParams: query,
      originalUrl: url,
    };
  }
}

async function itemOf({ query }: ParsedLink) {
  const action = textOf(query.action);
  return action ? getDeepLinksItem(action) : undefined;
}
