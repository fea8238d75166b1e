/*
 * Lays labels out in a row and moves one bar under them as `position` changes. Scrollable tabs
 * report their places through `measure` into a shared value, from which the animated style places
 * the bar; a fixed strip works it out from its own width instead. `activeIndex` marks the chosen
 * tab and scrolls to it, while the bar follows `position`, so the two can differ during a swipe.
 */
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { type ReactElement, useEffect, useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { indicatorAt, type TabLayout } from "./indicatorAt";
import { TabItem } from "./TabItem";

type TabStripProps = {
  labels: readonly string[];
  activeIndex: number;
  /** Where the pages stand, counted in tabs. */
  position: SharedValue<number>;
  /** The tabs share the strip's width; otherwise each is as wide as its label and the strip scrolls. */
  isFixed: boolean;
  /** Told of a press on another tab than the active one. */
  onPress: (index: number) => void;
  testID?: string;
  getTabTestId?: (label: string) => string;
  /**
   * Applied in a fixed strip only; scrollable tabs are drawn without it.
   */
  wrapTab?: (tab: ReactElement, index: number) => ReactElement;
};

/** Stays visible to the left of the chosen tab. */
const SCROLL_OFFSET = 100;

/** Labels with a bar under the chosen one. */
export function TabStrip({
  labels,
  activeIndex,
  position,
  isFixed,
  onPress,
  testID,
  getTabTestId,
  wrapTab = (tab) => tab,
}: TabStripProps) {
  const styles = useStyles();
  const scroll = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const layouts = useSharedValue<(TabLayout | undefined)[]>([]);
  // A strip 300 wide with three labels gives 100 each. Before the first layout this is 0, which
  // the indicator treats like undefined and falls back to the measured tabs.
  const tabWidth = isFixed && labels.length ? width / labels.length : undefined;

  const choose = (index: number) => {
    if (index !== activeIndex) onPress(index);
  };
  const measure = (index: number, x: number, measuredWidth: number) => {
    // Copied and assigned anew, since changing the array in place wouldn't make the animated style
    // run again.
    const next = [...layouts.value];
    next[index] = { x, width: measuredWidth };
    layouts.value = next;
  };
  const indicator = useAnimatedStyle(() => {
    // With tabs 100 wide, position 1.5 puts the bar at 150, half-way between the second and the
    // third.
    const place = tabWidth
      ? { x: position.value * tabWidth, width: tabWidth }
      : indicatorAt(position.value, layouts.value);
    return place ? { width: place.width, transform: [{ translateX: place.x }] } : {};
  }, [tabWidth]);
  useEffect(() => {
    // A tab at 260 scrolls the strip to 160, one at 60 to 0. A fixed strip has no ScrollView, so
    // the ref stays null and nothing moves.
    const layout = layouts.value[activeIndex];
    if (layout) scroll.current?.scrollTo({ x: Math.max(layout.x - SCROLL_OFFSET, 0), animated: true });
  }, [activeIndex, layouts]);

  const content = (
    <>
      {labels.map((label, index) => {
        // The index keeps two equal labels apart.
        const key = `${index}_${label}`;
        const tab = (
          <TabItem
            key={key}
            title={label}
            index={index}
            activeIndex={activeIndex}
            onLayout={measure}
            onPress={choose}
            style={isFixed && styles.fixedTab}
            testID={getTabTestId?.(label)}
          />
        );
        // Without a wrapper, the tab's measured x counts from the same edge as the bar's.
        if (!isFixed) return tab;
        return (
          <View key={key} style={styles.share}>
            {wrapTab(tab, index)}
          </View>
        );
      })}
      <Animated.View style={[styles.indicator, indicator]} />
    </>
  );
  return (
    <View
      testID={testID}
      role="tablist"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.strip}
    >
      {isFixed ? (
        <View style={styles.row}>{content}</View>
      ) : (
        <ScrollView
          ref={scroll}
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
        >
          {content}
        </ScrollView>
      )}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  strip: {
    flexGrow: 0,
    borderBottomWidth: 1,
    borderBottomColor: colors.OUTLINE,
    backgroundColor: colors.FLOATING_CARD,
  },
  row: { flexDirection: "row", overflow: "hidden" },
  share: { flex: 1 },
  fixedTab: {
    paddingTop: Spacing.M,
    paddingBottom: Spacing.S + Spacing["3XS"],
    paddingHorizontal: Spacing["2XS"],
  },
  indicator: { position: "absolute", left: 0, bottom: 0, height: 3, backgroundColor: colors.HIGH_EMPHASIS },
}));
