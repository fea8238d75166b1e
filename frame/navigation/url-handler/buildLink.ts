import { type LinkDescriptor, LinkType, NATIVE_SCHEME } from "@quarvel/frame/navigation/links";
import { concatDomainToRelativeUrl } from "@quarvel/frame/web/address";
import { defaultRedirectionType, RedirectionType, redirectionTypeNamed } from "@quarvel/frame/web/types";

export interface NavigateToUrlOptions {
  urlToNavTo?: string;
  requiresAuth?: boolean;
  /** A `HandoffType`; server data may name others. */
  handoffType?: string;
  alwaysUseFirstTimeUrl?: boolean;
  replaceScreenInStack?: boolean;
  checkNavigationToNativeFirst?: boolean;
  isSaleEventCard?: boolean;
  pageParams?: LinkDescriptor["pageParams"];
  inFocus?: LinkDescriptor["inFocus"];
  linkDestinationUrl?: string;
  forceWeb?: boolean;
  navigatedCallback?: LinkDescriptor["navigatedCallback"];
}

/** The link of `navigateToURL`: a site path stays relative until the browser opens it. */
export function linkOfUrl(target: string | NavigateToUrlOptions): LinkDescriptor {
  const options = typeof target === "string" ? { urlToNavTo: target } : target;
  const url = options.urlToNavTo ?? "";
  const requiresAuth = options.requiresAuth ?? false;
  return {
    type: typeOf(url, requiresAuth),
    url,
    requiresAuth,
    redirectionType: redirectionTypeNamed(options.handoffType ?? RedirectionType.BRENLOW),
    alwaysUseFirstTimeUrl: options.alwaysUseFirstTimeUrl ?? false,
    replaceScreenInStack: options.replaceScreenInStack ?? false,
    checkNavigationToNativeFirst: options.checkNavigationToNativeFirst ?? false,
    isSaleEventCard: options.isSaleEventCard ?? false,
    pageParams: options.pageParams,
    inFocus: options.inFocus,
    linkDestinationUrl: options.linkDestinationUrl,
    forceWeb: options.forceWeb,
    navigatedCallback: options.navigatedCallback,
  };
}

function typeOf(url: string, requiresAuth: boolean): LinkType {
  if (url.startsWith(NATIVE_SCHEME)) return LinkType.NATIVE;
  return /^https?:\/\//.test(url) && !requiresAuth ? LinkType.STATIC_URL : LinkType.URL;
}

/** The link of `navigateToURI`: a site path becomes a whole address at once. */
export function linkOfUri(target: string | LinkDescriptor): LinkDescriptor {
  const link: LinkDescriptor = {
    type: LinkType.URL,
    redirectionType: RedirectionType.BRENLOW,
    ...(typeof target === "string" ? { url: target } : target),
  };
  const { url = "" } = link;
  if (url.startsWith(NATIVE_SCHEME)) return { ...link, type: LinkType.NATIVE };
  if (url.startsWith("http")) return link.requiresAuth ? link : { ...link, type: LinkType.STATIC_URL };
  if (isLinkSupported(url)) return link;
  return { ...link, url: concatDomainToRelativeUrl(url, link.redirectionType ?? defaultRedirectionType) };
}

// Pages and files are the app's own business; scripts and local content are nobody's.
const OWN_SCHEMES = ["http", "https", "native", "about", "blob", "content", "data", "file", "javascript"];

/** An address that the phone opens with another app: "tel:", "mailto:", a shop, a partner's app. */
export function isLinkSupported(url: string): boolean {
  const scheme = /^([a-z][a-z0-9+.-]*):/i.exec(url)?.[1];
  return scheme !== undefined && !OWN_SCHEMES.includes(scheme.toLowerCase());
}
