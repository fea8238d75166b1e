/*
 * Draws the two overlays of pull to refresh: the progress indicator while a refresh runs and the
 * hint shown during the pull. Both sit just below the ribbon header, whose height comes from the
 * store, and both take their movement from animated styles that the caller passes in. They keep no
 * state, so the caller decides when each is on screen.
 */
import { useScopedSelector } from "@quarvel/core/store";
import {
  selectRibbonHeaderHeight,
  selectRibbonHeaderWithCapHeight,
} from "@quarvel/frame/navigation/headers/state";
import { ProgressIndicator } from "@quarvel/ui/design-system/animation";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import Animated, { type AnimatedStyle } from "react-native-reanimated";

/**
 * Admits both plain view styles and the result of useAnimatedStyle.
 */
type AnimatedView = StyleProp<AnimatedStyle<StyleProp<ViewStyle>>>;

const DISTANCE_TO_HEADER = 10;

interface PullToRefreshProps {
  isRefreshing: boolean;
  pullToRefreshStyle?: StyleProp<ViewStyle>;
  refreshingAnimation?: AnimatedView;
  text?: string;
}

/** Tells that the page is being refreshed. */
export function PullToRefresh(props: PullToRefreshProps) {
  const { isRefreshing, pullToRefreshStyle, refreshingAnimation, text } = props;
  const headerHeight = useScopedSelector(selectRibbonHeaderHeight);
  // This return has to stay below the selector: hooks must run in the same order on every render,
  // whether or not anything is drawn.
  if (!isRefreshing) return null;
  const top = headerHeight + DISTANCE_TO_HEADER;
  return (
    <Animated.View
      accessibilityRole="progressbar"
      style={[styles.refreshing, { top }, pullToRefreshStyle, refreshingAnimation]}
    >
      <ProgressIndicator text={text} />
    </Animated.View>
  );
}

interface ReleaseToRefreshProps {
  visible: boolean;
  releaseToRefreshStyle?: StyleProp<ViewStyle>;
  /**
   * Comes last in the style list, so its opacity and transform win over releaseToRefreshStyle.
   */
  overlayAnimation?: AnimatedView;
  textAnimation?: AnimatedView;
  text: string;
  textStyle?: StyleProp<TextStyle>;
}

/** Lies over the page that is being pulled and says what letting go will do. */
export function ReleaseToRefresh(props: ReleaseToRefreshProps) {
  const { visible, releaseToRefreshStyle, overlayAnimation, textAnimation, text, textStyle } = props;
  // The height with the cap can be missing, in which case the hint sits DISTANCE_TO_HEADER from
  // the top edge.
  const headerHeight = useScopedSelector(selectRibbonHeaderWithCapHeight) ?? 0;
  const { grays600 } = useColors();
  if (!visible) return null;
  const top = headerHeight + DISTANCE_TO_HEADER;
  return (
    <Animated.View style={[styles.release, { top }, releaseToRefreshStyle, overlayAnimation]}>
      <Animated.View style={textAnimation}>
        <Text styleName="bodyBaseRegular" text={text} customStyle={[{ color: grays600 }, textStyle]} />
      </Animated.View>
    </Animated.View>
  );
}

/**
 * Absolute positions keep the page from shifting when an overlay appears, and pointerEvents none
 * lets the finger go on pulling the list beneath it.
 */
const styles = StyleSheet.create({
  refreshing: { position: "absolute", zIndex: 1, width: "100%", height: 180, pointerEvents: "none" },
  release: {
    position: "absolute",
    zIndex: 1,
    width: "100%",
    height: 50,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "none",
  },
});
