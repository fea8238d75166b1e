/*
 * Shows what the other side is doing as dots in a bubble beside a short line of words. The words
 * are worked out from the chat state inside the selector, and their absence is what empties the
 * row.
 */
import { bubbleStyles } from "@quarvel/features/chat/bubbles";
import { type ChatState, useChatSelector } from "@quarvel/features/chat/conversation";
import { useThemeContext } from "@quarvel/features/chat/theme";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { TypingDots } from "../TypingDots";
import { text } from "../texts";

/**
 * The checks run in order of precedence: an agent who types hides both later states, and
 * connecting hides thinking.
 */
function activityOf({ agentIsTyping, agentDetails, agentEscalation, awaitedAnswers }: ChatState) {
  if (agentIsTyping)
    return text("chatPage.typing", { name: agentDetails.agentName || text("chatPage.agent") });
  // The flag is compared with the text "true", so a boolean true would not match here.
  if (agentEscalation === "true" && agentDetails.status !== "AGENT_STATUS_CONNECTED")
    return text("chatPage.connecting");
  // With 0 awaited answers the result is undefined, and the live region stays mounted with nothing
  // in it.
  return awaitedAnswers > 0 ? text("chatPage.thinking") : undefined;
}

/** What the other side is doing, below the newest entry. */
export function Activity() {
  const { colors } = useThemeContext();
  const activity = useChatSelector(({ chat }) => activityOf(chat));
  return (
    <View aria-live="polite" style={styles.row}>
      {activity && (
        <>
          <View style={[bubbleStyles.incoming, { backgroundColor: colors.incomingBackgroundColor }]}>
            <TypingDots />
          </View>
          <Text
            text={activity}
            styleName="bodyXsRegular"
            customStyle={[styles.words, { color: colors.textcolor }]}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Space.xs, paddingVertical: Space._2Xs },
  words: { flexShrink: 1 },
});
