import { setScrollOffset, useOnScrollHandler } from "@quarvel/core/utils/hooks";
import { NavigationContext } from "@react-navigation/native";
import { useCallback, useContext, useEffect, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";

type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

/** Tells the header how far the page in front is scrolled. Gives the handler for what scrolls, which calls the page's own. */
export function useScrollUnderHeader(own?: ScrollHandler | null): ScrollHandler {
  const navigation = useContext(NavigationContext);
  const tellHeader = useOnScrollHandler();
  const offset = useRef(0);

  useEffect(() => {
    if (!navigation) return;
    const leave = () => setScrollOffset(0);
    const stops = [
      navigation.addListener("focus", () => {
        // A page that stands inside another one does not scroll.
        if (offset.current > 0) setScrollOffset(offset.current);
      }),
      navigation.addListener("blur", leave),
      // A page that has slid away goes last, when the one beneath it has told its own offset.
      () => navigation.isFocused() && offset.current > 0 && leave(),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation]);

  return useCallback(
    (event) => {
      offset.current = event.nativeEvent.contentOffset.y;
      tellHeader(event);
      own?.(event);
    },
    [tellHeader, own],
  );
}
