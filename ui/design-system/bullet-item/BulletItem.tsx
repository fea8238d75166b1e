/*
 * Sets a bullet and a text side by side in a row. The bullet is a character in its own text
 * element, which lets it have its own font size and be hidden from screen readers, so just the
 * words are read.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, type TextStyle, View } from "react-native";

export const BULLET_POINT = "⬤";

export type BulletItemProps = {
  text?: string;
  /** The font size of the bullet. */
  bulletSize?: number;
  /**
   * Applied last, so it can override the colour and the margin of the text.
   */
  textCustomStyle?: StyleProp<TextStyle>;
};

/** One line of a bulleted list. */
export function BulletItem({ text, bulletSize = 5, textCustomStyle }: BulletItemProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text
        aria-hidden
        importantForAccessibility="no"
        text={BULLET_POINT}
        styleName="bodySmRegular"
        customStyle={[styles.words, { fontSize: bulletSize }]}
      />
      <Text
        text={text}
        styleName="bodySmRegular"
        customStyle={[styles.words, styles.text, textCustomStyle]}
      />
    </View>
  );
}

/**
 * Shrinking makes a long text wrap beside the bullet instead of running out of the row.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row" },
  words: { textAlign: "left", color: colors.grays700 },
  text: { flexShrink: 1, marginLeft: Space.sm },
}));
