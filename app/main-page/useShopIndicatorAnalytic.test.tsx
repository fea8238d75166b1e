/*
 * Runs the hook inside nested navigators and checks when it sends the badge's impression. The shop
 * tab holds a navigator of its own, so the customer can be on a route below the shop and still
 * count as being in it.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { createRootNavigationProxy, navigation, rootNavigationRef } from "@quarvel/frame/navigation/root";
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { CommonActions, NavigationContainer } from "@react-navigation/native";
import type { ReactNode } from "react";
import { expect, it, vi } from "vitest";
import { renderHook } from "vitest-browser-react";
import { useShopIndicatorAnalytic } from "./useShopIndicatorAnalytic";

const Root = createBottomTabNavigator();
const Tabs = createBottomTabNavigator();
const Shop = createBottomTabNavigator();
const Empty = () => null;
const ShopStack = () => (
  <Shop.Navigator>
    <Shop.Screen name="ShopMakeoverLanding" component={Empty} />
    <Shop.Screen name="Phones" component={Empty} />
  </Shop.Navigator>
);

/**
 * The hook's component arrives as children and is drawn beside the tabs, inside the container
 * whose navigation it listens to.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <NavigationContainer ref={rootNavigationRef}>
    <Root.Navigator>
      <Root.Screen name="MainPage">
        {() => (
          <>
            {children}
            <Tabs.Navigator>
              <Tabs.Screen name="Home" component={Empty} />
              <Tabs.Screen name="ShopMakeover" component={ShopStack} />
            </Tabs.Navigator>
          </>
        )}
      </Root.Screen>
    </Root.Navigator>
  </NavigationContainer>
);

it("reports the shop's badge once, when the customer has left the shop", async () => {
  // The mocked return keeps the real sending from running, so only the calls are counted.
  const report = vi.spyOn(AnalyticsManager, "sendRNImpression").mockReturnValue();
  navigation.init(createRootNavigationProxy);
  const { act, rerender } = await renderHook(
    (tabBarBadge?: number) =>
      useShopIndicatorAnalytic([{ name: "ShopMakeover", component: ShopStack, options: { tabBarBadge } }]),
    { wrapper },
  );
  const open = (name: string) => act(() => rootNavigationRef.dispatch(CommonActions.navigate(name)));

  await open("ShopMakeover");
  await open("Phones");
  // Until now the badge was undefined and the hook stopped before adding its listener. From here
  // it is 1, but the customer is on Phones, within the shop, so nothing may be sent yet.
  await rerender(1);
  expect(report).not.toHaveBeenCalled();

  await open("Home");
  expect(report).toHaveBeenCalledOnce();
  // A second visit and departure meet the same conditions as the first; only the hook's memory of
  // having sent keeps the count at one.
  await open("ShopMakeover");
  await open("Home");
  expect(report).toHaveBeenCalledOnce();
});
