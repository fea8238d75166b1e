/*
 * Draws the chat's button in the app's header, or nothing for a customer who has no chat. An
 * unread message changes both the dot and the accessibility label, so it can be heard as well as
 * seen.
 */
import { registerTexts } from "@quarvel/core/i18n";
import { useAppSelector } from "@quarvel/core/store";
import {
  BaseHeaderButton,
  generateHeaderButtonTestID,
  type HeaderButtonOptions,
  HeaderButtonsMap,
  HeaderUnreadDot,
} from "@quarvel/frame/navigation/headers/buttons";
import { ChatIcon } from "@quarvel/ui/icons/nav";
import { ChatLocation } from "./chatAnalytics";
import { requestChat } from "./openChatModal";
import { selectZelvoChatHasUnreadMessage } from "./state";
import { useHasChat } from "./useHasChat";

const text = registerTexts({
  en: { chatButton: { chat: "Chat", unread: "Chat, new message" } },
  es: { chatButton: { chat: "Chat", unread: "Chat, mensaje nuevo" } },
});

export default function ChatButton(options: HeaderButtonOptions) {
  const hasChat = useHasChat();
  const hasUnreadMessage = useAppSelector(selectZelvoChatHasUnreadMessage);
  // This return must stay below both hooks, since React needs the same hooks in the same order on
  // each render.
  if (!hasChat) return null;
  return (
    <BaseHeaderButton
      options={options}
      defaultOptions={{
        Icon: ChatIcon,
        headerButtonKey: HeaderButtonsMap.CHAT,
        testID: generateHeaderButtonTestID(HeaderButtonsMap.CHAT),
        accessibilityLabel: text(hasUnreadMessage ? "chatButton.unread" : "chatButton.chat"),
        // The location decides which page data is reported, and makes the current route go along
        // to the chat as its origin.
        pressHandler: () => requestChat(ChatLocation.HEADER),
        children: hasUnreadMessage && <HeaderUnreadDot />,
      }}
    />
  );
}
