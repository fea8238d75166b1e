/*
 * Shows the earlier chats as rows, or a shimmer, an empty message or an error card in their place,
 * and opens the chat that is pressed. useConversationHistory fetches the items and picks the view,
 * while useOpenThread reports the press, loads the thread and moves on to the conversation. Its
 * isOpening is checked before the history's own view, so a loading thread hides the rows whatever
 * state the history is in.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import {
  commonTestIds,
  doorwayTestIds,
  SectionErrorCard,
  SectionLoadingShimmer,
  SectionRows,
} from "@quarvel/features/assistant/bubbles";
import {
  formatTimestamp,
  getThreadsHistoryDefaultPageSize,
  type HistoryItem,
  isAgentSessionActive,
  openThread,
  type SearchLinkClickType,
  selectStaticCMSData,
  toggleMoreOverlay,
  vozidiDispatch,
  vozidiLinkClick,
} from "@quarvel/features/assistant/conversation";
import { VozidiStackScreenName } from "@quarvel/features/assistant/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderWidth, getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { showToast } from "@quarvel/ui/library/toast";
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { Pressable, View } from "react-native";
import { showConversation } from "../shell/ways";
import { text } from "../texts";
import { useConversationHistory } from "./useConversationHistory";

interface ConversationHistoryProps {
  /** What a press on a row is reported as. */
  clickType: SearchLinkClickType;
  /**
   * Left out, the open chat is dropped and the rows are cut to one page. Set, the hook passes on
   * what the store holds and gives mayHaveMore as false, so the list of all chats has no link to
   * itself.
   */
  isAll?: boolean;
}

/** The earlier chats as rows that open them. */
export function ConversationHistory({ clickType, isAll }: ConversationHistoryProps) {
  const { historyItems, view, mayHaveMore, handleRetry } = useConversationHistory(isAll);
  const { isOpening, open } = useOpenThread(clickType);
  const canViewAll = useFeatureFlagEnabled("SVC_ENABLE_VOZIDI_CONVERSATION_HISTORY_VIEW_ALL");

  // Replaces the rows with as many shimmer rows, three for three, which also takes them away from
  // a second press while the first thread loads.
  if (isOpening) {
    return (
      <SectionLoadingShimmer rowCount={historyItems.length} testID={commonTestIds.ThreadLoadingShimmer} />
    );
  }
  // Comes up only with no rows to show: the hook puts "content" before "loading", so a new fetch
  // leaves the present rows standing. The coming count is unknown, hence the default page size.
  if (view === "loading") return <SectionLoadingShimmer rowCount={getThreadsHistoryDefaultPageSize()} />;
  if (view === "empty") return <EmptyConversationHistory />;
  if (view === "failed") {
    return (
      <SectionErrorCard
        testID={doorwayTestIds.ConversationHistoryError}
        title={text("assistantScreens.history.failed")}
        description={text("assistantScreens.history.advice")}
        onAction={handleRetry}
      />
    );
  }

  const rows = historyItems.map((item, index) => ({
    title: item.title || text("assistantScreens.history.untitled"),
    timestamp: formatTimestamp(item.updatedDate),
    rightIcon: true,
    // The index counts the rows as shown, after the hook's filter and cut, so the reported place
    // is the one the customer sees.
    onPress: () => open(item, index),
  }));
  return (
    <>
      <HiddenFromReplay>
        <SectionRows testID={doorwayTestIds.ConversationHistoryThreads} items={rows} />
      </HiddenFromReplay>
      {canViewAll && mayHaveMore && <ViewAll />}
    </>
  );
}

function useOpenThread(clickType: SearchLinkClickType) {
  const [isOpening, setIsOpening] = useState(false);
  const navigation = useNavigation();

  // Reports before anything can return, so presses stopped by an agent chat or a failed load count
  // too. The place goes out twice: the first row gives "1" as text and 0 as the index.
  async function open({ asyncId }: HistoryItem, index: number) {
    // Not by its title, which is the customer's own first question.
    vozidiLinkClick(clickType, String(index + 1), "", index);
    // The thread would take the place of the open chat, and the agent would be left without a word.
    if (isAgentSessionActive()) {
      return showToast({ iconType: "info", text: text("assistantScreens.history.endAgentFirst") });
    }
    setIsOpening(true);
    const isOpen = await openThread(asyncId);
    setIsOpening(false);
    // The customer may have left while the thread loaded. Then neither the toast nor the move to
    // the conversation may disturb the screen now in front.
    if (!navigation.isFocused()) return;
    if (!isOpen) {
      const testID = commonTestIds.ThreadErrorToast;
      return showToast({ testID, iconType: "warning", text: text("assistantScreens.history.notOpened") });
    }
    // The rows also stand in the overlay, so it is shut before the conversation is shown.
    vozidiDispatch(toggleMoreOverlay(false));
    showConversation();
  }

  return { isOpening, open };
}

function ViewAll() {
  const styles = useStyles();
  // Navigates from the root because the list of all chats is registered there, beside the
  // navigator that holds the doorway and the chat.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => rootNavigation.navigate(VozidiStackScreenName.CHAT_THREADS)}
      style={styles.viewAll}
    >
      <Text
        styleName="bodyBaseMedium"
        text={text("assistantScreens.history.viewAll")}
        customStyle={styles.link}
      />
    </Pressable>
  );
}

function EmptyConversationHistory() {
  const styles = useStyles();
  const { doorwayChatHistoryEmptyMessage } = useAppSelector(selectStaticCMSData);
  // The wrapper makes the icon one labelled image for a screen reader.
  return (
    <View testID={doorwayTestIds.ConversationHistoryEmpty} style={styles.empty}>
      <View accessible accessibilityRole="image" accessibilityLabel={text("assistantScreens.history.icon")}>
        <MyQuarvelIcons.History size={IconSize._MD} colorKey="fixedBrandBlue" />
      </View>
      <Text
        styleName="bodyBaseRegular"
        text={doorwayChatHistoryEmptyMessage}
        customStyle={styles.emptyText}
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  viewAll: {
    justifyContent: "center",
    minHeight: Space._3Xl,
    marginHorizontal: Space.md,
    borderTopWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
  },
  link: { color: colors.textLink },
  empty: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    paddingVertical: Space.lg,
    paddingHorizontal: Space.md,
  },
  emptyText: { flex: 1 },
}));
