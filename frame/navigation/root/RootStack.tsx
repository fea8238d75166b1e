/*
 * Draws the root of the app's navigation: one container with one stack in it, whose screens come
 * from the given entries. The container fills `navigationRef`, through which code outside the
 * components navigates. Every screen is wrapped by `pageLayout`.
 */
import { pageLayout } from "@quarvel/frame/navigation/page-layout";
import { type ScreenEntry, toScreenElements } from "@quarvel/frame/navigation/screen-registry";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import type { NavigationRef } from "./rootNavigationRef";
import type { RootNavigatorProps } from "./rootStackManager";
import { useAppTheme } from "./useAppTheme";
import { useBackClickAnalytics } from "./useBackClickAnalytics";

/**
 * Made once, outside the component: a new stack at each drawing would be another component type,
 * and all open screens would be lost.
 */
const Stack = createStackNavigator();

/**
 * The screens to draw come in `screens`, so `initialScreens` is not taken here.
 */
interface RootStackProps extends Omit<RootNavigatorProps, "initialScreens"> {
  navigationRef: NavigationRef;
  screens: readonly ScreenEntry[];
}

export default function RootStack({
  navigationRef,
  screens,
  initialRouteName,
  screenOptionsBuilder,
  onUnhandledAction,
}: RootStackProps) {
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={useAppTheme()}
      onUnhandledAction={onUnhandledAction}
      navigationInChildEnabled
    >
      <Stack.Navigator
        initialRouteName={initialRouteName}
        screenOptions={screenOptionsBuilder}
        screenLayout={pageLayout}
        screenListeners={useBackClickAnalytics()}
      >
        {toScreenElements(Stack, screens)}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
