import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";

const SIZES = {
  row: { side: 48, styleName: "headingSmBold" },
  page: { side: 88, styleName: "heading3XlBold" },
} as const;

/** A profile's letter in its circle. */
export function ProfileInitial({ initial, size = "row" }: { initial?: string; size?: keyof typeof SIZES }) {
  const colors = useColors();
  const { side, styleName } = SIZES[size];
  return (
    <View
      aria-hidden
      style={[styles.circle, { width: side, height: side, backgroundColor: colors.uiButtonsPrimaryBg }]}
    >
      <Text
        styleName={styleName}
        allowFontScaling={false}
        customStyle={{ color: colors.uiButtonsPrimaryText }}
        text={initial?.toLocaleUpperCase()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: "center", justifyContent: "center", borderRadius: BorderRadius.full },
});
