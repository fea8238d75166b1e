/*
 * Sets up the navigation container and chooses what stands directly in it. With the global header,
 * the root stack becomes the one screen of an outer stack; without it, the root stack is rendered
 * by itself. The container fills rootNavigationRef, through which code outside the components can
 * navigate, and passes actions that no navigator takes to onUnhandledNavigation.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { screenOptionsBuilder } from "@quarvel/frame/navigation/headers/builders";
import { rootNavigationRef, useAppTheme } from "@quarvel/frame/navigation/root";
import { LinkingHelper, linkingConfig } from "@quarvel/frame/navigation/stack";
import { onUnhandledNavigation } from "@quarvel/frame/navigation/url-handler";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { useState } from "react";
import { RootStackManager } from "./RootStackManager";
import { useNavigationDevtools } from "./useNavigationDevtools";

/**
 * Created outside the component, since a stack made during a render would be a new component type
 * each time and lose its pages.
 */
const Stack = createStackNavigator();

/** The navigation container of the app's root stack. */
export function DefaultSetupMain() {
  const theme = useAppTheme();
  useNavigationDevtools(rootNavigationRef);
  // Chosen once: another navigator would throw all open pages away, with what was typed there.
  const [hasGlobalHeader] = useState(() =>
    featureFlagsManager.getFeatureFlag("SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER"),
  );

  // In a browser the tab is named after the page's title option; a missing or blank title such as
  // "  " gives "myQuarvel". In the outer stack, headerShown comes after the builder's options and
  // so overrules them: the inner stack draws the headers. navigationInChildEnabled lets navigate
  // also reach a screen inside a nested navigator that is already mounted.
  return (
    <NavigationContainer
      linking={linkingConfig}
      ref={rootNavigationRef}
      theme={theme}
      documentTitle={{ formatter: (options) => options?.title?.trim() || "myQuarvel" }}
      onUnhandledAction={onUnhandledNavigation}
      navigationInChildEnabled
    >
      {hasGlobalHeader ? (
        <Stack.Navigator
          screenOptions={(screen) => ({
            ...screenOptionsBuilder(screen),
            headerShown: false,
            headerTransparent: false,
          })}
        >
          <Stack.Screen
            name="Root"
            component={RootStackManager}
            initialParams={{ zidaruduHomeEnabled: true }}
          />
        </Stack.Navigator>
      ) : (
        <RootStackManager zidaruduHomeEnabled={false} />
      )}
      <LinkingHelper />
    </NavigationContainer>
  );
}
