import { Durations } from "@quarvel/ui/theme";
import { type ReactElement, useEffect } from "react";
import { useSharedValue, withTiming } from "react-native-reanimated";
import { TabStrip } from "./TabStrip";
import { TabsTestIds } from "./tabsTestIds";

/** Whether the tabs share the strip's width, or scroll in it. */
export const ScrollModeOptions = { FIXED: "fixed", SCROLLABLE: "scrollable" } as const;
export type ScrollModeOptions = (typeof ScrollModeOptions)[keyof typeof ScrollModeOptions];

export type TabEntry = { itemLabel: string; itemName: string };

export type TabsProps<Item extends TabEntry = TabEntry> = {
  items: readonly Item[];
  activeIndex: number;
  scrollMode?: ScrollModeOptions;
  onTabPressCallback: (item: Item) => void;
  /** Puts something around a fixed tab, such as a tooltip that points to it. */
  wrapTab?: (tab: ReactElement, index: number) => ReactElement;
  testID?: string;
};

/** A strip of tabs whose owner draws what belongs to them. */
export function Tabs<Item extends TabEntry>({
  items,
  activeIndex,
  scrollMode = ScrollModeOptions.FIXED,
  onTabPressCallback,
  wrapTab,
  testID = TabsTestIds.container,
}: TabsProps<Item>) {
  const position = useSharedValue(activeIndex);
  useEffect(() => {
    position.value = withTiming(activeIndex, { duration: Durations.S });
  }, [activeIndex, position]);
  return (
    <TabStrip
      labels={items.map((item) => item.itemLabel)}
      activeIndex={activeIndex}
      position={position}
      isFixed={scrollMode === ScrollModeOptions.FIXED}
      onPress={(index) => onTabPressCallback(items[index]!)}
      testID={testID}
      wrapTab={wrapTab}
    />
  );
}
