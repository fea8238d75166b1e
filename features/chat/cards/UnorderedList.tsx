/*
 * Draws texts as a bulleted list. The bullets are hidden from screen readers, and the roles tell
 * them that this is a list.
 */
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { ChatText, layout } from "./pieces";

/**
 * Rows are keyed by position, so equal texts do not clash; an empty array draws an empty list.
 */
export function UnorderedList({ texts }: { texts: string[] }) {
  return (
    <View testID="unordered-list" role="list">
      {texts.map((text, place) => (
        <View key={place} role="listitem" style={styles.row}>
          <ChatText aria-hidden text="•" styleName="bodyBaseMedium" customStyle={styles.bullet} />
          <ChatText text={text} styleName="bodyBaseRegular" customStyle={layout.fills} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: Space.xs, paddingVertical: Space._2Xs, paddingHorizontal: Space.xs },
  bullet: { fontSize: 24 },
});
