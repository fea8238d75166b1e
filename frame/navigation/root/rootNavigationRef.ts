import { createNavigationContainerRef, type NavigationContainerRef } from "@react-navigation/native";
import type { RouteParams } from "./types";

export type Navigator = NavigationContainerRef<Record<string, RouteParams | undefined>>;

export const getNavigationRef = () => createNavigationContainerRef<Record<string, RouteParams | undefined>>();

export type NavigationRef = ReturnType<typeof getNavigationRef>;

/** The container that the app's layout draws. */
export const rootNavigationRef = getNavigationRef();

/** The route that a feature's page-load check saw last. */
export const routeNameRef: { current: string | null } = { current: null };

export function getActiveNavigator(ref: NavigationRef): Navigator | undefined {
  return (ref.isReady() && ref.current) || undefined;
}

export const getNavigator = () => getActiveNavigator(rootNavigationRef);
