import { afterInteractions } from "@quarvel/platform/app-state";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import type { MessageCenterMessage } from "../answers";
import { isUnread } from "../messages";
import { updateMessageStatus } from "../updateMessageStatus";

/** Marks a message read once its content is on screen; once only, also when the back end refuses. */
export function useExpandedViewUpdateMessageStatus(message: MessageCenterMessage, isShown = true): void {
  const isSent = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (!isShown || !isUnread(message) || isSent.current) return;
      return afterInteractions(() => {
        isSent.current = true;
        void updateMessageStatus(message, "read");
      }).cancel;
    }, [message, isShown]),
  );
}
