import { TimeStamps } from "@quarvel/features/chat/bubbles";
import { retryMessage, type TranscriptEntry, useChatSelector } from "@quarvel/features/chat/conversation";
import { useThemeContext } from "@quarvel/features/chat/theme";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { SpokenText } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";

export function UserMessage({ entry }: { entry: TranscriptEntry }) {
  const { colors } = useThemeContext();
  const { userMessage, hasError, timestamp, isChatHistory } = entry;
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

function Failure({ entry: { messageID = "", networkIssue, isUnsure } }: { entry: TranscriptEntry }) {
  const { colors } = useThemeContext();
  const isOffline = useChatSelector(({ chat }) => !chat.isNetworkConnected);
  const isKept = useChatSelector(({ chat }) =>
    chat.failedUserMessagesToLiveAgent.some((kept) => kept.messageID === messageID),
  );
  const isWaiting = isOffline && isKept;
  // A service that does not answer is a network issue too.
  const notSent = networkIssue && isOffline ? "chatPage.offline" : "chatPage.notSent";
  const reason = isUnsure ? "chatPage.unsure" : notSent;
  return (
    <View style={styles.failure}>
      <SpokenText
        text={text(isWaiting ? "chatPage.waitsForNetwork" : reason)}
        styleName="bodySmRegular"
        customStyle={{ color: isWaiting ? colors.textcolor : colors.errorColor }}
      />
      {!isWaiting && (
        <Button
          variant="frameless"
          size="small"
          label={text("chatPage.retry")}
          onPress={() => retryMessage(messageID)}
        />
      )}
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
  failure: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: Space.xs,
  },
});
