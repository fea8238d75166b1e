import {
  createScreenRegistry,
  type ScreenEntry,
  toScreenElements,
} from "@quarvel/frame/navigation/screen-registry";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator, type StackNavigationOptions } from "@react-navigation/stack";
import { type ComponentType, useEffect } from "react";
import type { NavigationRef } from "./rootNavigationRef";
import { useAppTheme } from "./useAppTheme";

export interface RootNavigatorProps {
  initialRouteName?: string;
  // biome-ignore lint/suspicious/noExplicitAny: the builder serves the screens of every navigator
  screenOptionsBuilder?: (args: { navigation: any; route: any }) => StackNavigationOptions;
  initialScreens?: ScreenEntry | ScreenEntry[];
}

export interface RootStackManager {
  addScreens(...screens: ScreenEntry[]): void;
  RootNavigator: ComponentType<RootNavigatorProps>;
}

export function createRootStackManager(ref: NavigationRef, defaultScreens: ScreenEntry[]): RootStackManager {
  const Stack = createStackNavigator();
  const screens = createScreenRegistry(defaultScreens);

  function RootNavigator({ initialRouteName, screenOptionsBuilder, initialScreens }: RootNavigatorProps) {
    const theme = useAppTheme();
    const entries = screens.use();

    useEffect(() => {
      if (initialScreens) screens.add(...[initialScreens].flat());
    }, [initialScreens]);

    return (
      <NavigationContainer ref={ref} theme={theme} navigationInChildEnabled>
        <Stack.Navigator initialRouteName={initialRouteName} screenOptions={screenOptionsBuilder}>
          {toScreenElements(Stack, entries)}
        </Stack.Navigator>
      </NavigationContainer>
    );
  }

  return { addScreens: screens.add, RootNavigator };
}
