/*
 * Draws the conversation from the store as a scrolling log, with a greeting while it is empty and
 * the typing indicator as its footer. The items go to three places: useScrollToNews for the list's
 * scroll props, useReadNews with the words of each item, and the rows, which also learn whether
 * they are last and whether they continue the speaker above.
 */
import { useAppSelector } from "@quarvel/core/store";
import { useReadNews } from "@quarvel/core/utils/hooks";
import { SystemBubbleHeader, searchConversationUiTestIds } from "@quarvel/features/assistant/bubbles";
import {
  type ConversationItem,
  ConversationType,
  selectConversationResults,
} from "@quarvel/features/assistant/conversation";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { Space } from "@quarvel/ui/design-system/tokens";
import { memo } from "react";
import { FlatList, StyleSheet } from "react-native";
import { useGreeting } from "../shell/customer";
import { AgentTypingIndicator } from "./AgentTypingIndicator";
import { ConversationListItem } from "./ConversationListItem";
import { useScrollToNews } from "./useScrollToNews";

const idOf = ({ id }: ConversationItem) => id;

export const ConversationList = memo(function ConversationList() {
  const items = useAppSelector(selectConversationResults);
  const scrolling = useScrollToNews(items);
  useReadNews(items, idOf, wordsOf);

  // An answer that waits for its own sequel is still the last one.
  const lastIndex = items.findLastIndex(({ type }) => type !== ConversationType.LOADING);
  // With an answer followed by a loading row, lastIndex is that of the answer, which so keeps its
  // buttons; with no items it is -1.
  return (
    <HiddenFromReplay role="log" style={styles.log}>
      <FlatList
        {...scrolling}
        // A conversation without anything to press is scrolled with the keyboard, too.
        tabIndex={0}
        testID={searchConversationUiTestIds.conversationList}
        data={items}
        keyExtractor={idOf}
        renderItem={({ item, index }) => (
          <ConversationListItem
            item={item}
            isLastItem={index === lastIndex}
            isContinued={continues(item, items[index - 1])}
          />
        )}
        ListEmptyComponent={Greeting}
        ListFooterComponent={AgentTypingIndicator}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        windowSize={11}
      />
    </HiddenFromReplay>
  );
});

/** Whether the same speaker goes on, who then needs no second header. */
function continues(item: ConversationItem, before: ConversationItem | undefined): boolean {
  // The first row has nothing before it, since items[-1] is undefined, and so never continues.
  if (item.type !== ConversationType.AGENT || before?.type !== ConversationType.AGENT) return false;
  // Only the row before is tested for isAgentMessage, as AgentBubble tests the present one itself.
  // A change of agentName starts a new header.
  return before.response.isAgentMessage && before.response.agentName === item.response.agentName;
}

const Greeting = () => <SystemBubbleHeader text={useGreeting()} />;

function wordsOf(item: ConversationItem): string | string[] | undefined {
  // An error message takes the place of the summary; user and loading rows yield undefined.
  if (item.type === ConversationType.SYSTEM) return item.response.errorMessage ?? item.response.summary;
  if (item.type !== ConversationType.AGENT) return undefined;
  return [...item.response.summary, ...item.response.notifications.map(({ message }) => message)];
}

const styles = StyleSheet.create({
  log: { flex: 1 },
  content: { paddingHorizontal: Space.lg, paddingTop: Space.lg },
});
