import { commonTestIds } from "@quarvel/features/assistant/bubbles";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { Text as Passage, StyleSheet } from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import { useTypingText } from "./useTypingText";

/** A heading that types itself. The rest is there, unseen: no word jumps to the next line, and screen readers get all. */
export function TypingText({ text }: { text: string }) {
  const color = useColors("textHeading");
  const isStill = useReducedMotion();
  const typed = useTypingText({ text, start: !isStill });
  const shown = isStill ? text : typed;

  return (
    <Text
      testID={commonTestIds.TypingText}
      accessibilityRole="header"
      styleName="headingMdMedium"
      customStyle={{ color }}
    >
      {shown}
      {shown !== text && <Passage style={styles.unseen}>{text.slice(shown.length)}</Passage>}
    </Text>
  );
}

const styles = StyleSheet.create({ unseen: { color: "transparent" } });
