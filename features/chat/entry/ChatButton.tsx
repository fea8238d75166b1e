import { registerTexts } from "@quarvel/core/i18n";
import { useAppSelector } from "@quarvel/core/store";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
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
import { selectIsChatRefused, selectZelvoChatHasUnreadMessage } from "./state";

const text = registerTexts({
  en: { chatButton: { chat: "Chat", unread: "Chat, new message" } },
  es: { chatButton: { chat: "Chat", unread: "Chat, mensaje nuevo" } },
});

export default function ChatButton(options: HeaderButtonOptions) {
  const isSignedIn = loginModule.useLoginState() === LoginState.LOGGED_IN;
  const isRefused = useAppSelector(selectIsChatRefused);
  const hasUnreadMessage = useAppSelector(selectZelvoChatHasUnreadMessage);
  if (!isSignedIn || isRefused) return null;
  return (
    <BaseHeaderButton
      options={options}
      defaultOptions={{
        Icon: ChatIcon,
        headerButtonKey: HeaderButtonsMap.CHAT,
        testID: generateHeaderButtonTestID(HeaderButtonsMap.CHAT),
        accessibilityLabel: text(hasUnreadMessage ? "chatButton.unread" : "chatButton.chat"),
        pressHandler: () => requestChat(ChatLocation.HEADER),
        children: hasUnreadMessage && <HeaderUnreadDot />,
      }}
    />
  );
}
