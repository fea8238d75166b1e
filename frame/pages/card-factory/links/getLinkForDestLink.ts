import { type LinkDescriptor, LinkType, NATIVE_SCHEME } from "@quarvel/frame/navigation/links";
import type { DestLink } from "@quarvel/frame/pages/card-factory/names";
import { RedirectionType, redirectionTypeNamed } from "@quarvel/frame/web/types";

/** The link that a card's destination stands for. */
export function getLinkForDestLink(destLink: DestLink, alwaysUseFirstTimeUrl?: boolean): LinkDescriptor {
  if (typeof destLink === "string") {
    return {
      type: typeOf(destLink),
      url: destLink,
      requiresAuth: false,
      redirectionType: RedirectionType.BRENLOW,
      alwaysUseFirstTimeUrl,
    };
  }
  const { href, action_type, hand_off_app, qparams } = destLink;
  return {
    // An editor may leave the action out: the address leads there, too, by the record's own hand-off.
    type: action_type ? LinkType.ACTION : href?.startsWith(NATIVE_SCHEME) ? LinkType.NATIVE : LinkType.URL,
    url: href,
    requiresAuth: true,
    redirectionType: redirectionTypeNamed(hand_off_app?.toUpperCase()) ?? RedirectionType.BRENLOW,
    action: action_type,
    queryParams: qparams,
  };
}

function typeOf(url: string): LinkType {
  if (url.startsWith(NATIVE_SCHEME)) return LinkType.NATIVE;
  return /^https?:\/\//.test(url) ? LinkType.STATIC_URL : LinkType.URL;
}
