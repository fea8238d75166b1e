/*
 * Puts a small title above a one-line field whose text the caller holds: each keystroke goes out
 * through `onChange` and comes back as `value`.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from "react-native";
import { useConfigScreenStylesWithColors } from "./configScreenStyles";
import { ToolInput } from "./ToolInput";

interface TextInputRowProps {
  title: string;
  value: string;
  onChange: (text: string) => void;
  /**
   * The title stands in when this is left out; an empty string is kept and shows no hint.
   */
  placeholder?: string;
  titleStyle?: StyleProp<TextStyle>;
  textInputStyle?: StyleProp<TextStyle>;
}

export function TextInputRow({
  title,
  value,
  onChange,
  placeholder = title,
  titleStyle,
  textInputStyle,
}: TextInputRowProps) {
  const shared = useConfigScreenStylesWithColors();
  return (
    <View style={styles.row}>
      <Text allowFontScaling={false} style={[shared.rowSubtitle, titleStyle]}>
        {title}
      </Text>
      <ToolInput
        accessibilityLabel={title}
        value={value}
        onChangeText={onChange}
        placeholder={placeholder}
        allowFontScaling={false}
        style={[shared.textInput, textInputStyle]}
      />
    </View>
  );
}

/**
 * The height is fixed, so title and field both switch font scaling off; larger system letters
 * would not fit.
 */
const styles = StyleSheet.create({ row: { height: 45, justifyContent: "center" } });
