/*
 * Draws a small app for the browser's tests: a stack of two screens, Home and the real AppBrowser,
 * on the app's own store and navigation ref. The navigation is set up before the render, and
 * renderApp settles only once Home is visible, so that a test can navigate at once. Screens change
 * without animation.
 */
import { appConfig } from "@quarvel/core/config";
import { store } from "@quarvel/core/store";
import { createRootNavigationProxy, navigation, rootNavigationRef } from "@quarvel/frame/navigation/root";
import { WEB_VIEW_SCREEN_NAME } from "@quarvel/frame/web/web-navigation";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { Text, View } from "react-native";
import { Provider } from "react-redux";
import { expect } from "vitest";
import { render } from "vitest-browser-react";
import { AppBrowser } from "..";

const Stack = createStackNavigator();
const Home = () => <Text>Home</Text>;
/**
 * A path without the origin; a test that compares whole addresses puts location.origin before it.
 */
export const PAGE = "/frame/web/browser/testing/page.html";

/** A home from which pages open in the browser. */
export async function renderApp() {
  appConfig.mainScreenPresentedAfterLaunch = true;
  navigation.init(createRootNavigationProxy);
  const screen = await render(
    <Provider store={store}>
      <View style={{ height: 800 }}>
        <NavigationContainer ref={rootNavigationRef}>
          <Stack.Navigator screenOptions={{ headerShown: false, animation: "none" }}>
            <Stack.Screen name="Home" component={Home} />
            <Stack.Screen name={WEB_VIEW_SCREEN_NAME} component={AppBrowser as never} />
          </Stack.Navigator>
        </NavigationContainer>
      </View>
    </Provider>,
  );
  await expect.element(screen.getByText("Home")).toBeVisible();
  return screen;
}
