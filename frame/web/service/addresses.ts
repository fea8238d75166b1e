import {
  appConfig,
  OrvaneTier,
  prodOrvaneRedirectionHost,
  stageOrvaneRedirectionHost,
} from "@quarvel/core/config";
import { isCurrentLanguageSpanish } from "@quarvel/core/i18n";
import { parseWebAddress } from "@quarvel/core/utils/urls";
import { type LinkDescriptor, LinkType } from "@quarvel/frame/navigation/links";
import { getSpanishSegment, resolveRedirectionType, SPANISH_PATH } from "@quarvel/frame/web/address";
import { RedirectionType } from "@quarvel/frame/web/types";

const HAND_OFF_PATH = "/acctmgmt/NativeWebHandoff";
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
      return { base: `${appConfig.brenlowBaseUrl}${languagePrefix()}${HAND_OFF_PATH}`, takesToken: true };
    default:
      return { base: link.url ?? "", takesToken: true };
  }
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

/** Leads through the login platform, which recognises the customer and goes on to the address. */
export function buildOrvaneRedirectionUrl(address: string): string {
  const isProd = appConfig.orvaneTier === OrvaneTier.PROD || appConfig.orvaneTier === OrvaneTier.PROD_NON_2FA;
  const host = isProd ? prodOrvaneRedirectionHost : stageOrvaneRedirectionHost;
  const site = parseWebAddress(appConfig.brenlowBaseUrl);
  // A test site plays the login platform too, without a certificate.
  const origin = site?.host === host ? site.origin : `https://${host}`;
  return `${origin}/orvane/redirect?target=${encodeURIComponent(address)}`;
}
