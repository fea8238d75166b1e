import { useReadNews } from "@quarvel/core/utils/hooks";
import {
  currentEntry,
  fetchHistoryOnScroll,
  type TranscriptEntry,
  useChatSelector,
} from "@quarvel/features/chat/conversation";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { memo, type RefObject, useCallback, useMemo, useRef } from "react";
import { FlatList, type ListRenderItem, StyleSheet, View } from "react-native";
import { SparklingAnimation } from "../SparklingAnimation";
import { text } from "../texts";
import { Activity } from "./Activity";
import { EntryRow } from "./EntryRow";
import { GreetingMessage } from "./GreetingMessage";
import { spokenWordsOf } from "./Message";

/** From here on the customer counts as reading something older. */
const SCROLLED_BACK = 120;

interface TranscriptProps {
  list: RefObject<FlatList | null>;
  userFirstName?: string;
  onScrolledBack: (isScrolledBack: boolean) => void;
}

/** An inverted list: the newest entry stands at the offset 0, and older pages come without moving anything. */
export const Transcript = memo(({ list, userFirstName, onScrolledBack }: TranscriptProps) => {
  const transcript = useChatSelector(({ chat }) => chat.chatTranscript);
  const newestFirst = useMemo(() => [...transcript].reverse(), [transcript]);
  const current = currentEntry(transcript)?.responseId;
  const newest = transcript.at(-1);
  const view = useRef({ height: 0, offset: 0, shown: new Set<string>(), entryHeight: 0 });

  // Not by its row, which is gone while somebody reads far above, and comes anew when they return.
  useReadNews(transcript, keyOf, wordsOf);

  const scrollToBeginning = useCallback(() => {
    const { height, entryHeight } = view.current;
    // The first entry is measured before the list is.
    if (height === 0) return;
    const offset = Math.max(0, entryHeight + Space.lg - height);
    list.current?.scrollToOffset({ offset, animated: false });
  }, [list]);

  // A new entry is brought into view from its beginning. An agent's message does not disturb who reads older ones,
  // and a form that is the newest again, because it could not be sent, goes on showing its end, which says so.
  const showNewest = useCallback(
    (entry: TranscriptEntry, entryHeight: number) => {
      if (view.current.shown.has(entry.responseId)) return;
      view.current.shown.add(entry.responseId);
      view.current.entryHeight = entryHeight;
      if (!entry.agentName || view.current.offset <= SCROLLED_BACK) scrollToBeginning();
    },
    [scrollToBeginning],
  );

  const renderItem: ListRenderItem<TranscriptEntry> = ({ item }) => (
    <EntryRow
      entry={item}
      isCurrent={item.responseId === current}
      isNewest={item.responseId === newest?.responseId}
      onMeasured={showNewest}
    />
  );

  return (
    <FlatList
      ref={list}
      testID="chat-transcript"
      inverted
      data={newestFirst}
      keyExtractor={keyOf}
      renderItem={renderItem}
      ListHeaderComponent={Activity}
      ListFooterComponent={
        <>
          <GreetingMessage userFirstName={userFirstName} />
          <EarlierMessages />
        </>
      }
      onEndReached={fetchHistoryOnScroll}
      onEndReachedThreshold={0.1}
      onLayout={({ nativeEvent }) => {
        const isFirst = view.current.height === 0;
        view.current.height = nativeEvent.layout.height;
        if (isFirst) scrollToBeginning();
      }}
      onScroll={({ nativeEvent }) => {
        view.current.offset = nativeEvent.contentOffset.y;
        onScrolledBack(view.current.offset > SCROLLED_BACK);
      }}
      scrollEventThrottle={100}
      windowSize={9}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    />
  );
});

const keyOf = (entry: TranscriptEntry) => entry.responseId;

const wordsOf = (entry: TranscriptEntry) => (entry.isChatHistory ? undefined : spokenWordsOf(entry));

/** Of one height in both states: the list asks for more whenever its length changes, also after a failure. */
function EarlierMessages() {
  const { isScrollEligible, isLoading } = useChatSelector(({ chat }) => chat.asyncChat);
  if (!isScrollEligible) return null;
  return (
    <View style={styles.earlier}>
      <View aria-hidden={isLoading} style={isLoading && styles.unseen}>
        <Button variant="frameless" label={text("chatPage.earlier")} onPress={fetchHistoryOnScroll} />
      </View>
      {isLoading && <SparklingAnimation loadingMore transitionScreenStyle={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // A short conversation begins at the top.
  content: { flexGrow: 1, justifyContent: "flex-end", paddingHorizontal: Space.md },
  earlier: { alignItems: "center" },
  unseen: { opacity: 0 },
});
