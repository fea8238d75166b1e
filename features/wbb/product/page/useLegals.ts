import type { ServiceFactSheetState } from "@quarvel/features/buying/fact-sheet";
import { useCallback, useRef, useState } from "react";
import type { LayoutChangeEvent } from "react-native";
import { isRead, type Stretch } from "./inView";

/** Nobody goes on before the fact sheet, if there is one, has come or said that it can't, and the legal block was read once. */
export function useLegals(hasFactSheet: boolean) {
  const [isSheetLoading, setIsSheetLoading] = useState(true);
  const [wereSeen, setWereSeen] = useState(false);
  const height = useRef(0);
  const heightBelow = useRef(0);
  const pageHeight = useRef(0);
  // Their place follows from the page's length, since only the price can stand below them.
  const top = () => Math.max(0, pageHeight.current - heightBelow.current - height.current);

  return {
    areRead: wereSeen && !(hasFactSheet && isSheetLoading),
    top,
    look(view: Stretch, wholeHeight: number) {
      pageHeight.current = wholeHeight;
      if (view.height > 0 && isRead({ top: top(), height: height.current }, view)) setWereSeen(true);
    },
    measureBelow({ nativeEvent }: LayoutChangeEvent) {
      heightBelow.current = nativeEvent.layout.height;
    },
    receivers: {
      setAnchor: ({ nativeEvent }: LayoutChangeEvent) => {
        height.current = nativeEvent.layout.height;
      },
      sfsExternalUpdater: useCallback(({ isLoading }: Partial<ServiceFactSheetState>) => {
        if (isLoading !== undefined) setIsSheetLoading(isLoading);
      }, []),
    },
  };
}
