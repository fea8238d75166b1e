import { useScopedSelector } from "@quarvel/core/store";
import { selectRibbonHeaderHeight } from "@quarvel/frame/navigation/headers/state";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { useMemo } from "react";

/** Lets a page of bands begin at the header's edge and reach the screen's lower one. */
export function useFiberPageFsSkeletonVerticalMargin(): { top: number; bottom: number } {
  const top = useScopedSelector(selectRibbonHeaderHeight) ?? 0;
  const { paddingBottom } = useBottomPaddingStyle();
  return useMemo(() => ({ top, bottom: paddingBottom && -paddingBottom }), [top, paddingBottom]);
}
