import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { ShopDefaultEmptyCard } from "./ShopDefaultEmptyCard";
import { text } from "./texts";

export function Ground({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  return <View style={[styles.ground, { backgroundColor }, style]}>{children}</View>;
}

export const EmptyPage = () => (
  <ShopDefaultEmptyCard>
    <Text styleName="headingSmMedium" text={text("shopPages.empty")} customStyle={styles.empty} />
  </ShopDefaultEmptyCard>
);

const styles = StyleSheet.create({
  ground: { flex: 1 },
  empty: { padding: Space._3Xl, textAlign: "center" },
});
