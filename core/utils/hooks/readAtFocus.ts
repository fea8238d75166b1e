import { NavigationContext } from "@react-navigation/native";
import { useCallback, useContext, useSyncExternalStore } from "react";

export type Navigation = NonNullable<React.ContextType<typeof NavigationContext>>;

/** What `read` answers, asked again when the screen comes to the front or leaves it. Works outside of navigation, too. */
export function useReadAtFocus<Value>(read: (navigation: Navigation | undefined) => Value): Value {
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
  const readNow = () => read(navigation);
  return useSyncExternalStore(subscribe, readNow, readNow);
}
