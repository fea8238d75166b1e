/*
 * Draws texts as rows of a bullet and words. The list checks what it was given and hands each
 * entry to a row, which sets the bullet as a letter whose font size is the bullet's size.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";

export type BulletItemProps = {
  text?: string;
  /** Of the bullet, which is a letter. */
  size?: number;
  /**
   * Reaches the words, not the bullet.
   */
  customStyle?: StyleProp<TextStyle>;
};

const BULLET_SIZE = 5;

export function BulletItem({ text, size, customStyle }: BulletItemProps) {
  const { GRAY_700 } = useColors();
  const color = { color: GRAY_700 };
  // A size that is no number, or is 0, falls back to the default: "big" becomes NaN and gives 5,
  // while "9" gives 9.
  return (
    <View testID="bulletItemContainer" style={styles.row}>
      <TextWithStyle
        text="⬤"
        styleName="bodyRegular"
        aria-hidden
        customStyle={[color, styles.text, { fontSize: Number(size) || BULLET_SIZE }]}
      />
      <TextWithStyle
        text={text}
        styleName="bodySmRegular"
        customStyle={[color, styles.text, styles.words, customStyle]}
      />
    </View>
  );
}

type BulletListProps = {
  items?: readonly string[];
  bulletSize?: number;
  customStyle?: StyleProp<TextStyle>;
};

/** One line with a bullet for each text. Layouts from the server place it, too. */
export function BulletList({ items, bulletSize, customStyle }: BulletListProps) {
  // A server's layout can send anything here, whatever the type says. A string, for one, has no
  // map and would throw below.
  if (!Array.isArray(items)) return null;
  // Keyed by position, since two entries may have the same words.
  return items.map((text, position) => (
    <BulletItem key={position} text={text} size={bulletSize} customStyle={customStyle} />
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  text: { textAlign: "left" },
  words: { flex: 1, marginLeft: Spacing.S },
});
