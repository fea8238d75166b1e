/*
 * Receives what web pages post to the app and brings each message to the code that answers it. An
 * event is parsed, its sender checked against the module it asks for, and repeats dropped; then
 * the registered consumers get it, or the built-in cases if there are none. Registrations and
 * recently seen messages live in the instance, while everything about the browser comes along with
 * each call. Consumers must therefore be registered, and the overview callback set, before the
 * messages that need them arrive.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { EventId, monitor } from "@quarvel/core/logger";
import { ScrollDirection } from "@quarvel/core/utils/hooks";
import { getErrorMessage, TimeInMs } from "@quarvel/core/utils/pure";
import { takeScreenshotAndShare } from "@quarvel/core/utils/screenshot";
import { parseWebAddress } from "@quarvel/core/utils/urls";
import { type LinkDescriptor, LinkType } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { webLogger } from "@quarvel/frame/web/logger";
import {
  type InjectScript,
  redirectionTypeNamed,
  WebFuncName,
  type WebMessage,
  type WebMessageConsumer,
  WebModules,
} from "@quarvel/frame/web/types";
import type { RefObject } from "react";
import type { View } from "react-native";
import { getNativeMessageFromEvent, nameOf, type WebMessageEvent } from "./parseMessage";
import { callForErrorCallbackIfExist, replyWithError } from "./replies";
import { maySend } from "./senders";

/** What the browser lets pages do with itself. */
interface BrowserHandlers {
  /**
   * Scroll messages use the returned flag for the header's border; visibility messages call this
   * for its effect alone and ignore the result.
   */
  handleScroll?: (direction: ScrollDirection) => { shouldShowHeaderBorder: boolean };
  setShowHeaderBorder?: (isShown: boolean) => void;
  /** Loads another link in place of the current one. */
  setWebViewLink?: (link: LinkDescriptor) => void;
}

/**
 * Carries the receiving browser's own handles with each message, so one bridge can serve several
 * browsers without remembering any of them.
 */
export interface IncomingMessage {
  event: WebMessageEvent;
  /** The browser shows a document of the app itself. */
  isOwnDocument?: boolean;
  webViewContainerRef: RefObject<View | null>;
  navigateBack: () => void;
  inject: InjectScript;
  /**
   * Without these, redirect, scroll and visibility messages handled here end without effect and
   * without a reply.
   */
  optionalHandlers?: BrowserHandlers;
}

const THROTTLING_DELAY_MS = TimeInMs.SECOND;

/** The bridge between web pages and the features that serve their messages. */
export class WebViewMessages {
  private readonly consumers = new Map<string, WebMessageConsumer[]>();
  /**
   * Holds the serialized form of each message accepted within the last second.
   */
  private readonly shouldNotFireSet = new Set<string>();
  private showAccountOverview: (() => void) | undefined;

  readonly callForErrorCallbackIfExist = callForErrorCallbackIfExist;

  init(showAccountOverview: () => void): void {
    this.showAccountOverview = showAccountOverview;
  }

  /** Without a function name the consumer takes what no other one takes of the module. */
  registerWebMessageConsumer(consumer: WebMessageConsumer, module: string, functionName?: string): void {
    const key = createKey(module, functionName);
    // Builds a new array instead of pushing, so a registration made while a message is being
    // handed out doesn't change the list in use. Registering the same consumer twice makes it run
    // twice.
    this.consumers.set(key, [...(this.consumers.get(key) ?? []), consumer]);
  }

  /**
   * The exact function wins and the two lists are never merged: with consumers for module A and
   * for A with f, a message A/f reaches only the latter, and A/g only the former.
   */
  findWebMessageConsumer({ module, functionName }: WebMessage): WebMessageConsumer[] | undefined {
    return this.consumers.get(createKey(module, functionName)) ?? this.consumers.get(createKey(module));
  }

  onMessage(incoming: IncomingMessage): void {
    try {
      const message = getNativeMessageFromEvent(incoming.event);
      if (message) this.receive(message, incoming);
    } catch (error) {
      webLogger.error(`On message fom WebView parsing failed, Cause : ${getErrorMessage(error)}`);
    }
  }

  /** Hands on a message that has been read already. */
  receive(message: WebMessage, incoming: IncomingMessage): void {
    const { event, isOwnDocument = false } = incoming;
    // Runs before the throttle, so a refused message leaves no entry that could block a permitted
    // one.
    if (!maySend(event.url, message.module, isOwnDocument)) {
      webLogger.error(`Message from a foreign page refused: ${parseWebAddress(event.url)?.host}`);
      return;
    }
    const isScroll = message.module === WebModules.WEBVIEW_SCROLL_ANIMATION;
    const isForBrowser = isScroll || message.module === WebModules.MFE_TO_BRENLOW_REDIRECT;
    // With the flag off, scroll and redirect messages skip throttle, reporting and consumers
    // alike. With it on, both take the common route, though scrolling stays unthrottled because
    // equal directions may rightly follow each other.
    if (isForBrowser && !featureFlagsManager.getFeatureFlag("SVC_WEBVIEW_EVENTS_REFACTOR"))
      this.handleOwnModules(message, incoming);
    else if (isScroll || !this.shouldBeThrottled(message)) this.handleNativeMessage(message, incoming);
  }

