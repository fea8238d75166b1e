import { NavigationContext } from "@react-navigation/native";
import { useContext, useRef } from "react";
import { getActiveRoutePath } from "./activeRoute";

/** For a screen: tells which screen is showing innermost, below the navigator that the screen belongs to. */
export function useActiveRouteUtils() {
  const navigation = useContext(NavigationContext);
  const latest = useRef(navigation);
  latest.current = navigation;
  const utils = useRef({
    getActualRouteName: (): string | undefined => getActiveRoutePath(latest.current?.getState()).at(-1),
  });
  return utils.current;
}
