/*
 * Draws a full-width band with a centred bold title that calls `onPress` when touched; it keeps no
 * state.
 */
import { Touchable } from "@quarvel/ui/library/touchable";
import { useColors } from "@quarvel/ui/theme";
import { StyleSheet, Text } from "react-native";
import { useConfigScreenStylesWithColors } from "./configScreenStyles";

interface ButtonRowProps {
  title: string;
  onPress: () => void;
  testID?: string;
}

export function ButtonRow({ title, onPress, testID }: ButtonRowProps) {
  // The shared title style comes first in the array, so the local one can centre it. The grey is
  // added inline because it comes from the theme's hook, which a static style sheet can't call.
  const shared = useConfigScreenStylesWithColors();
  const { GRAY_200 } = useColors();
  return (
    <Touchable testID={testID} onPress={onPress} style={[styles.band, { backgroundColor: GRAY_200 }]}>
      <Text style={[shared.rowTitle, styles.title]}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  band: { minHeight: 45, alignItems: "center", justifyContent: "center" },
  title: { textAlign: "center" },
});
