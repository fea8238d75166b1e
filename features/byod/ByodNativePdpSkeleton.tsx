import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";

/** The product page while it loads. */
export function ByodNativePdpSkeleton() {
  const backgroundColor = useColors("grays300");
  return (
    <ShimmerEffect>
      <View style={styles.page}>
        <View style={[styles.bar, { backgroundColor }]} />
        <View style={[styles.bar, { backgroundColor }]} />
        <View style={[styles.picture, { backgroundColor }]} />
        <View style={[styles.line, { backgroundColor }]} />
      </View>
    </ShimmerEffect>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: "center", gap: Space.lg, paddingVertical: Space.lg },
  bar: { width: "94%", height: 56, borderRadius: BorderRadius._16 },
  picture: { width: 240, height: 240, borderRadius: BorderRadius._16 },
  line: { width: "94%", height: 28, borderRadius: BorderRadius._8 },
});
