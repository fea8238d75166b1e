import { createNavigationContainerRef, type NavigationContainerRef } from "@react-navigation/native";
import type { RouteParams } from "./types";

export type Navigator = NavigationContainerRef<Record<string, RouteParams | undefined>>;

/** The container that the app's layout draws. Only one of the two kinds is ever there. */
export const rootNavigationRef = createNavigationContainerRef<Record<string, RouteParams | undefined>>();

export type NavigationRef = typeof rootNavigationRef;

/** The route that a feature's page-load check saw last. */
export const routeNameRef: { current: string | null } = { current: null };

export const getNavigator = (): Navigator | undefined =>
  (rootNavigationRef.isReady() && rootNavigationRef.current) || undefined;
