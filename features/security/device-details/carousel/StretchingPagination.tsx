/*
 * Draws one dot for each page and shapes them from the carousel's shared position. Each `Dot` asks
 * `dotShapeAt` for its own shape inside an animated style, so scrolling changes the dots without
 * rendering them again.
 */
import { useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { dotShapeAt } from "./paging";
import { DOT_SIZE, DOT_SPACING } from "./sizes";

interface PaginationProps {
  size: number;
  /** Where the carousel stands, in pages. */
  position: SharedValue<number>;
  /** How far one page scrolls. */
  slideWindowWidth: number;
}

/** The carousel's dots. They follow the finger without a word to the script. */
export const StretchingPagination = ({ size, ...paging }: PaginationProps) => (
  <View aria-hidden style={styles.row}>
    {Array.from({ length: size }, (_, index) => (
      <Dot key={index} index={index} {...paging} />
    ))}
  </View>
);

function Dot({ index, position, slideWindowWidth }: Omit<PaginationProps, "size"> & { index: number }) {
  const [active, idle] = useColors("ALWAYS_WHITE", "ALWAYS_TRANSP_WHITE_60");
  const shape = useAnimatedStyle(() => {
    // At position 1.3 with pages of 240, dot 1 is active, moved by 0.3 of 11.5, which is 3.45, and
    // scaled to about 1.34. From 1.5 on, dot 2 is the active one and dot 1 is back to its plain 6.
    const { isActive, width, transform } = dotShapeAt(index, position.value, slideWindowWidth);
    return { width, transform, backgroundColor: isActive ? active : idle };
  });
  return <Animated.View style={[styles.dot, shape]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", alignItems: "center" },
  dot: { height: DOT_SIZE, borderRadius: DOT_SIZE / 2, marginHorizontal: DOT_SPACING },
});
