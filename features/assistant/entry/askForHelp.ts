import { HeaderAnalyticsKey, LinkPosition } from "@quarvel/core/analytics";
import { ChatStatus, sendChatAnalytics } from "@quarvel/features/chat/entry";
import { LinkType } from "@quarvel/frame/navigation/links";
import { vozidiModule } from "./vozidiModule";

/** A help link in a page's body: the reports count it as the start of a chat. */
export function askForHelp(linkName: string): void {
  const request = { headerAnalyticsKey: HeaderAnalyticsKey.CHAT, chatStatus: ChatStatus.START };
  sendChatAnalytics(request, linkName, LinkPosition.BODY);
  vozidiModule.onUrlNavigate({ type: LinkType.NATIVE });
}
