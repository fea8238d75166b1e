import { text } from "./texts";
import { en } from "./texts.en";

const isKnown = (routeName: string): routeName is keyof typeof en.tabs => Object.hasOwn(en.tabs, routeName);

/** The word on a tab, which also heads its page. */
export const tabTitle = (routeName: string) => (isKnown(routeName) ? text(`tabs.${routeName}`) : "");

/** Says to screen readers what the chat tab's icon and dot show. */
export function chatTabLabel(chat: { isChatOpen: boolean; isUnreadMessage: boolean }): string {
  if (chat.isUnreadMessage) return text("chatTab.unread");
  return text(chat.isChatOpen ? "chatTab.open" : "tabs.Chat");
}
