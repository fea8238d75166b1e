import {
  appConfig,
  OrvaneTier,
  prodOrvaneRedirectionHost,
  settings,
  stageOrvaneRedirectionHost,
} from "@quarvel/core/config";
import { isCurrentLanguageSpanish } from "@quarvel/core/i18n";
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { parseWebAddress, plainAddress } from "@quarvel/core/utils/urls";
import { type LinkDescriptor, LinkType } from "@quarvel/frame/navigation/links";
import {
  absoluteAddressOf,
  getSpanishSegment,
  isSafeForIdentity,
  resolveRedirectionType,
  SPANISH_PATH,
} from "@quarvel/frame/web/address";
import { RedirectionType } from "@quarvel/frame/web/types";

const HAND_OFF_PAGE = "NativeWebHandoff";
const HAND_OFF_PATH = `/acctmgmt/${HAND_OFF_PAGE}`;
const PASSTHROUGH_PATH = "/acctmgmt/passthrough/";

const languagePrefix = () => (isCurrentLanguageSpanish() ? SPANISH_PATH : "");

/** Where the session's first hand-off goes, and whether that page signs in by access token. */
export function firstAddressOf(link: LinkDescriptor): { base: string; takesToken: boolean } {
  switch (servedKindOf(link)) {
    case RedirectionType.AEM:
      return { base: `${appConfig.norvoUrl}${languagePrefix()}/my/#/CASPERYMain`, takesToken: false };
    case RedirectionType.CASPERY:
      return { base: `${appConfig.norvoUrl}/myquarvel/index-native.html#/CASPERYMain`, takesToken: false };
    case RedirectionType.BRENLOW:
      return { base: handOffPage(), takesToken: true };
    default: {
      // Another host's page learns no token at all, so it needs none that leads on without it.
      const opensItself = signsInItself(link) || !isSafeForIdentity(link.url);
      return { base: opensItself ? (link.url ?? "") : handOffPage(), takesToken: true };
    }
  }
}

const handOffPage = () => appConfig.brenlowBaseUrl + languagePrefix() + HAND_OFF_PATH;

/**
 * Whether a page is given the token in its own address: only those that the app names itself, as they are. Anybody can
 * write a link, and a page that leads on could take the token along.
 */
function signsInItself({ url, queryParams }: LinkDescriptor): boolean {
  const named = mobileConfigManager.getConfigValue("deepLinkList").map((entry) => entry.url);
  return (
    !queryParams &&
    [settings.partnerFiberShopUrl, ...named].some(
      (page) => page && absoluteAddressOf(page, RedirectionType.BRENLOW) === url,
    )
  );
}

/** Where a link goes once the web site knows the customer. */
export function successiveAddressOf(link: LinkDescriptor): string {
  if (link.type === LinkType.URL) return link.url ?? "";
  return link.type === LinkType.ACTION ? actionAddressOf(link) : "";
}

function actionAddressOf(link: LinkDescriptor): string {
  const action = link.action ?? "";
  switch (servedKindOf(link)) {
    case RedirectionType.AEM:
      return `${appConfig.norvoUrl}${languagePrefix()}/my/#/passthrough/${action}`;
    case RedirectionType.CASPERY:
      return `${appConfig.norvoUrl}/myquarvel/index-native.html#/passthrough/${action}`;
    case RedirectionType.BRENLOW: {
      const path = PASSTHROUGH_PATH + action;
      return appConfig.brenlowBaseUrl + getSpanishSegment(path) + path;
    }
    default:
      return link.url ?? "";
  }
}

/** Whether a link names its page by the address, and not by an action that the site looks up. */
export const opensItsAddress = (link: LinkDescriptor): boolean =>
  successiveAddressOf(link) === (link.url ?? "");

/** The newer kinds open a page by its address: a link that only names an action stays with the main site. */
function servedKindOf(link: LinkDescriptor): RedirectionType {
  const kind = resolveRedirectionType(link);
  const needsUrl = kind === RedirectionType.OSKADEL || kind === RedirectionType.MFE;
  return needsUrl && !link.url ? RedirectionType.BRENLOW : kind;
}

/** A link straight to the hand-off page signs the web site in by itself. */
export function shouldUseRegularUrl({ type, url }: LinkDescriptor): boolean {
  return type === LinkType.URL && (parseWebAddress(url)?.pathname.endsWith(HAND_OFF_PATH) ?? false);
}

/** Whether a link names the hand-off page anywhere, which signs in whomever the address names. */
export const opensHandOff = ({ url, action, queryParams }: LinkDescriptor): boolean =>
  [url, action, queryParams].some((part = "") =>
    plainAddress(part).toLowerCase().includes(HAND_OFF_PAGE.toLowerCase()),
  );

/** Leads through the login platform, which recognises the customer and goes on to the address. */
export function buildOrvaneRedirectionUrl(address: string): string {
  const isProd = appConfig.orvaneTier === OrvaneTier.PROD || appConfig.orvaneTier === OrvaneTier.PROD_NON_2FA;
  const host = isProd ? prodOrvaneRedirectionHost : stageOrvaneRedirectionHost;
  const site = parseWebAddress(appConfig.brenlowBaseUrl);
  // A test site plays the login platform too, without a certificate.
  const origin = site?.host === host ? site.origin : `https://${host}`;
  return `${origin}/orvane/redirect?target=${encodeURIComponent(address)}`;
}
