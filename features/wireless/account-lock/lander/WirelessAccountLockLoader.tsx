/*
 * Draws grey shapes in place of the lander page during its first load: one large picture, then a
 * column of rounded bars.
 */
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";

/** The title, the carousel and three advantages. */
const BLOCK_HEIGHTS = [29, 188, 76, 76, 76];

export function WirelessAccountLockLoader() {
  const backgroundColor = useColors("grays300");
  return (
    <View>
      <View style={[styles.picture, { backgroundColor }]} />
      <View style={styles.blocks}>
        {BLOCK_HEIGHTS.map((height, index) => (
          <LoaderSkeletonElement key={index} fixedHeight={height} cornerRadius={BorderRadius._8} />
        ))}
      </View>
    </View>
  );
}

/**
 * An `aspectRatio` of 0.75 is width over height, so a picture 390 wide becomes 520 high.
 */
const styles = StyleSheet.create({
  picture: { width: "100%", aspectRatio: 0.75 },
  blocks: { gap: Space.md, padding: Space.lg },
});
