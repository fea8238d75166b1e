/*
 * Puts the conversation page together: the list, the text input, the overlay for more and the
 * close dialog. While the overlay is shown the page is covered and the input disabled. Two hooks
 * work beside the drawing: one sends a request left in the store, the other clears the unread
 * mark.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import {
  isAgentAvailable,
  selectAgentStatus,
  selectConversationRequest,
  selectIsAgentUnreadMessage,
  selectIsAnswering,
  selectShowMoreOverlay,
  sendPendingRequest,
  sendText,
  setIsAgentUnreadMessage,
  vozidiDispatch,
} from "@quarvel/features/assistant/conversation";
import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { conversationInput } from "../input/editMessage";
import { UserTextInput } from "../input/UserTextInput";
import { AssistantPage } from "../shell/AssistantPage";
import { CloseModal } from "../shell/CloseModal";
import { MoreOverlay } from "../shell/MoreOverlay";
import { reportPage } from "../shell/reportPage";
import { text } from "../texts";
import { ConversationList } from "./ConversationList";

export function ConversationUIContainer() {
  const isMoreShown = useAppSelector(selectShowMoreOverlay);
  const isAnswering = useAppSelector(selectIsAnswering);
  // True while an agent is still awaited, too, so the placeholder changes before anyone has
  // joined.
  const hasAgent = isAgentAvailable(useAppSelector(selectAgentStatus));
  useReportPageOnFocus(() => reportPage("Chat"));
  usePendingRequest();
  useMarkAsRead();

  const input = (
    <UserTextInput
      field={conversationInput}
      placeholder={hasAgent ? text("assistantScreens.input.messageAgent") : undefined}
      isBusy={isAnswering}
      isDisabled={isMoreShown}
      onSend={sendText}
    />
  );
  return (
    <>
      <AssistantPage input={input} isCovered={isMoreShown}>
        <ConversationList />
      </AssistantPage>
      {isMoreShown && <MoreOverlay />}
      <CloseModal />
    </>
  );
}

/** Sends what a link or a block has left in the store. */
function usePendingRequest() {
  const request = useAppSelector(selectConversationRequest);
  // Depends on the request, so one stored while the screen is already open is sent as well.
  useEffect(() => {
    if (request) sendPendingRequest();
  }, [request]);
}

function useMarkAsRead() {
  const isUnread = useAppSelector(selectIsAgentUnreadMessage);
  const isFocused = useIsFocused();
  // Both conditions matter: a message that comes while another screen has the focus stays unread
  // until this one regains it.
  useEffect(() => {
    if (isUnread && isFocused) vozidiDispatch(setIsAgentUnreadMessage(false));
  }, [isUnread, isFocused]);
}
