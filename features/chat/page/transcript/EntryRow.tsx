/*
 * Draws one entry of the transcript and picks its form by `responseType`. The customer's entries
 * go to `UserMessage`; the rest become a `Message` or an `AgentNotice`, followed by their cards
 * and, if the entry names one, a form. The newest entry also reports its height to the list.
 */
import { AgentForm, formNameOf } from "@quarvel/features/chat/agent-forms";
import { AnswerCards } from "@quarvel/features/chat/cards";
import type { TranscriptEntry } from "@quarvel/features/chat/conversation";
import { DrawBoundary } from "@quarvel/frame/pages/draw-boundary";
import { Space } from "@quarvel/ui/design-system/tokens";
import { OwnPictures } from "@quarvel/ui/library/images/sources";
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { AgentNotice, Message } from "./Message";
import { UserMessage } from "./UserMessage";

interface EntryRowProps {
  entry: TranscriptEntry;
  /** The customer can still reply to it. */
  isCurrent: boolean;
  isNewest: boolean;
  /** Told of the newest entry alone. */
  onMeasured: (entry: TranscriptEntry, height: number) => void;
}

/**
 * The memo compares props shallowly, so the list must pass a stable `onMeasured`, and a changed
 * entry must be a new object to be drawn again.
 */
export const EntryRow = memo(({ entry, isCurrent, isNewest, onMeasured }: EntryRowProps) => {
  const isFromCustomer = entry.responseType === "user";

  // A customer's entry without words takes no space and is never measured, unless it failed: then
  // the row is needed to show the failure.
  if (isFromCustomer && !entry.userMessage && !entry.hasError) return null;
  return (
    <View
      onLayout={isNewest ? ({ nativeEvent }) => onMeasured(entry, nativeEvent.layout.height) : undefined}
      style={styles.row}
    >
      {isFromCustomer ? (
        <UserMessage entry={entry} />
      ) : (
        <OwnPictures>
          <DrawBoundary what="A chat message" data={entry}>
            {entry.responseType === "agent" ? (
              <Message entry={entry} isNewest={isNewest} />
            ) : (
              <AgentNotice entry={entry} isNewest={isNewest} />
            )}
          </DrawBoundary>
          <DrawBoundary what="The cards of a chat message" data={entry}>
            <AnswerCards entry={entry} isCurrent={isCurrent} />
            {formNameOf(entry) && <AgentForm entry={entry} />}
          </DrawBoundary>
        </OwnPictures>
      )}
    </View>
  );
});

const styles = StyleSheet.create({ row: { gap: Space.xs, paddingVertical: Space.xs } });
