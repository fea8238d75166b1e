import { type Navigation, useReadAtFocus } from "@quarvel/core/utils/hooks";
import { isTabOfPage, type PageName } from "./popups";

function isOnTabOf(page: PageName, navigation: Navigation | undefined): boolean {
  if (!navigation) return false;
  const { routes, index } = navigation.getState() ?? { routes: [], index: 0 };
  const name = routes[index]?.name;
  return (name !== undefined && isTabOfPage(name, page)) || isOnTabOf(page, navigation.getParent());
}

/** Headers of tabs in the background stay drawn; a popup belongs to the one that the customer sees. */
export const useIsPageInView = (page: PageName): boolean =>
  useReadAtFocus((navigation) => !navigation || (navigation.isFocused() && isOnTabOf(page, navigation)));
