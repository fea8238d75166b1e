import { outOfReach } from "@quarvel/platform/accessibility";
import { useWindowSize } from "@quarvel/platform/appearance";
import { usePaging } from "@quarvel/ui/library/paging";
import { CommonTooltip } from "@quarvel/ui/library/tooltip";
import { type ReactElement, type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { TabStrip } from "./TabStrip";
import { TabsListTestIds } from "./tabsTestIds";

export const TabVariant = { FIXED: "fixed", SCROLLABLE: "scrollable" } as const;
export type TabVariant = (typeof TabVariant)[keyof typeof TabVariant];

/** More tabs would leave their labels no room. */
export const MAX_FIXED_TABS = 3;

type TabContent = { label: string; component: ReactNode };

export type TabsListProps = {
  tabContent: readonly TabContent[];
  mode?: TabVariant;
  /** Told the tab that the customer chose, before its page comes. */
  onTabPressCallback?: (tab: TabContent) => void;
  /** Asked before another fixed tab is chosen; false keeps the present one. */
  canChangeFixedTab?: (index: number) => boolean;
  /** Shown under the fixed tab of `activeTooltipIndex`; it brings its own way to put it away. */
  tooltipContent?: ReactElement;
  activeTooltipIndex?: number | null;
  /** How far the page around the tabs is scrolled. */
  scrollY?: SharedValue<number>;
  /** From there on the strip stays at the top. */
  stickyTabsYPosition?: number;
  isTabsSticky?: boolean;
};

/** Tabs over their pages, which can also be swiped. */
export function TabsList({
  tabContent,
  mode = TabVariant.FIXED,
  onTabPressCallback,
  canChangeFixedTab,
  tooltipContent,
  activeTooltipIndex,
  scrollY,
  stickyTabsYPosition,
  isTabsSticky = false,
}: TabsListProps) {
  const isFixed = mode === TabVariant.FIXED;
  const [pageWidth, setPageWidth] = useState(useWindowSize().width);
  const [activeIndex, setActiveIndex] = useState(0);
  /** Where the pages stand, counted in tabs. */
  const position = useSharedValue(0);
  const { scrollView, onScroll, ...pagesProps } = usePaging({
    step: pageWidth,
    index: activeIndex,
    onIndexChange: setActiveIndex,
    // A fixed tab gives way as soon as its page is left, a scrollable one half-way.
    indexAt: isFixed ? Math.floor : Math.round,
  });
  const tabs = isFixed ? tabContent.slice(0, MAX_FIXED_TABS) : tabContent;

  const sticky = useAnimatedStyle(() => {
    const passed = scrollY && stickyTabsYPosition !== undefined ? scrollY.value - stickyTabsYPosition : 0;
    return { transform: [{ translateY: isTabsSticky ? Math.max(0, passed) : 0 }] };
  });

  const choose = (index: number) => {
    if (isFixed && canChangeFixedTab?.(index) === false) return;
    onTabPressCallback?.(tabContent[index]!);
    setActiveIndex(index);
  };
  const hasTooltips = tooltipContent && activeTooltipIndex !== undefined && activeTooltipIndex !== null;
  const withTooltip = (tab: ReactElement, index: number) => (
    <CommonTooltip
      isVisible={index === activeTooltipIndex}
      placement="bottom"
      topAdjustment={0}
      content={tooltipContent}
    >
      {tab}
    </CommonTooltip>
  );

  return (
    <View
      testID={TabsListTestIds.tabListContainer}
      onLayout={({ nativeEvent }) => setPageWidth(nativeEvent.layout.width)}
    >
      <Animated.View style={[styles.strip, sticky]}>
        <TabStrip
          labels={tabs.map((tab) => tab.label)}
          activeIndex={activeIndex}
          position={position}
          isFixed={isFixed}
          onPress={choose}
          testID={isFixed ? TabsListTestIds.fixedContainer : TabsListTestIds.scrollableContainer}
          getTabTestId={isFixed ? TabsListTestIds.getTabListId : undefined}
          wrapTab={hasTooltips ? withTooltip : undefined}
        />
      </Animated.View>
      <ScrollView
        ref={scrollView}
        testID={TabsListTestIds.contentScrollContainer}
        // Arrow keys scroll what has focus.
        tabIndex={0}
        keyboardShouldPersistTaps="handled"
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        {...pagesProps}
        onScroll={(event) => {
          position.value = event.nativeEvent.contentOffset.x / pageWidth;
          onScroll(event);
        }}
      >
        {tabContent.map(({ label, component }, index) => (
          <Page
            key={`${index}_${label}`}
            index={index}
            isActive={index === activeIndex}
            width={pageWidth}
            position={position}
          >
            {component}
          </Page>
        ))}
      </ScrollView>
    </View>
  );
}

type PageProps = {
  index: number;
  isActive: boolean;
  width: number;
  position: SharedValue<number>;
  children: ReactNode;
};

/** Fades with its distance from the middle. */
function Page({ index, isActive, width, position, children }: PageProps) {
  const fade = useAnimatedStyle(() => ({ opacity: Math.max(0, 1 - Math.abs(position.value - index)) }));
  return (
    <Animated.View
      testID={TabsListTestIds.getTabListId(String(index))}
      {...outOfReach(!isActive)}
      style={[{ width }, !isActive && styles.clipped, fade]}
    >
      <View style={[styles.content, !isActive && styles.aside]}>{children}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Stays over the pages when it sticks.
  strip: { zIndex: 1 },
  content: { flexGrow: 1, alignItems: "center" },
  // The active page alone says how high the pages are; a swipe still shows its neighbours.
  aside: { position: "absolute", top: 0, left: 0, right: 0 },
  clipped: { overflow: "hidden" },
});
