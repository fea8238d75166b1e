/*
 * Draws three small circles as text inside a pressable area and calls onPress, if there is one,
 * without arguments.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { TovaneFonts } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

type ThreeCircleNavProps = {
  onPress?: () => void;
  /**
   * Goes on the pressable area itself, not on the padded box inside it.
   */
  containerStyle?: StyleProp<ViewStyle>;
  colors: { textColor: string };
};

/** Opens more choices; screens say what for in the container's label or beside it. */
export function ThreeCircleNav({ onPress, containerStyle, colors }: ThreeCircleNavProps) {
  return (
    <Touchable onPress={() => onPress?.()} style={containerStyle}>
      <View style={styles.box}>
        <TextWithStyle text=" ○○○ " customStyle={[styles.circles, { color: colors.textColor }]} />
      </View>
    </Touchable>
  );
}

/**
 * The padding is above only, which sets the circles lower in the pressable area.
 */
const styles = StyleSheet.create({
  box: { paddingTop: 15 },
  circles: { fontFamily: TovaneFonts.SANS_MEDIUM, fontSize: 10, fontWeight: "bold" },
});
