import { useWindowSize } from "@quarvel/platform/appearance";
import { useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

export type CardProps = {
  width?: number;
  height?: number;
  /** Lets the last card stand free at the end of the row, as large as the others. */
  isLast?: boolean;
  paddingHorizontal?: number;
  children?: ReactNode;
  customStyle?: StyleProp<ViewStyle>;
};

/** A white card with a shadow, for a carousel. */
export function Card({
  width,
  height,
  isLast = false,
  paddingHorizontal = 5,
  children,
  customStyle,
}: CardProps) {
  const { FLOATING_CARD } = useColors();
  const screen = useWindowSize();
  const slot = width ?? screen.width;
  return (
    <View
      testID="storeCard"
      style={[{ width: isLast ? screen.width : slot, height, paddingHorizontal }, customStyle]}
    >
      <View
        testID="containerStoreCard"
        style={[
          styles.card,
          { backgroundColor: FLOATING_CARD, borderColor: FLOATING_CARD },
          isLast && { width: slot - 2 * paddingHorizontal },
        ]}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, marginVertical: 3, borderRadius: 9, boxShadow: "2px 4px 4px #13232D33" },
});
