import { Text, type TextProps } from "@quarvel/ui/design-system/text";
import { type ColorKey, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";

interface WordsProps {
  title?: string;
  titleStyle?: TextProps["styleName"];
  line?: string;
  lineColor?: ColorKey;
}

/** The title of a row and its second line; they take the room that the row has left. */
export function Words({
  title,
  titleStyle = "headingXsMedium",
  line,
  lineColor = "textBodySubtle",
}: WordsProps) {
  const color = useColors(lineColor);
  return (
    <View style={styles.words}>
      <Text styleName={titleStyle} text={title} />
      {!!line && <Text styleName="bodySmRegular" customStyle={{ color }} text={line} />}
    </View>
  );
}

const styles = StyleSheet.create({ words: { flex: 1, gap: Space._3Xs } });
