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
  const view = useRef<Stretch>({ top: 0, height: 0 });
  // Their place follows from the page's length, since only the price can stand below them.
  const top = () => Math.max(0, pageHeight.current - heightBelow.current - height.current);
  // Phones tell of a page's size before that of its parts, and of no scrolling where all of it fits on the screen.
  function look() {
    const { current: seen } = view;
    if (seen.height > 0 && isRead({ top: top(), height: height.current }, seen)) setWereSeen(true);
  }

  return {
    areRead: wereSeen && !(hasFactSheet && isSheetLoading),
    top,
    look(newView: Stretch, wholeHeight: number) {
      view.current = newView;
      pageHeight.current = wholeHeight;
      look();
    },
    measureBelow({ nativeEvent }: LayoutChangeEvent) {
      heightBelow.current = nativeEvent.layout.height;
      look();
    },
    receivers: {
      setAnchor: ({ nativeEvent }: LayoutChangeEvent) => {
        height.current = nativeEvent.layout.height;
        look();
      },
      sfsExternalUpdater: useCallback(({ isLoading }: Partial<ServiceFactSheetState>) => {
        if (isLoading !== undefined) setIsSheetLoading(isLoading);
      }, []),
    },
  };
}
