import { isTrue, setChatHost, useChatSelector } from "@quarvel/features/chat/conversation";
import type { ChatHost } from "@quarvel/features/chat/entry";
import { useThemeContext } from "@quarvel/features/chat/theme";
import { useLayoutEffect, useState } from "react";
import { View } from "react-native";
import { ChatPage } from "./ChatPage";
import { VozidiWrapper } from "./VozidiWrapper";

interface ZelvoChatBotProps {
  host: ChatHost;
  /** The contact-us page asks for the chat in its place. */
  onChatChosen: () => void;
}

/** The chat or, opened from the app's search, the site's contact-us page. */
export function ZelvoChatBot({ host, onChatChosen }: ZelvoChatBotProps) {
  const { backgroundColor } = useThemeContext().colors;
  const { vozidiSearch, query = "" } = host.deepLinkParams?.params ?? {};
  return (
    <View style={{ flex: 1, backgroundColor }}>
      {isTrue(vozidiSearch) ? (
        <VozidiWrapper host={host} query={query} onChatChosen={onChatChosen} />
      ) : (
        <InitializeChat host={host} />
      )}
    </View>
  );
}

function InitializeChat({ host }: { host: ChatHost }) {
  const [isHandedOver, setIsHandedOver] = useState(false);
  const hasDomain = useChatSelector(({ environment }) => environment.apiDomain !== "");
  useLayoutEffect(() => {
    setChatHost(host);
    setIsHandedOver(true);
  }, [host]);
  return isHandedOver && hasDomain ? <ChatPage userFirstName={host.userFirstName} /> : null;
}
