/*
 * Provides two header buttons for the assistant, one that closes it and one that toggles the panel
 * of further options. Both depend on which screen of the nested stack is in front, and both act on
 * the panel through the store. Closing either leaves directly or raises the close dialog by a
 * store flag, and the back handler follows the same path as the button.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { useBackHandler } from "@quarvel/core/utils/hooks";
import { searchConversationUiTestIds } from "@quarvel/features/assistant/bubbles";
import {
  isAgentAvailable,
  SearchLinkClickTypes,
  selectAgentStatus,
  selectShowMoreOverlay,
  selectStaticCMSData,
  sendSearchLinkClickEvent,
  setShowCloseModal,
  toggleMoreOverlay,
  vozidiDispatch,
  vozidiLinkClick,
} from "@quarvel/features/assistant/conversation";
import { VozidiStackScreenName } from "@quarvel/features/assistant/names";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { getFocusedRouteNameFromRoute, useNavigation, useRoute } from "@react-navigation/native";
import { Keyboard, Pressable, StyleSheet } from "react-native";
import { text } from "../texts";
import { leaveAssistant } from "./ways";

/**
 * The header's own route is the one that holds the nested stack, so the focused child has to be
 * looked up. The lookup can yield undefined before the nested state is known, which counts as not
 * being on the conversation.
 */
const useIsOnConversation = () =>
  getFocusedRouteNameFromRoute(useRoute()) === VozidiStackScreenName.VOZIDI_CHAT;

export function CloseVozidi() {
  const navigation = useNavigation();
  const color = useColors("fixedGraysWhite");
  const { closeVozidiText } = useAppSelector(selectStaticCMSData);
  const hasAgent = isAgentAvailable(useAppSelector(selectAgentStatus));
  const asksFirst = useFeatureFlagEnabled("SVC_ENABLE_VOZIDI_CHAT_CLOSE");
  const isOnConversation = useIsOnConversation();

  function close() {
    sendSearchLinkClickEvent(SearchLinkClickTypes.CLOSE_BUTTON, "Vozidi_close_btn");
    // The panel is shut whichever way closing goes, so it does not stay open beneath the dialog or
    // into the next visit.
    vozidiDispatch(toggleMoreOverlay(false));
    // All three conditions must hold. With the flag on and an agent available, but another screen
    // in front, it leaves without asking.
    if (asksFirst && isOnConversation && hasAgent) vozidiDispatch(setShowCloseModal(true));
    else leaveAssistant(navigation);
    // By React Native's convention, `true` marks the back press as handled; otherwise the default
    // back action would follow too.
    return true;
  }
  useBackHandler(close);

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text("assistantScreens.header.closeChat")}
      onPress={close}
      style={styles.close}
    >
      <Text
        styleName="bodyBaseRegular"
        text={closeVozidiText}
        allowFontScaling={false}
        customStyle={{ color }}
      />
    </Pressable>
  );
}

export function MoreIcon() {
  const color = useColors("fixedGraysWhite");
  const isOn = useFeatureFlagEnabled("SVC_ENABLE_VOZIDI_MORE_OVERLAY");
  const isOpen = useAppSelector(selectShowMoreOverlay);
  const isOnConversation = useIsOnConversation();
  if (!isOn || !isOnConversation) return null;

  function toggle() {
    // The keyboard goes first, or it would cover the lower part of the panel.
    Keyboard.dismiss();
    vozidiLinkClick(SearchLinkClickTypes.VOZIDI_MORE_ICON);
    vozidiDispatch(toggleMoreOverlay());
  }

  return (
    <Pressable
      testID={searchConversationUiTestIds.moreIcon}
      accessibilityRole="button"
      accessibilityLabel={text("assistantScreens.header.more")}
      aria-expanded={isOpen}
      onPress={toggle}
      style={styles.more}
    >
      <MyQuarvelIcons.MoreCircle size={IconSize._MD} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  close: { minHeight: 44, justifyContent: "center", paddingHorizontal: Space.lg },
  more: { width: 44, height: 44, marginRight: 6, alignItems: "center", justifyContent: "center" },
});
