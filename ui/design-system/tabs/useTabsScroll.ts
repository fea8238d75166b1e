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

  useEffect(() => {
    if (activeIndex === undefined || activeIndex < 0) return;
    scrollRef.current?.scrollTo({ x: getTabOffset(activeIndex), animated: true });
  }, [activeIndex, getTabOffset]);

  useEffect(() => {
    if (bottomSheetVisible !== undefined) setIsBottomSheetVisible(bottomSheetVisible);
  }, [bottomSheetVisible]);

  const handleSelectItem = (tab: Tab, index: number) => {
    onTabSelect(tab, index);
    setSafeTimeout(() => setIsBottomSheetVisible(false), MODAL_EXIT_DELAY_MSECS);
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
      setIsBottomSheetVisible(true);
      onHamburgerPress?.();
    },
    handleCloseBottomSheet: () => {
      setIsBottomSheetVisible(false);
      onCloseBottomSheet?.();
    },
  };
}
