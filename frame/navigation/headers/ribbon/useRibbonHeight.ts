import { HEADER_ROW_HEIGHT } from "@quarvel/frame/navigation/headers/app-header";
import {
  registerRibbonHeaderReducer,
  ribbonHeaderDispatch,
  setCapHeight,
  setRibbonHeaderHeight,
} from "@quarvel/frame/navigation/headers/state";
import { useLayoutEffect } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { RIBBON_RADIUS } from "./useRibbonAppHeaderAnimation";

export const BOTTOM_MARGIN = 10;

/** Where the ribbon ends and the page begins; pages learn it from the store. */
export function useRibbonHeight(): number {
  const { top } = useSafeAreaInsets();
  const height = top + HEADER_ROW_HEIGHT + BOTTOM_MARGIN;

  useLayoutEffect(() => {
    // Not there yet if the app began with the classic header.
    registerRibbonHeaderReducer();
    ribbonHeaderDispatch(setCapHeight(RIBBON_RADIUS));
    ribbonHeaderDispatch(setRibbonHeaderHeight(height + 2 * RIBBON_RADIUS));
  }, [height]);

  return height;
}
