import { logger } from "@quarvel/core/logger";
import { NATIVE_FLOW_ID, NATIVE_SYSTEM_LINKS, NativeUrl } from "@quarvel/core/types";
import { until } from "@quarvel/core/utils/pure";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import {
  type NavigationAction,
  openSupportPage,
  opensWebPage,
  urlNavigationHandler,
} from "@quarvel/frame/navigation/url-handler";
import { redirectionTypeNamed } from "@quarvel/frame/web/types";
import { isIos } from "@quarvel/platform/device";

/** A call to action: a native flow, and the address that serves it where the flow does not exist. */
export interface NativeFlowRequest {
  /** A value of `NATIVE_FLOW_ID`; the server may send others. */
  nativeFlowId?: string;
  url?: string;
  title?: string;
  requiresAuth?: boolean;
  handoffType?: string;
  ctaActions?: NavigationAction[];
  /** The caller's own screen, for the consumer to open. */
  openNativeScreen?: () => void;
  linkDestinationUrl?: string;
  pageParams?: LinkDescriptor["pageParams"];
  /** The account and the line that the call is about. */
  accountNumber?: string;
  lineNumber?: string;
  /** The main page is still being built: that the screen has changed since doesn't keep the flow away. */
  isFromAnywhere?: boolean;
  /** What a single feature's consumer reads. */
  [field: string]: unknown;
}

interface NativeFlowOptions {
  navigatedCallback?: LinkDescriptor["navigatedCallback"];
}

export interface NativeFlowConsumer {
  onNavigate: (request: NativeFlowRequest) => unknown;
}

type BusyCallback = (isBusy: boolean) => void;

interface NativeFlowConfig {
  /** Flows that are one screen of the app: flow id → screen name. */
  nativeFlowPageMap: Record<string, string>;
  onRootNavigation: (screenName: string, params?: object) => void;
}

class NativeFlowNavigationHandler {
  private config: NativeFlowConfig = { nativeFlowPageMap: {}, onRootNavigation: () => {} };
  private readonly consumers = new Map<string, NativeFlowConsumer>();

  init(config: NativeFlowConfig): void {
    this.config = config;
  }

  registerNavigationConsumer(consumer: NativeFlowConsumer, nativeFlowId: string): void {
    // Two modules serve the calendar alike; the first one stays.
    if (!this.consumers.has(nativeFlowId)) this.consumers.set(nativeFlowId, consumer);
  }

  /** Opens the flow's screen, else asks its consumer, else follows the address. */
  navigate(request: NativeFlowRequest, onBusy?: BusyCallback, options: NativeFlowOptions = {}): void {
    const { nativeFlowId = "" } = request;
    const { nativeFlowPageMap, onRootNavigation } = this.config;
    if (Object.hasOwn(nativeFlowPageMap, nativeFlowId)) {
      onRootNavigation(nativeFlowPageMap[nativeFlowId] ?? "", screenParamsOf(request));
      options.navigatedCallback?.(linkOfFlow(request));
      return;
    }
    const consumer = this.consumers.get(nativeFlowId);
    if (consumer) this.ask(consumer, request, onBusy, options);
    else this.follow(request, onBusy, options);
  }

  /** Opens the request's address, whatever flow it names. */
  onUrlNavigation(request: NativeFlowRequest): void {
    this.follow(request, undefined, {});
  }

  private async ask(
    consumer: NativeFlowConsumer,
    request: NativeFlowRequest,
    onBusy: BusyCallback | undefined,
    options: NativeFlowOptions,
  ) {
    onBusy?.(true);
    const [error] = await until((async () => consumer.onNavigate(request))());
    onBusy?.(false);
    if (error) return logger.error(`Native flow ${request.nativeFlowId} failed`, error);
    options.navigatedCallback?.(linkOfFlow(request));
  }

  private follow(request: NativeFlowRequest, onBusy: BusyCallback | undefined, options: NativeFlowOptions) {
    const { nativeFlowId, ctaActions = [] } = request;
    const url = request.url || systemUrlOf(nativeFlowId);
    const inFocus = { ban: request.accountNumber, ctn: request.lineNumber };
    urlNavigationHandler.handleNavigationActions(ctaActions, onBusy, inFocus);
    // A flow that is newer than this app. A button without any target only closes what it stands on.
    if (!url && nativeFlowId && ctaActions.length === 0) {
      logger.warn(`Nobody serves the native flow ${nativeFlowId}`);
      return void openSupportPage();
    }
    if (!url || ctaActions.some(opensWebPage)) return;
    urlNavigationHandler.navigateToURL({
      urlToNavTo: url,
      requiresAuth: request.requiresAuth,
      handoffType: redirectionTypeNamed(request.handoffType?.toUpperCase()),
      pageParams: request.pageParams,
      inFocus,
      linkDestinationUrl: request.linkDestinationUrl,
      navigatedCallback: options.navigatedCallback,
    });
  }
}

/** A flow is no kind of link: who reports it keeps the destination that they know. */
const linkOfFlow = ({ url, nativeFlowId, pageParams }: NativeFlowRequest): LinkDescriptor => ({
  url,
  nativeFlowId,
  pageParams,
});

function screenParamsOf({ pageParams, accountNumber, lineNumber }: NativeFlowRequest): object | undefined {
  if (!accountNumber && !lineNumber) return pageParams;
  return { ...pageParams, ...(accountNumber && { accountNumber }), ...(lineNumber && { lineNumber }) };
}

/** The phone's own pages have ids too, and no address in server data. */
function systemUrlOf(nativeFlowId: string | undefined): string | undefined {
  if (nativeFlowId === NATIVE_FLOW_ID.systemSettings) return NativeUrl.APP_MAIN_DEVICE_SETTINGS;
  if (nativeFlowId !== NATIVE_FLOW_ID.systemAccountLogin) return undefined;
  return isIos ? NATIVE_SYSTEM_LINKS.iosLoginToAppleId : NativeUrl.APP_MAIN_DEVICE_SETTINGS;
}

export const nativeFlowNavigationHandler = new NativeFlowNavigationHandler();
