/*
 * Holds one command for each way of following a card's link: web targets, whole addresses, Domivo,
 * paths of the site and tabs of the app. Each reads the fields it needs from the link when
 * executed. Most failures are thrown or rejected to the caller, which can then show an error; a
 * whole web address deals with a refused opening itself.
 */
import { appConfig } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { type LinkDescriptor, LinkType } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { NavigationTabs } from "@quarvel/frame/navigation/screen-names";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { decodeURIIfNeeded } from "@quarvel/frame/web/address";
import { type RedirectionType, redirectionTypeNamed } from "@quarvel/frame/web/types";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import { openOutside } from "@quarvel/ui/library/other-apps";
import { AOLinkingService, type LinkingService } from "./AOLinkingService";
import { type DestLink, DestLinkNavigation, Scheme } from "./destLink";

export interface DestLinkCommand {
  /** Fails where the link cannot be followed. */
  execute(link: DestLink): void | Promise<void>;
}

const REDIRECT_PREFIX = "url=";

/** A named target of the web site. */
export class ActionCommand implements DestLinkCommand {
  /**
   * The redirect form needs both the "UrlRedirect" action and parameters that begin with "url=";
   * "to=/deals" therefore goes out as a plain action. The flag picks the router as well as the
   * treatment of the address.
   */
  execute(destLink: DestLink): void | Promise<void> {
    const { action_type, hand_off_app, qparams } = destLink;
    if (!action_type) throw new Error("missing action type");
    // Upper-cased before the lookup, so that "Caspery" and "CASPERY" name the same kind.
    const handOff = redirectionTypeNamed(hand_off_app?.toUpperCase());
    const usesNativeRouter = featureFlagsManager.getFeatureFlag("SVC_USE_NATIVE_ROUTER");
    const link =
      action_type === "UrlRedirect" && qparams?.startsWith(REDIRECT_PREFIX)
        ? this.getUrlRedirectLink(usesNativeRouter, destLink, handOff)
        : this.getStandardLink(destLink, handOff);
    return usesNativeRouter
      ? urlNavigationHandler.handleNavigate(link)
      : webNavigation.navigateToWebView({ link });
  }

  getStandardLink({ action_type, qparams }: DestLink, redirectionType?: RedirectionType): LinkDescriptor {
    return { type: LinkType.ACTION, action: action_type, queryParams: qparams, redirectionType };
  }

  getUrlRedirectLink(
    usesNativeRouter: boolean,
    { qparams = "" }: DestLink,
    redirectionType?: RedirectionType,
  ): LinkDescriptor {
    // Everything after the prefix is the address, ampersands included: "url=/deals?a=1&b=2" gives
    // "/deals?a=1&b=2".
    const url = qparams.slice(REDIRECT_PREFIX.length);
    return { type: LinkType.URL, url: usesNativeRouter ? decodeURIIfNeeded(url) : url, redirectionType };
  }
}

/** A page that opens outside of the app. */
export class AbsoluteUrlCommand implements DestLinkCommand {
  constructor(readonly linkingService: LinkingService = AOLinkingService) {}

  /**
   * Returns before the system has answered, so a refusal never reaches the caller. It is logged
   * here, and openOutside is tried only if the system also says that it cannot open the address.
   */
  execute({ href = "" }: DestLink): void {
    this.linkingService.openURL(href).catch(async (error) => {
      logger.warn("AbsoluteUrlCommand failed", getErrorMessage(error));
      if (!(await this.linkingService.canOpenURL(href))) await openOutside(href);
    });
  }
}

/** A place in the home-network manager app. */
export class DomivoCommand implements DestLinkCommand {
  constructor(readonly linkingService: LinkingService = AOLinkingService) {}

  /**
   * The alternative address is for a system that cannot open href. If href counts as openable but
   * then fails, the error is thrown and alt_href is not tried.
   */
  async execute({ href = "", alt_href, open_nbrowser }: DestLink): Promise<void> {
    if (await this.linkingService.canOpenURL(href)) return this.openUrl(href);
    if (alt_href && open_nbrowser) return this.openUrl(alt_href);
    throw new Error("failed to open Domivo due to missing valid url");
  }

  async openUrl(url: string): Promise<void> {
    try {
      await this.linkingService.openURL(url);
    } catch (cause) {
      throw new Error(`failed to open Domivo URL: ${url}`, { cause });
    }
  }
}

/** A page of the site, always in the in-app browser. */
export class RelativeUrlCommand implements DestLinkCommand {
  execute({ href = "" }: DestLink): Promise<void> {
    // Leading slashes are stripped because one is added here: "buy/phones" and "/buy/phones" give
    // the same address.
    const url = `${appConfig.brenlowBaseUrl}/${href.replace(/^\/+/, "")}`;
    return webNavigation.navigateToWebView({ link: { type: LinkType.URL, url } });
  }
}

type OpenTab = (tab: typeof NavigationTabs.SHOP_MAKEOVER) => void;

/** A tab of the app. */
export class NavigationCommand implements DestLinkCommand {
  constructor(private readonly openTab: OpenTab = (tab) => rootNavigation.navigate(tab)) {}

  execute({ href = "" }: DestLink): void {
    const target = href.slice(Scheme.native.length);
    if (target !== DestLinkNavigation.shop) throw new Error(`navigation to ${target} is not supported`);
    this.openTab(NavigationTabs.SHOP_MAKEOVER);
  }
}
