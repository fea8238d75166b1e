import { CLASSIC_HEADER_ROW_HEIGHT } from "@quarvel/frame/navigation/headers/app-header";
import { useRibbonHeight } from "@quarvel/frame/navigation/headers/ribbon";
import { setAppHeaderHeight } from "@quarvel/frame/navigation/headers/state";
import { HeaderHeightContext } from "@react-navigation/elements";
import { useContext, useEffect } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** Tells the header module how high the main page's header has become. */
export function useUpdateHeaderHeight(): void {
  // Known before the first page is drawn, which would otherwise begin too low and jump up.
  useRibbonHeight();
  const { top } = useSafeAreaInsets();
  // The main page has no header of its own: those of the screens over it and within it are all as high.
  const height = useContext(HeaderHeightContext) || top + CLASSIC_HEADER_ROW_HEIGHT;
  useEffect(() => {
    setAppHeaderHeight(height);
  }, [height]);
}
