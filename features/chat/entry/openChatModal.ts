/*
 * Brings up the chat's screen from a link, a web message or a chat button. Links and web messages
 * go straight to `showChat`, while a button's press is reported first and then goes through
 * `triggerChatModal`, which updates the app's store before it navigates. The `keepAlive` set there
 * makes a later press count as a resume.
 */
import { HeaderAnalyticsKey, PageName, PageUrl } from "@quarvel/core/analytics";
import { sessionSignal } from "@quarvel/core/session";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { isEmpty } from "@quarvel/core/utils/pure";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { prepareRootScreen, rootNavigation } from "@quarvel/frame/navigation/root";
import { afterInteractions } from "@quarvel/platform/app-state";
import { ChatLocation, ChatStatus, sendChatAnalytics } from "./chatAnalytics";
import { type ChatParams, ZelvoChatModalStackScreenName } from "./names";
import {
  type ChatOrigin,
  selectZelvoChatState,
  setAdbReporting,
  setHasUnreadMessage,
  updateChatState,
} from "./state";

const { ZELVO_CHAT_STACK, ZELVO_CHAT_MODAL } = ZelvoChatModalStackScreenName;

const showChat = (params: ChatParams) =>
  rootNavigation.navigate(ZELVO_CHAT_STACK, { screen: ZELVO_CHAT_MODAL, params });

/** A link from outside has its parameters in its query. */
export function onUrlNavigate({ url = "", pageParams }: LinkDescriptor) {
  // Takes what stands between `?` and `#`: "chat?query=bill#top" gives "query=bill". A link
  // without a query gives undefined, and so no parameters.
  const query = new URLSearchParams(/\?([^#]*)/.exec(url)?.[1]);
  // Spread last, `pageParams` win over the same names in the link.
  showChat({ ...Object.fromEntries(query), ...pageParams });
}

/**
 * An empty object is truthy, so `transferDetails` is also tested with `isEmpty`.
 */
export const asksForChat = (message: Record<string, unknown>) =>
  Boolean(message.showZelvo && message.transferDetails) && !isEmpty(message.transferDetails);

export function onWebMessage(message: Record<string, unknown>) {
  if (asksForChat(message)) showChat({});
}

/** Opens the chat once the press and its animation are over. */
export function triggerChatModal({
  analytics,
  initLocation,
}: {
  analytics?: ChatOrigin;
  initLocation?: string;
} = {}) {
  // Taken before the wait, so that the callback tests the session in which the press was made and
  // opens nothing once that one has ended.
  const session = sessionSignal();
  prepareRootScreen(ZELVO_CHAT_STACK);
  afterInteractions(() => {
    if (session.aborted) return;
    const dispatch = getAppDispatch();
    if (analytics) dispatch(setAdbReporting(analytics));
    dispatch(updateChatState({ isOpen: true, keepAlive: true }));
    dispatch(setHasUnreadMessage(false));
    showChat({ routeName: initLocation });
  });
}

/** What the chat's reports name as the page to which it goes back. */
const HEADER_PAGE: ChatOrigin = {
  pageUrl: PageUrl[PageName.HEADER],
  pageFriendlyName: PageName.HEADER,
};

/** All that a chat button does: reports a start or a resume, and opens the chat. */
export function requestChat(chatLocation: ChatLocation) {
  // Must be read before `triggerChatModal`, which sets `keepAlive`; read afterwards, a first start
  // could be reported as a resume.
  const chatStatus = getAppSelector(selectZelvoChatState).keepAlive ? ChatStatus.RESUME : ChatStatus.START;
  sendChatAnalytics({ headerAnalyticsKey: HeaderAnalyticsKey.CHAT, chatStatus, chatLocation });
  triggerChatModal(
    chatLocation === ChatLocation.HEADER
      ? { analytics: HEADER_PAGE, initLocation: rootNavigation.getCurrentRoute()?.name }
      : {},
  );
}
