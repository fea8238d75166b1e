/*
 * Shows a transcript as a scrolling list, keeps it at the newest line and reads new lines aloud.
 * Each entry goes through renderItem to Entry, which picks the record that fits its kind. Two refs
 * carry the scrolling: follow notes whether the reader is near the end, and the handler for a
 * grown list uses that note to decide whether to scroll. Once callEnded is given, both the reading
 * aloud and the following stop.
 */
import { usePrevious, useReadAloud } from "@quarvel/core/utils/hooks";
import { AuthorId } from "@quarvel/features/call-assistant/names";
import { stackedRows } from "@quarvel/platform/lists";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { Spacing } from "@quarvel/ui/theme";
import { memo, type ReactElement, useCallback, useRef } from "react";
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from "react-native";
import type { ScreeningLabels, TranscriptEntry } from "./records";
import {
  CallerTransactionRecord,
  CallScreeningStartEndCallLabel,
  FlagWithTime,
  PersonalAssistantTranscriptionRecord,
  SpacerView,
  WarningRecord,
} from "./transcriptRecords";

interface TranscriptionRecordsProps {
  transcript: TranscriptEntry[];
  callerName?: string;
  callerNumber?: string;
  assistantName: string;
  callStarted: string;
  /**
   * More than the footer's text: its presence tells the list that the call is over. Pass it only
   * then, or a running call is neither followed nor read aloud.
   */
  callEnded?: string;
  icons: ScreeningLabels["icons"];
  header?: ReactElement;
}

/** How far from the end a reader still wants to see what comes next. */
const NEAR_END = 80;

/** What is said, line by line. It follows the conversation, unless the customer reads further up. */
export function TranscriptionRecords(props: TranscriptionRecordsProps) {
  const { transcript, callerName, callerNumber, assistantName, callStarted, callEnded, icons, header } =
    props;
  const list = useRef<FlatList<TranscriptEntry>>(null);
  // Starts as true, so that a running call scrolls to its newest line after the first layout. It
  // is a ref because a change must not draw the list again while it scrolls.
  const isAtEnd = useRef(true);
  // Who opens a call hears its newest line, and then each that comes.
  const heard = usePrevious(transcript.length) ?? transcript.length - 1;
  // With 3 entries before and 5 now, slice(3) yields the two new ones, joined into one text. With
  // no new entry the slice is empty. An empty transcript at the start gives -1, and slice(-1) of
  // an empty list is empty too.
  useReadAloud(callEnded ? undefined : transcript.slice(heard).map(wordsOf).join(" "));

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // The distance still hidden below the window. Content of 1000, a window of 600 and an offset
    // of 350 leave 50, which counts as the end; an offset of 300 leaves 100, which does not.
    isAtEnd.current = contentSize.height - layoutMeasurement.height - contentOffset.y < NEAR_END;
  }

  // Taken out of icons so that the callback depends on strings, which compare by value. A new
  // icons object with the same content then leaves renderItem as it was.
  const { caller, warning } = icons;
  const renderItem = useCallback(
    ({ item }: { item: TranscriptEntry }) => (
      <Entry entry={item} {...{ callerName, callerNumber, assistantName, caller, warning }} />
    ),
    [callerName, callerNumber, assistantName, caller, warning],
  );

  return (
    <HiddenFromReplay role="log" style={styles.fill}>
      <FlatList
        ref={list}
        data={transcript}
        renderItem={renderItem}
        keyExtractor={({ id }) => id}
        initialNumToRender={12}
        windowSize={7}
        onScroll={follow}
        scrollEventThrottle={100}
        // A finished call is read from its beginning.
        onContentSizeChange={() => {
          // Runs when the content has its new height, so the scroll reaches the line just added.
          // isAtEnd still tells where the reader was before the list grew.
          if (isAtEnd.current && !callEnded) list.current?.scrollToEnd({ animated: true });
        }}
        contentContainerStyle={[stackedRows, styles.content]}
        ListHeaderComponent={
          <>
            {header}
            <CallScreeningStartEndCallLabel text={callStarted} />
            <SpacerView height={Spacing.L} />
          </>
        }
        ListFooterComponent={<CallScreeningStartEndCallLabel text={callEnded} />}
      />
    </HiddenFromReplay>
  );
}

/**
 * A flag has no message, so its name is what gets read.
 */
const wordsOf = (entry: TranscriptEntry) => (entry.kind === "flag" ? entry.flagName : entry.message);

/**
 * memo compares these props one by one and by identity: the strings match by value, but an entry
 * that comes as a new object is drawn again.
 */
interface EntryProps {
  entry: TranscriptEntry;
  callerName?: string;
  callerNumber?: string;
  assistantName: string;
  caller?: string;
  warning?: string;
}

/** Drawn once: polls bring the same entries again and again. */
const Entry = memo(function Entry({ entry, caller, warning, assistantName, ...who }: EntryProps) {
  return <View style={styles.entry}>{recordOf()}</View>;

  // The order matters to the types: after warning and flag are dealt with, only an utterance is
  // left, and only that has an authorId. Any author other than the assistant is drawn as the
  // caller.
  function recordOf() {
    if (entry.kind === "warning")
      return <WarningRecord warningMessage={entry.message} warningIcon={warning} />;
    if (entry.kind === "flag") return <FlagWithTime {...entry} />;
    if (entry.authorId === AuthorId.ASSISTANT) {
      return <PersonalAssistantTranscriptionRecord callerMessage={entry.message} name={assistantName} />;
    }
    return <CallerTransactionRecord {...who} callerMessage={entry.message} callerIcon={caller} />;
  }
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: Spacing.L, paddingBottom: Spacing.M },
  entry: { paddingBottom: Spacing.L },
});
