/*
 * Joins two store flags with the press handler, for a button that shows whether a chat is open and
 * whether an agent's message is unread.
 */
import { useAppSelector } from "@quarvel/core/store";
import {
  checkChatSessionTimeout,
  selectIsAgentUnreadMessage,
  selectIsChatActive,
} from "@quarvel/features/assistant/conversation";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useMemo } from "react";
import { onChatPress } from "./openAssistant";

/** What a chat button shows and does. */
export function useVozidiChat() {
  const isChatOpen = useAppSelector(selectIsChatActive);
  const isUnreadMessage = useAppSelector(selectIsAgentUnreadMessage);

  // Runs on each focus, and again if a chat opens while the screen has focus.
  useFocusEffect(
    useCallback(() => {
      if (isChatOpen) checkChatSessionTimeout();
    }, [isChatOpen]),
  );

  return useMemo(() => ({ isChatOpen, isUnreadMessage, onChatPress }), [isChatOpen, isUnreadMessage]);
}
