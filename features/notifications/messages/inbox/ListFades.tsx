import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { Gradient } from "@quarvel/platform/gradient";
import { Motion, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { testIds } from "../testIds";
import type { ListEdges } from "./useListEdges";

const FADE_HEIGHT = Space.lg;
const FADING = { duration: Motion.dur200 };

/** The rows melt into the page at each end beyond which there are more. */
export function ListFades({ edges: { hasMoreAbove, hasMoreBelow } }: { edges: ListEdges }) {
  const ground = useColors("uiRibbonBackgroundGray");
  const clear = `${ground}00`;
  const { paddingBottom } = useBottomPaddingStyle();
  const topStyle = useAnimatedStyle(() => ({ opacity: withTiming(hasMoreAbove.value ? 1 : 0, FADING) }));
  const bottomStyle = useAnimatedStyle(() => ({ opacity: withTiming(hasMoreBelow.value ? 1 : 0, FADING) }));

  return (
    <>
      <Animated.View testID={testIds.topFade} style={[styles.fade, { top: 0 }, topStyle]}>
        <Gradient colors={[ground, clear]} style={{ height: FADE_HEIGHT }} />
      </Animated.View>
      <Animated.View testID={testIds.bottomFade} style={[styles.fade, { bottom: 0 }, bottomStyle]}>
        <Gradient colors={[clear, ground]} style={{ height: FADE_HEIGHT + paddingBottom }} />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({ fade: { position: "absolute", width: "100%", pointerEvents: "none" } });
