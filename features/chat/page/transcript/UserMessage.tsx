/*
 * Draws the customer's own message and, below it, either the time or what went wrong. `Failure`
 * combines the entry's error fields with the state of the connection to choose its words and the
 * buttons that lead on: send again, edit or start anew.
 */
import { TimeStamps } from "@quarvel/features/chat/bubbles";
import {
  chatAction,
  chatDispatch,
  retryMessage,
  type TranscriptEntry,
  useChatSelector,
} from "@quarvel/features/chat/conversation";
import { useThemeContext } from "@quarvel/features/chat/theme";
import { returnWords } from "@quarvel/features/dialog";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { SpokenText } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { draft, goToInput } from "../Footer";
import { text } from "../texts";

export function UserMessage({ entry }: { entry: TranscriptEntry }) {
  const { colors } = useThemeContext();
  const { userMessage, hasError, timestamp, isChatHistory } = entry;
  // The double negation keeps an empty `userMessage` from becoming a child of the View, since
  // React Native takes strings only inside a Text. A failed entry without words thus shows its
  // failure alone.
  return (
    <View style={styles.message}>
      {!!userMessage && (
        <View
          style={[
            styles.bubble,
            { backgroundColor: colors.outgoingBackgroundColor },
            hasError && styles.unsent,
          ]}
        >
          <Text
            selectable
            text={userMessage}
            styleName="bodyBaseRegular"
            customStyle={{ color: colors.outgoingColor }}
          />
        </View>
      )}
      {hasError ? (
        <Failure entry={entry} />
      ) : (
        <TimeStamps timestamp={timestamp} isChatHistory={isChatHistory} />
      )}
    </View>
  );
}

const startNewChat = () => void chatDispatch(chatAction.resetChat(true));

function Failure({ entry }: { entry: TranscriptEntry }) {
  // The defaults let the handlers below pass plain strings on even when the entry lacks an id or
  // words.
  const { messageID = "", userMessage = "", networkIssue, isUnsure, isExpired, canEdit, reason } = entry;
  const { colors } = useThemeContext();
  const isOffline = useChatSelector(({ chat }) => !chat.isNetworkConnected);
  // The selector yields a boolean rather than the matching message, so the result changes only
  // when this message enters or leaves the kept ones.
  const isKept = useChatSelector(({ chat }) =>
    chat.failedUserMessagesToLiveAgent.some((kept) => kept.messageID === messageID),
  );
  // Both must hold. A kept message shows the waiting text in the quiet colour and no buttons while
  // offline; once the connection is back, the error and the buttons appear if the entry still has
  // its error.
  const isWaiting = isOffline && isKept;
  // A service that does not answer is a network issue too.
  const notSent = networkIssue && isOffline ? "chatPage.offline" : "chatPage.notSent";
  // Being unsure outranks the network: with `isUnsure` set, neither "offline" nor "not sent" is
  // claimed. A `reason`, if there is one, follows after a space.
  const outcome = text(isUnsure ? "chatPage.unsure" : notSent);

  // The entry is removed last, after its words have been handed to the draft; if an earlier step
  // throws, the message still stands in the transcript.
  function edit() {
    returnWords(draft, userMessage);
    goToInput();
    chatDispatch(chatAction.removeUserMessage({ messageID }));
  }

  // Retry is offered for every failure that is not waiting. Ways that do not apply are falsy and
  // are skipped when drawn; the labels serve as keys, so they must differ from each other.
  const ways = [
    { label: text("chatPage.retry"), onPress: () => retryMessage(messageID) },
    canEdit && { label: text("chatPage.edit"), onPress: edit },
    isExpired && { label: text("chatPage.startNew"), onPress: startNewChat },
  ];
  return (
    <View style={styles.failure}>
      <SpokenText
        text={isWaiting ? text("chatPage.waitsForNetwork") : [outcome, reason].filter(Boolean).join(" ")}
        styleName="bodySmRegular"
        customStyle={[styles.reason, { color: isWaiting ? colors.textcolor : colors.errorColor }]}
      />
      {!isWaiting &&
        ways.map((way) => way && <Button key={way.label} variant="frameless" size="small" {...way} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  message: { alignItems: "flex-end", gap: Space._2Xs },
  bubble: {
    maxWidth: "85%",
    paddingHorizontal: Space.md,
    paddingVertical: Space.sm,
    borderRadius: BorderRadius._16,
    borderBottomRightRadius: BorderRadius._4,
  },
  unsent: { opacity: Opacity._80 },
  reason: { textAlign: "right" },
  failure: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: Space.xs,
  },
});
