/*
 * Shows a warning with a title, an optional description and a link that runs `onAction`.
 */
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Spoken } from "@quarvel/ui/page-pieces";
import { StyleSheet } from "react-native";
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
  // The words are joined only from what is there: "Not loaded" and "Try later" give "Not loaded.
  // Try later", while a title alone gets no stray full stop.
  return (
    <Spoken
      words={[title, description].filter(Boolean).join(". ")}
      testID={testID}
      accessibilityLabel={title}
      style={styles.card}
    >
      <InlineMessage
        preset="warning"
        header={title}
        message={description}
        link={{ text: actionLabel, onPress: onAction }}
      />
    </Spoken>
  );
}

const styles = StyleSheet.create({ card: { padding: Space.md } });
