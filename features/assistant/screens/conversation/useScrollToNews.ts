import { useAppSelector } from "@quarvel/core/store";
import { useSafeTimeout } from "@quarvel/core/utils/hooks";
import { TimeInMs } from "@quarvel/core/utils/pure";
import {
  type ConversationItem,
  isChatDecision,
  selectIsAgentTyping,
} from "@quarvel/features/assistant/conversation";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useEffect, useRef } from "react";
import type { FlatList } from "react-native";

const RETRY_MS = 50;

/** The list's properties that bring the last question to the top, with its answer below it. */
export function useScrollToNews(items: readonly ConversationItem[]) {
  const list = useRef<FlatList<ConversationItem>>(null);
  const scrolledFor = useRef<readonly ConversationItem[]>(undefined);
  const { setSafeTimeout } = useSafeTimeout();
  const isAgentTyping = useAppSelector(selectIsAgentTyping);

  function scrollToQuestion() {
    // The conversation may have grown or ended since the timer was set.
    const shown = Array.from(list.current?.props.data ?? []);
    // A link's prompt follows no question, but an answer that may fill the screen.
    const isAsking = shown.slice(-1).some(isChatDecision);
    const index = shown.length - (isAsking ? 1 : 2);
    if (index >= 0) list.current?.scrollToIndex({ index, animated: true, viewOffset: Space.md });
  }

  function onContentChange() {
    if (scrolledFor.current === items) return;
    scrolledFor.current = items;
    setSafeTimeout(scrollToQuestion, TimeInMs.HALF_SECOND);
  }

  useEffect(() => {
    if (isAgentTyping) setSafeTimeout(() => list.current?.scrollToEnd(), TimeInMs.HALF_SECOND);
  }, [isAgentTyping, setSafeTimeout]);

  return {
    ref: list,
    onContentSizeChange: onContentChange,
    /** Rows far down have no place until they were drawn: the list moves towards them and tries again. */
    onScrollToIndexFailed({ index, averageItemLength }: { index: number; averageItemLength: number }) {
      list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
      setSafeTimeout(scrollToQuestion, RETRY_MS);
    },
  };
}
