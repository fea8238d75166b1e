/*
 * Joins a screen registry to the component that draws it. Both addScreens and the initialScreens
 * prop feed the same registry, and RootNavigator passes its entries and the ref on to RootStack,
 * whose code is fetched at the first render.
 */
import { createScreenRegistry, type ScreenEntry } from "@quarvel/frame/navigation/screen-registry";
import type { NavigationAction } from "@react-navigation/native";
import type { StackNavigationOptions } from "@react-navigation/stack";
import { type ComponentType, lazy, Suspense, useEffect } from "react";
import type { NavigationRef } from "./rootNavigationRef";

/**
 * Made once for the module: a lazy component created during render would be a new type each time
 * and lose the navigator's state.
 */
const RootStack = lazy(() => import("./RootStack"));

export interface RootNavigatorProps {
  initialRouteName?: string;
  // biome-ignore lint/suspicious/noExplicitAny: the builder serves the screens of every navigator
  screenOptionsBuilder?: (args: { navigation: any; route: any }) => StackNavigationOptions;
  initialScreens?: ScreenEntry | readonly ScreenEntry[];
  onUnhandledAction?: (action: NavigationAction) => void;
}

export interface RootStackManager {
  addScreens(...screens: ScreenEntry[]): void;
  RootNavigator: ComponentType<RootNavigatorProps>;
}

export function createRootStackManager(ref: NavigationRef, defaultScreens: ScreenEntry[]): RootStackManager {
  const screens = createScreenRegistry(defaultScreens);

  function RootNavigator({ initialScreens, ...props }: RootNavigatorProps) {
    const entries = screens.use();
    useEffect(() => {
      // One entry and a list both end up as a flat list. A later value adds to the earlier screens
      // and takes none away.
      if (initialScreens) screens.add(...[initialScreens].flat());
    }, [initialScreens]);

    return (
      <Suspense fallback={null}>
        <RootStack {...props} navigationRef={ref} screens={entries} />
      </Suspense>
    );
  }

  return { addScreens: screens.add, RootNavigator };
}
