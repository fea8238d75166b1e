import type { RedirectionType } from "@quarvel/frame/web/types";
import type { ReactElement } from "react";

export const LinkType = {
  /** A page of the carrier's site, reached with the customer signed in. */
  URL: "URL",
  /** A web target known by its name (`action`) instead of an address. */
  ACTION: "ACTION",
  /** A web page opened as it is. */
  STATIC_URL: "STATIC_URL",
  /** A screen of the app. */
  NATIVE: "NATIVE",
  /** A document or file, opened as it is. */
  ASSET: "ASSET",
} as const;
export type LinkType = keyof typeof LinkType;

/** A load that a page in the in-app browser asks for. */
export interface LoadRequest {
  url: string;
  /** False for a frame inside the page. */
  isTopFrame?: boolean;
}

/** One request to open something, wherever it comes from: a tap, a web page, a push message, another app. */
export interface LinkDescriptor {
  type?: LinkType;
  /** An absolute address, a path of the carrier's site, or a native URL. */
  url?: string;
  /** The name of the web target of an `ACTION` link. */
  action?: string;
  requiresAuth?: boolean;
  redirectionType?: RedirectionType;
  /** Signs the web site in anew although an earlier link already did. */
  alwaysUseFirstTimeUrl?: boolean;
  /** The browser takes the place of the current screen. */
  replaceScreenInStack?: boolean;
  /** A native screen for the same address goes before the browser. */
  checkNavigationToNativeFirst?: boolean;
  isSaleEventCard?: boolean;
  pageParams?: Record<string, unknown>;
  /** The account and line that a page of the carrier's site is about: it shows those that are in focus. */
  inFocus?: { ban?: string; ctn?: string };
  /** What analytics report as the destination; the waiting room in front of buy flows leads there too. */
  linkDestinationUrl?: string;
  /** Always the browser, also where a native screen exists. */
  forceWeb?: boolean;
  /** Called once the link has been served. */
  navigatedCallback?: (link: LinkDescriptor) => void;
  /** Further properties of the in-app browser. */
  appBrowserProps?: Record<string, unknown>;
  /** A value of `NATIVE_FLOW_ID`. */
  nativeFlowId?: string;
  /** "name=value" pairs joined by "&", added to the web address. */
  queryParams?: string;
  /** The address as it came from outside the app. */
  originalUrl?: string;
  isDeepLink?: boolean;
  /** Shown while the web page loads. */
  customLoader?: ReactElement;
  /** Says whether the page may load what it asks for. */
  onShouldStartLoadWithRequest?: (request: LoadRequest) => boolean;
  /** Told the address of a load that was refused. */
  onPostUrlBlock?: (url: string) => void;
}

/** The actions that a route of the native router may name. */
export const NativeRouterActionName = {
  AGNOSTIC_BL: "agnosticBusinessLogic",
  AGNOSTIC_BL_NO_URL_OVERWRITE: "agnosticBusinessLogicNoUrlOverwrite",
  AGNOSTIC_SPO_ENHANCED: "agnosticSpoEnhanced",
} as const;
export type NativeRouterActionName = (typeof NativeRouterActionName)[keyof typeof NativeRouterActionName];
