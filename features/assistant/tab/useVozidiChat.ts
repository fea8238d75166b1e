import { logger } from "@quarvel/core/logger";
import { type RootState, useAppSelector } from "@quarvel/core/store";
import { VozidiStackScreenName } from "@quarvel/features/assistant/names";
import { prepareRootScreen, rootNavigation } from "@quarvel/frame/navigation/root";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";

const { VOZIDI_NAVIGATOR } = VozidiStackScreenName;

// The main page asks at start, long before the assistant's code and its slice are there.
const selectIsChatOpen = (state: RootState): boolean => state.vozidi?.isActive ?? false;
const selectIsUnreadMessage = (state: RootState): boolean => state.vozidi?.isAgentUnreadMessage ?? false;

async function onChatPress(): Promise<void> {
  prepareRootScreen(VOZIDI_NAVIGATOR);
  try {
    (await import("@quarvel/features/assistant/entry")).onChatPress();
  } catch (error) {
    logger.error("The assistant could not be loaded", error);
    // Its screen says so, and offers another try.
    rootNavigation.navigate(VOZIDI_NAVIGATOR);
  }
}

/** What a chat button shows and does. */
export function useVozidiChat() {
  const isChatOpen = useAppSelector(selectIsChatOpen);
  const isUnreadMessage = useAppSelector(selectIsUnreadMessage);

  useFocusEffect(
    useCallback(() => {
      if (!isChatOpen) return;
      void import("@quarvel/features/assistant/conversation").then((room) => room.checkChatSessionTimeout());
    }, [isChatOpen]),
  );

  return { isChatOpen, isUnreadMessage, onChatPress };
}
