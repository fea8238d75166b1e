import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { text } from "./texts";

interface SectionErrorCardProps {
  title: string;
  description?: string;
  onAction: () => void;
  actionLabel?: string;
  testID?: string;
}

export function SectionErrorCard({
  title,
  description,
  onAction,
  actionLabel = text("assistantSections.tryAgain"),
  testID,
}: SectionErrorCardProps) {
  return (
    <View testID={testID} accessibilityRole="alert" accessibilityLabel={title} style={styles.card}>
      <InlineMessage
        preset="warning"
        header={title}
        message={description}
        link={{ text: actionLabel, onPress: onAction }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ card: { padding: Space.md } });
