/*
 * Lays the whole chat history out on one scrolling page. The screen keeps no state: isAll lifts
 * the list's cut to one page and its filter on the open chat, and presses are reported under this
 * screen's own click type.
 */
import { SectionFrame } from "@quarvel/features/assistant/bubbles";
import { SearchLinkClickTypes } from "@quarvel/features/assistant/conversation";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { ScrollView, StyleSheet } from "react-native";
import { ConversationHistory } from "./ConversationHistory";

export default function ChatThreadsScreen() {
  const backgroundColor = useColors("uiRibbonBackgroundGray");
  return (
    <ScrollView style={{ backgroundColor }} contentContainerStyle={styles.page}>
      <SectionFrame>
        <ConversationHistory clickType={SearchLinkClickTypes.DOORWAY_HISTORY_COMPONENT} isAll />
      </SectionFrame>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: Space.lg, paddingBottom: Space._3Xl } });
