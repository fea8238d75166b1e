/*
 * Draws a title with a switch at its right and keeps no state. A flip is reported through
 * `onChange`, and the switch stays over only if the caller then passes the new `value`; otherwise
 * it springs back.
 */
import { type StyleProp, StyleSheet, Switch, Text, type TextStyle, View } from "react-native";
import { useConfigScreenStylesWithColors } from "./configScreenStyles";

interface SwitchRowProps {
  title: string;
  value: boolean;
  onChange: (isOn: boolean) => void;
  titleStyle?: StyleProp<TextStyle>;
  testID?: string;
}

export function SwitchRow({ title, value, onChange, titleStyle, testID }: SwitchRowProps) {
  const shared = useConfigScreenStylesWithColors();
  // With the testID "flag" the parts become "flag_title" and "flag_switch"; without one they get
  // none either.
  const idOf = (part: string) => testID && `${testID}_${part}`;
  return (
    <View testID={testID} style={styles.row}>
      <Text testID={idOf("title")} style={[shared.rowSubtitle, styles.title, titleStyle]}>
        {title}
      </Text>
      <Switch testID={idOf("switch")} accessibilityLabel={title} value={value} onValueChange={onChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 45, flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  title: { flex: 1 },
});
