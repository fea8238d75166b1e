import type { ServiceFactSheetState } from "@quarvel/features/buying/fact-sheet";
import { useCallback, useRef, useState } from "react";
import type { LayoutChangeEvent } from "react-native";
import { isRead, type Stretch } from "./inView";

/** Nobody goes on before the fact sheet has come, or said that it can't, and the legal block was read once. */
export function useLegals() {
  const [isSheetLoading, setIsSheetLoading] = useState(true);
  const [wereSeen, setWereSeen] = useState(false);
  const height = useRef(0);
  const pageHeight = useRef(0);
  // They close the page, so that their place follows from its length.
  const top = () => Math.max(0, pageHeight.current - height.current);

  return {
    areRead: wereSeen && !isSheetLoading,
    top,
    look(view: Stretch, wholeHeight: number) {
      pageHeight.current = wholeHeight;
      if (view.height > 0 && isRead({ top: top(), height: height.current }, view)) setWereSeen(true);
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
