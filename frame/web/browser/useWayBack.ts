import { type Navigation, useBackHandler } from "@quarvel/core/utils/hooks";
import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect } from "react";

/** The phone's own ways back go through the pages first, like a browser's. */
export function useWayBack(isFocused: boolean, canGoBack: boolean, goBack: () => void): void {
  useBackHandler(() => {
    if (canGoBack) goBack();
    return canGoBack;
  });

  // An iPhone's swipe is the web view's then, and the screen's only on the first page. The screens around this one would
  // take it, too, and close the whole flow.
  const navigation = useNavigation();
  useLayoutEffect(() => {
    if (!isFocused || !canGoBack) return;
    const setSwipe = (gestureEnabled?: false) => {
      for (let screen: Navigation | undefined = navigation as Navigation; screen; screen = screen.getParent())
        screen.setOptions({ gestureEnabled } as never);
    };
    setSwipe(false);
    return () => setSwipe(undefined);
  }, [navigation, isFocused, canGoBack]);
}