  /**
   * Pages often send one message twice; the second within a second of the first is dropped. One that says something
   * else, such as another change, is another message.
   */
  private shouldBeThrottled(message: WebMessage): boolean {
    const key = JSON.stringify(message);
    if (this.shouldNotFireSet.has(key)) {
      webLogger.info(
        `The [module_functionName] "${message.module}_${message.functionName}" was invoked more than once within one second and this invocation was blocked`,
      );
      return true;
    }
    this.shouldNotFireSet.add(key);
    // Only an accepted message starts the timer, and a dropped copy doesn't extend it: of copies
    // at 0, 600 and 1100 ms, the second is dropped and the third passes.
    setTimeout(() => this.shouldNotFireSet.delete(key), THROTTLING_DELAY_MS);
    return false;
  }

  private handleNativeMessage(message: WebMessage, incoming: IncomingMessage) {
    webLogger.reportWebviewMessage(nameOf(message));
    if (message.module !== WebModules.WEBVIEW_SCROLL_ANIMATION) {
      monitor.sendEvent(EventId.WEB_CALLBACK, message.nativeMethodName ?? nameOf(message));
    }
    const consumers = this.findWebMessageConsumer(message);
    // A registered consumer replaces the built-in handling of its module. Lists are never empty,
    // so undefined is the only sign that nobody registered.
    if (!consumers) return this.handleOwnModules(message, incoming);
    for (const consumer of consumers) consumer.onWebMessage(message, incoming.inject);
  }

  private handleOwnModules(message: WebMessage, incoming: IncomingMessage): void {
    const { data = {}, functionName } = message;
    const { optionalHandlers: browser = {}, inject } = incoming;
    switch (message.module) {
      case WebModules.SHOW_NATIVE_OVERVIEW:
      case WebModules.SHOW_CBO_ON_BACK:
        rootNavigation.goBack();
        this.showAccountOverview?.();
        return;
      case WebModules.PRINT_CALL:
        this.handlePrintCall(incoming.webViewContainerRef);
        return;
      case WebModules.OPINION_LAB_CLOSED:
        incoming.navigateBack();
        return;
      case WebModules.MFE_TO_BRENLOW_REDIRECT:
        redirectBrowser(data, browser);
        return;
      case WebModules.WEBVIEW_SCROLL_ANIMATION:
        followPageScroll(data, browser);
        return;
      case WebModules.HEADER_FOOTER_VISIBILITY: {
        const isShown = data.nativeHeaderAndFooterVisibility;
        // Only real booleans pass, since the string "false" would count as true below.
        if (functionName !== WebFuncName.SET_HEADER_AND_FOOTER_VISIBILITY || typeof isShown !== "boolean")
          return;
        browser.handleScroll?.(isShown ? ScrollDirection.Initial : ScrollDirection.Down);
        return;
      }
      default:
        // The page gets its message back; the log does not, as it may hold payment data.
        webLogger.info(`WebViewMessages error: Unknown module: ${message.module}`);
        replyWithError(
          message,
          `Unknown module: ${message.module}, with data: ${JSON.stringify(message)}`,
          inject,
        );
    }
  }

  handlePrintCall(container: RefObject<View | null>): void {
    takeScreenshotAndShare(container);
  }
}

/**
 * A missing and an empty function name give the same key, the one for the whole module.
 */
function createKey(module: string, functionName = ""): string {
  return `${module}$$$${functionName}`;
}

/** A page of one hand-off kind sends the customer on to one of another. */
function redirectBrowser(data: Record<string, unknown>, { setWebViewLink }: BrowserHandlers): void {
  const { url, handoffString } = data;
  if (!featureFlagsManager.getFeatureFlag("SVC_MFE_TO_BRENLOW_REDIRECT_EVENT_ENABLED")) return;
  // An empty address is dropped, as there would be nothing to load.
  if (!setWebViewLink || typeof url !== "string" || !url || typeof handoffString !== "string") return;
  webLogger.info(`handling MfetoBRENLOWRedirect in webview: ${handoffString}`);
  setWebViewLink({
    type: LinkType.URL,
    url,
    redirectionType: redirectionTypeNamed(handoffString.toUpperCase()),
  });
}

/** Shows the header's line while the page has scrolled under it. */
function followPageScroll(data: Record<string, unknown>, browser: BrowserHandlers): void {
  const direction = data.scrollDirection;
  // Both handlers must exist before either runs, so the scroll state never moves on without the
  // border following.
  if (!browser.handleScroll || !browser.setShowHeaderBorder || !direction) return;
  browser.setShowHeaderBorder(browser.handleScroll(direction as ScrollDirection).shouldShowHeaderBorder);
}
