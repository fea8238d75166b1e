import { NavigationContext } from "@react-navigation/native";
import { useCallback, useContext, useSyncExternalStore } from "react";
import { isTabOfPage, type PageName } from "./popups";

type Navigation = NonNullable<React.ContextType<typeof NavigationContext>>;

function isOnTabOf(page: PageName, navigation: Navigation | undefined): boolean {
  if (!navigation) return false;
  const { routes, index } = navigation.getState() ?? { routes: [], index: 0 };
  const name = routes[index]?.name;
  return (name !== undefined && isTabOfPage(name, page)) || isOnTabOf(page, navigation.getParent());
}

/** Headers of tabs in the background stay drawn; a popup belongs to the one that the customer sees. */
export function useIsPageInView(page: PageName): boolean {
  const navigation = useContext(NavigationContext);

  const subscribe = useCallback(
    (onChange: () => void) => {
      const ends = [navigation?.addListener("focus", onChange), navigation?.addListener("blur", onChange)];
      return () => {
        for (const end of ends) end?.();
      };
    },
    [navigation],
  );
  const read = () => !navigation || (navigation.isFocused() && isOnTabOf(page, navigation));

  return useSyncExternalStore(subscribe, read, read);
}
