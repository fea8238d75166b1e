/*
 * Shows the agent's typing header with loading dots while the store says that an agent is typing.
 * It reads the store itself and takes no props, so ConversationList can hand it over as the footer
 * component without watching the typing state.
 */
import { useAppSelector } from "@quarvel/core/store";
import { SystemBubbleHeader, searchConversationUiTestIds } from "@quarvel/features/assistant/bubbles";
import { selectIsAgentTyping } from "@quarvel/features/assistant/conversation";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import { LoadingDots } from "./LoadingDots";

/** Stands under the newest row. */
export function AgentTypingIndicator() {
  if (!useAppSelector(selectIsAgentTyping)) return null;
  return (
    <View testID={searchConversationUiTestIds.agentTypingIndicator} style={styles.row}>
      <SystemBubbleHeader isAgent text={text("assistantScreens.agent.typing")} />
      <LoadingDots />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Space.xs, paddingBottom: Space.md },
});
