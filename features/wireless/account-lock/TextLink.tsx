/*
 * Draws a pressable, underlined text in the link colour that screen readers announce as a link.
 */
import { Text, type TextStyleName } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { Pressable, StyleSheet } from "react-native";

/**
 * What isn't taken out by name goes on to the Pressable, so a prop added here lands there too.
 */
interface TextLinkProps {
  text: string;
  styleName: TextStyleName;
  onPress: () => void;
  testID: string;
}

/** Underlined words that follow a sentence, high enough for a finger. */
export function TextLink({ text, styleName, ...pressable }: TextLinkProps) {
  const color = useColors("textLink");
  return (
    <Pressable accessibilityRole="link" style={styles.target} {...pressable}>
      <Text text={text} styleName={styleName} customStyle={[styles.words, { color }]} />
    </Pressable>
  );
}

/**
 * The link may shrink, so long words wrap in a row.
 */
const styles = StyleSheet.create({
  target: { minHeight: 44, justifyContent: "center", flexShrink: 1 },
  words: { textDecorationLine: "underline" },
});
