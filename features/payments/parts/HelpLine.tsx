/*
 * Sets a text and a pressable link side by side in a centred row. The link falls to the next line
 * where the width doesn't hold both. Nothing is kept here: a press goes straight to the caller's
 * onPress, which decides where the link leads.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { Pressable, View } from "react-native";

interface HelpLineProps {
  text?: string;
  linkText?: string;
  onPress: () => void;
  testID?: string;
  linkTestID?: string;
}

/** A question, and the link that answers it. */
export function HelpLine({ text, linkText, onPress, testID, linkTestID }: HelpLineProps) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.line}>
      <Text styleName="bodySmRegular" text={text} customStyle={styles.text} />
      <Pressable
        testID={linkTestID}
        accessibilityRole="link"
        onPress={onPress}
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      >
        <Text styleName="bodySmMedium" text={linkText} customStyle={styles.linkText} />
      </Pressable>
    </View>
  );
}

/**
 * The words are small, so minHeight keeps 44 points for the finger. With flexShrink a link longer
 * than the row breaks within it instead of running past its edge.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  line: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
    columnGap: Space._2Xs,
  },
  text: { textAlign: "center" },
  link: { flexShrink: 1, minHeight: 44, justifyContent: "center" },
  pressed: { opacity: Opacity._60 },
  linkText: { color: colors.textLink, textAlign: "center", textDecorationLine: "underline" },
}));
