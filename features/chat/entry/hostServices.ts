/*
 * Does the app's part of the chat's contract: requests, the session cookie, links, analytics and
 * the unread mark. Both senders go through `zelvoRequest` and differ in the method and in whether
 * the payload travels as query or body. `satisfies Partial<ChatHost>` checks the members against
 * the contract, but lets others, such as `domain`, be absent.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { appConfig } from "@quarvel/core/config";
import { SESSION_COOKIE } from "@quarvel/core/config/session";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { cookieService, network, RequestMethod, type RequestOptions } from "@quarvel/core/network";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { getErrorMessage, isBlank } from "@quarvel/core/utils/pure";
import { externalLink } from "@quarvel/frame/navigation/deep-links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import type { ChatAnswer, ChatEvent, ChatHost } from "./contract";
import { selectZelvoChatState, setHasUnreadMessage } from "./state";

async function zelvoRequest<Data>(
  baseUrl: string,
  msUrl: string,
  options: RequestOptions,
): Promise<ChatAnswer<Data>> {
  try {
    const answer = await network.sendRequest<Data>(baseUrl, msUrl, { ...options, getResponseHeaders: true });
    // A request that resolves counts as a 200; the answer's own status is not looked at.
    return { data: answer.payload, headers: answer.headers, status: 200 };
  } catch (error) {
    // The message alone: a refusal's body may repeat what a form sent.
    logger.error(`Zelvo chat ${options.requestMethod} network error ${msUrl}`, getErrorMessage(error));
    // Thrown again after logging, because `ChatSender` promises the chat a rejection when there is
    // no success.
    throw error;
  }
}

/**
 * With the flag on, the new handler gets the link first and `handleUrl` follows only if that one
 * did not take it. With the flag off, `navigateToURL` gets it, told to check for native navigation
 * first.
 */
async function onLoadWebViewHandler(url: string) {
  if (isBlank(url)) return;
  if (!featureFlagsManager.getFeatureFlag("SVC_ENABLE_TRY_NEW_HANDLER_INSIDE_ZELVO_CHAT"))
    urlNavigationHandler.navigateToURL({ urlToNavTo: url, checkNavigationToNativeFirst: true });
  else if (!(await externalLink.tryNewHandler(url))) await externalLink.handleUrl(url);
}

function triggerAdobeEvent(event: ChatEvent) {
  const { reportingType, pageName, pageOriginUrl, linkName, linkPosition, linkDestinationUrl, ...rest } =
    event;
  // Events may spell this field either way: `eventCode` wins, and `EventCode` fills in when it is
  // undefined. The default reads a name bound just before it, so the order matters. Taking both
  // out also keeps them from `optionalData`.
  const { EventCode, eventCode = EventCode, statusCode, successFlag, ...fields } = rest;
  // The page's two keys come last, so they win over event fields of the same name.
  const optionalData = {
    ...fields,
    "page.pageInfo.friendlyPageName": pageName,
    "page.location.url": pageOriginUrl,
  };
  const link = { linkName, linkPosition, linkDestinationUrl, optionalData };
  if (reportingType === "linkClick") AnalyticsManager.sendRNLinkClick(link);
  // An event that names no link is something that the chat showed, not something that the customer did.
  else if (linkName) AnalyticsManager.sendRNFormResponse({ ...link, eventCode, statusCode, successFlag });
  else AnalyticsManager.sendRNSystemEvent({ eventCode, statusCode, successFlag, optionalData });
}

/** What the app does for the chat, wherever it was opened. */
export const hostServices = {
  sendGetRequest: (baseUrl, path, queryParams, headerOptions, timeout, shouldRetry = false) =>
    zelvoRequest(baseUrl, path, {
      requestMethod: RequestMethod.GET,
      queryParams,
      headerOptions,
      timeout,
      shouldRetry,
    }),
  sendPostRequest: (baseUrl, path, bodyParams, headerOptions, timeout, shouldRetry = false) =>
    zelvoRequest(baseUrl, path, {
      requestMethod: RequestMethod.POST,
      bodyParams,
      headerOptions,
      timeout,
      shouldRetry,
    }),
  // A failed read resolves to an empty text instead of rejecting.
  authCookie: () => cookieService.get(SESSION_COOKIE, appConfig.brenlowBaseUrl).catch(() => ""),
  onLoadWebViewHandler,
  triggerAdobeEvent,
  onChatMessage() {
    // An open chat gets no unread mark; `triggerChatModal` clears the mark when it opens the chat.
    if (!getAppSelector(selectZelvoChatState).isOpen) getAppDispatch()(setHasUnreadMessage(true));
  },
} satisfies Partial<ChatHost>;
