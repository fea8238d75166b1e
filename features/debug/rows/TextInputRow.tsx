import { type StyleProp, StyleSheet, Text, TextInput, type TextStyle, View } from "react-native";
import { useConfigScreenStylesWithColors } from "./configScreenStyles";

interface TextInputRowProps {
  title: string;
  value: string;
  onChange: (text: string) => void;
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
      <TextInput
        accessibilityLabel={title}
        value={value}
        onChangeText={onChange}
        placeholder={placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        allowFontScaling={false}
        style={[shared.textInput, textInputStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { height: 45, justifyContent: "center" } });
