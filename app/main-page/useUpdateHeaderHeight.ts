import { useRibbonHeight } from "@quarvel/frame/navigation/headers/ribbon";
import { setAppHeaderHeight } from "@quarvel/frame/navigation/headers/state";
import { HeaderHeightContext } from "@react-navigation/elements";
import { useContext, useEffect } from "react";

/** Tells the header module how high the main page's header has become. */
export function useUpdateHeaderHeight(): void {
  // Known before the first page is drawn, which would otherwise begin too low and jump up.
  useRibbonHeight();
  const height = useContext(HeaderHeightContext);
  useEffect(() => {
    if (height) setAppHeaderHeight(height);
  }, [height]);
}
