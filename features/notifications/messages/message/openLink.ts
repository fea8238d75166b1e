import { parseWebAddress } from "@quarvel/core/utils/urls";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { openOutside, sayNotOpened } from "@quarvel/ui/library/other-apps";
import { reportLinkClick } from "../analytics";
import { LinkType, type TextLink } from "./findUrlsInText";

/** Opens a page, the dialler or a new e-mail. Nothing else: a message must not steer the app by its native links. */
export function openLink(address: string, linkName: string) {
  const page = parseWebAddress(address);
  const scheme = /^(tel|mailto):/i.exec(address)?.[0].toLowerCase();
  if (!page && !scheme) return sayNotOpened();

  // Queries, numbers and mailboxes may be personal.
  reportLinkClick({ linkName, linkDestinationUrl: page ? page.origin + page.pathname : scheme });
  if (page) urlNavigationHandler.navigateToURL(page.href);
  else void openOutside(address);
}

function addressOf({ url, linkType }: TextLink): string {
  if (linkType === LinkType.PHONE_NUMBER) return `tel:${url}`;
  if (linkType === LinkType.EMAIL) return `mailto:${url}`;
  return /^https?:/i.test(url) ? url : `https://${url}`;
}

export function handleUrlPress(link: TextLink, position: number, messageType: string): void {
  openLink(addressOf(link), `${messageType}_${link.linkType}_${position}`);
}
