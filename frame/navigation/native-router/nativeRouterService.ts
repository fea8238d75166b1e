import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { until } from "@quarvel/core/utils/pure";
import { type LinkDescriptor, LinkType, NATIVE_SCHEME } from "@quarvel/frame/navigation/links";
import { FullScreenLoaderService } from "@quarvel/ui/library/full-screen-loader";
import { findRouteMatch, type RouteItem, type RouteMatch, type RouterConfig } from "./routeMatch";

export interface RouterActionRequest {
  actionName: string;
  webUrl: string;
  params: Record<string, unknown>;
}

/** What a router action changes about the destination. */
export interface RouterActionResult {
  /** The web page has to open after all. */
  navigateToOriginalWebUrl?: boolean;
  overrideDestRouteUri?: string;
  /** False: the destination is a web page too. */
  isNativeDest?: boolean;
  destRouteParams?: Record<string, unknown>;
}

interface RouterActionConsumer {
  triggerAction: (
    request: RouterActionRequest,
  ) => Promise<RouterActionResult | undefined> | RouterActionResult | undefined;
}

const OPEN_WEB_PAGE = Symbol("open the web page");

/** Finds the app's own screen for an address of the carrier's site, by the table of the mobile configuration. */
class NativeRouter {
  private readonly actionConsumers = new Map<string, RouterActionConsumer>();

  /** The latest consumer of an action's name serves it. */
  registerAction(consumer: RouterActionConsumer, actionNames: string[]) {
    for (const name of actionNames) this.actionConsumers.set(name, consumer);
  }

  /** The link to follow instead; nothing when the given one should open as it is. */
  async buildNavigationLink(link: LinkDescriptor): Promise<LinkDescriptor | undefined> {
    if (!link.url || !featureFlagsManager.getFeatureFlag("SVC_USE_NATIVE_ROUTER")) return undefined;

    const route = this.findClosestRouteMatch(link.url);
    logger.debug(`NativeRouterService; buildNavigationLink; routeResult:${route?.routeMatch.nativeUrl}`);
    if (!route) return undefined;

    const override = await this.runAction(route.routeMatch, link.url);
    if (override === OPEN_WEB_PAGE) return undefined;
    const url = override?.overrideDestRouteUri || route.routeMatch.nativeUrl;
    const isOnWeb = override?.isNativeDest === false;
    // The web page that it stands for is the given link's own.
    if (isOnWeb && url.startsWith(NATIVE_SCHEME)) return undefined;
    return {
      ...link,
      url,
      type: isOnWeb ? LinkType.URL : LinkType.NATIVE,
      requiresAuth: route.routeMatch.nativeFlowRequiresAuth,
      pageParams: { ...route.routeMatch.staticParams, ...route.params, ...override?.destRouteParams },
    };
  }

  findClosestRouteMatch(url: string): RouteMatch | undefined {
    return findRouteMatch(url, loadMobileConfigManager());
  }

  private async runAction(
    { action }: RouteItem,
    webUrl: string,
  ): Promise<RouterActionResult | undefined | typeof OPEN_WEB_PAGE> {
    const consumer = action && this.actionConsumers.get(action.name);
    if (!consumer) return undefined;

    const { name: actionName, params = {} } = action;
    logger.debug(`NativeRouterService; handle actions name:${actionName}`);
    const [error, override] = await until(
      FullScreenLoaderService.handleLoaderWhilePerformingAction(async () =>
        consumer.triggerAction({ actionName, webUrl, params }),
      ),
    );
    if (error) {
      logger.error(`NativeRouterService; Action ${actionName} failed:`, error);
      return OPEN_WEB_PAGE;
    }
    if (override?.navigateToOriginalWebUrl) {
      logger.debug("NativeRouterService; Action requested to force web navigation.");
      return OPEN_WEB_PAGE;
    }
    logger.debug(`NativeRouterService; overrideLink:${override?.overrideDestRouteUri}`);
    return override;
  }
}

function loadMobileConfigManager(): RouterConfig {
  const read = <T>(key: string) => mobileConfigManager.getConfigValue<T>(key) ?? ({} as T);
  return {
    routes: read("uriToNativeRouteMapV2"),
    domains: read("nativeRouterSupportedDomains"),
    urlsWithQuery: read("nativeRouterSupportedURLWithQueryParams"),
  };
}

export const NativeRouterService = new NativeRouter();
