import { useVozidiChat } from "@quarvel/features/assistant/tab";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { ZidaruduTabScreenName } from "@quarvel/frame/navigation/screen-names";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";

/** The assistant opens over the tabs, so this tab has no page. An address that names it gets home with the assistant. */
export function ChatTab() {
  const { onChatPress } = useVozidiChat();
  useFocusEffect(
    useCallback(() => {
      rootNavigation.navigate(ZidaruduTabScreenName.HOME);
      void onChatPress();
    }, [onChatPress]),
  );
  return null;
}
