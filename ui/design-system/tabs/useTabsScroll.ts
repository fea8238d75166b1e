import { useSafeTimeout } from "@quarvel/core/utils/hooks";
import { useEffect, useRef, useState } from "react";
import type { ScrollView } from "react-native";
import { MODAL_EXIT_DELAY_MSECS } from "./tabsConstants";

/** Where the strip stands, and whether the sheet with all tabs is open. */
export function useTabsScroll<Tab>(
  activeIndex: number | undefined,
  getTabOffset: (index: number) => number,
  onTabSelect: (tab: Tab, index: number) => void,
  bottomSheetVisible?: boolean,
  onHamburgerPress?: () => void,
  onCloseBottomSheet?: () => void,
) {
  const scrollRef = useRef<ScrollView>(null);
  const [isBottomSheetVisible, setIsBottomSheetVisible] = useState(false);
  const { setSafeTimeout } = useSafeTimeout();
  // A sheet that is opened right after a choice must not be closed by that choice.
  const timesOpened = useRef(0);

  useEffect(() => {
    if (activeIndex === undefined || activeIndex < 0) return;
    scrollRef.current?.scrollTo({ x: getTabOffset(activeIndex), animated: true });
  }, [activeIndex, getTabOffset]);

  const showBottomSheet = (isVisible: boolean) => {
    if (isVisible) timesOpened.current++;
    setIsBottomSheetVisible(isVisible);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change from outside counts.
  useEffect(() => {
    if (bottomSheetVisible !== undefined) showBottomSheet(bottomSheetVisible);
  }, [bottomSheetVisible]);

  const handleSelectItem = (tab: Tab, index: number) => {
    onTabSelect(tab, index);
    const opening = timesOpened.current;
    setSafeTimeout(() => {
      if (opening === timesOpened.current) showBottomSheet(false);
    }, MODAL_EXIT_DELAY_MSECS);
  };

  return {
    scrollRef,
    isBottomSheetVisible,
    handleSelectItem,
    handleTabPress: (index: number, tab: Tab) => {
      handleSelectItem(tab, index);
      scrollRef.current?.scrollTo({ x: getTabOffset(index), animated: true });
    },
    handleHamburgerPress: () => {
      showBottomSheet(true);
      onHamburgerPress?.();
    },
    handleCloseBottomSheet: () => {
      showBottomSheet(false);
      onCloseBottomSheet?.();
    },
  };
}
