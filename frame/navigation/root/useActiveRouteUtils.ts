import { NavigationContext } from "@react-navigation/native";
import { useContext, useRef } from "react";
import { getActiveRoutePath } from "./activeRoute";

/** For a screen: tells which screen is showing innermost, below the navigator that the screen belongs to. */
export function useActiveRouteUtils() {
  const navigation = useContext(NavigationContext);
  const latest = useRef(navigation);
  latest.current = navigation;
  const getPath = () => getActiveRoutePath(latest.current?.getState());
  const utils = useRef({
    getActualRouteName: (): string | undefined => getPath().at(-1),
    /** Also for a tab or a flow, while one of its screens is showing. */
    isRouteActive: (name: string): boolean => getPath().includes(name),
  });
  return utils.current;
}
