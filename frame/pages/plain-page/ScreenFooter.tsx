import { keepClearOfToasts } from "@quarvel/ui/library/toast-place";
import { NavigationContext } from "@react-navigation/native";
import { useCallback, useContext, useEffect, useRef, useSyncExternalStore } from "react";
import { View, type ViewProps } from "react-native";

/** The buttons that a screen keeps at its lower edge. Toasts appear above them. */
export function ScreenFooter(props: ViewProps) {
  const footer = useRef<View>(null);
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront && footer.current) return keepClearOfToasts(footer.current);
  }, [isInFront]);
  return <View ref={footer} {...props} />;
}

/** Also for what stands outside of navigation. */
function useIsInFront(): boolean {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (tell: () => void) => {
      const stops = [navigation?.addListener("focus", tell), navigation?.addListener("blur", tell)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
