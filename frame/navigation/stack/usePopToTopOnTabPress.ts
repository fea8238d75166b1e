import { type NavigationHelpers, type ParamListBase, StackActions } from "@react-navigation/native";
import { useEffect } from "react";

interface TabPress {
  defaultPrevented: boolean;
}

/** In a tab that is already showing, a press on its button returns to the tab's first screen. */
export function usePopToTopOnTabPress(navigation: NavigationHelpers<ParamListBase>) {
  useEffect(() => {
    let frame = 0;
    const { addListener } = navigation as unknown as {
      addListener?: (type: "tabPress", listener: (event: TabPress) => void) => () => void;
    };
    const stop = addListener?.("tabPress", (event) => {
      const wasShowing = navigation.isFocused();
      cancelAnimationFrame(frame);
      // Another listener may still prevent the press.
      frame = requestAnimationFrame(() => {
        const { key, index } = navigation.getState();
        if (wasShowing && !event.defaultPrevented && index > 0) {
          navigation.dispatch({ ...StackActions.popToTop(), target: key });
        }
      });
    });
    return () => {
      cancelAnimationFrame(frame);
      stop?.();
    };
  }, [navigation]);
}
