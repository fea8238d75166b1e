/*
 * Lays out a step as a progress header, scrolling content and a footer that stays put, and reports
 * the step. Three shared values hold the scroll offset, the visible height and the content height.
 * Scroll and layout events write them and the dividers' animated styles read them, so scrolling
 * changes the dividers without rendering the component again.
 */
import { getStylesWithColorsHook, SCROLL_EVENT_THROTTLE, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { cancelClick, type FlowStep, useStepReport } from "../analytics";
import { text } from "../texts";
import { TopProgressBarHeader } from "./TopProgressBarHeader";

/**
 * Keyed by FlowStep, so a new step does not compile until it has a percentage.
 */
const PROGRESS: Record<FlowStep, number> = { informational: 25, accounts: 50, confirm: 75, terms: 100 };

/** A divider fades over so many points at its end of the scroll range. */
const FADE_DISTANCE = 50;

interface BaseScreenProps {
  /**
   * Sets both the progress shown and the step reported.
   */
  step: FlowStep;
  alwaysShowBottomDivider?: boolean;
  /** Stays in view under what scrolls. */
  footer?: ReactNode;
  testID: string;
  children: ReactNode;
}

/** The frame of a step. A divider shows on each side where content is scrolled out of view. */
export function WirelessAccountLockBaseScreen(props: BaseScreenProps) {
  const { step, alwaysShowBottomDivider = false, footer, testID, children } = props;
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  useStepReport(step);

  const offset = useSharedValue(0);
  const visibleHeight = useSharedValue(0);
  // Starts at the fade distance, so before anything is measured the bottom divider works out (50 -
  // 0 - 0) / 50 = 1 and is fully visible.
  const contentHeight = useSharedValue(FADE_DISTANCE);
  const topDivider = useAnimatedStyle(() => ({ opacity: fade(offset.value) }));
  // The difference is what still lies hidden below. Content of 900 in a view of 600, scrolled by
  // 280, leaves 20 points and so an opacity of 0.4; scrolled by 300 it leaves none, and the
  // divider is gone.
  const bottomDivider = useAnimatedStyle(() => ({
    opacity: alwaysShowBottomDivider ? 1 : fade(contentHeight.value - visibleHeight.value - offset.value),
  }));

  return (
    <View testID={testID} style={styles.screen}>
      <TopProgressBarHeader
        progress={PROGRESS[step]}
        buttonText={text("wirelessAccountLock.cancel")}
        headerRightAnalytics={{ data: cancelClick }}
      />
      <Animated.View style={[styles.divider, topDivider]} />
      <ScrollView
        tabIndex={0}
        contentContainerStyle={styles.content}
        scrollEventThrottle={SCROLL_EVENT_THROTTLE}
        onScroll={({ nativeEvent }) => offset.set(nativeEvent.contentOffset.y)}
        onLayout={({ nativeEvent }) => visibleHeight.set(nativeEvent.layout.height)}
        onContentSizeChange={(_width, height) => contentHeight.set(height)}
      >
        {children}
      </ScrollView>
      <Animated.View style={[styles.divider, bottomDivider]} />
      <View style={[styles.footer, { paddingBottom: bottom + Space.md }]}>{footer}</View>
    </View>
  );
}

/**
 * The animated styles call this on the UI thread, so it must stay marked as a worklet.
 */
function fade(hiddenPoints: number): number {
  "worklet";
  // Held between 0 and 1, since a bounce past the top gives a negative offset, content shorter
  // than the view gives a negative rest, and long content gives far more than 50.
  return Math.min(Math.max(hiddenPoints / FADE_DISTANCE, 0), 1);
}

/**
 * The content grows to at least the height of the view, which gives a notice room to centre
 * itself.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  screen: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  divider: { height: 1, backgroundColor: colors.uiContainersStroke },
  content: {
    flexGrow: 1,
    gap: Space.lg,
    paddingHorizontal: Space.lg,
    paddingTop: Space.xs,
    paddingBottom: Space.lg,
  },
  footer: { gap: Space.xs, paddingHorizontal: Space.lg, paddingTop: Space.sm },
}));
