/*
 * Runs the scroll hook in a real browser with two long pages on a stack and a header outside of
 * the navigation. The header can learn of scrolling only through the shared offset, so its text
 * shows what each page has told it.
 */
import { useIsPageScrolled } from "@quarvel/core/utils/hooks";
import { createMadeUpStack, madeUpNavigation } from "@quarvel/frame/navigation/made-up";
import {
  createRootNavigationProxy,
  navigation,
  rootNavigation,
  rootNavigationRef,
} from "@quarvel/frame/navigation/root";
import { NavigationContainer } from "@react-navigation/native";
import { ScrollView, Text, View } from "react-native";
import { expect, it } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { useScrollUnderHeader } from "./useScrollUnderHeader";

const Stack = createMadeUpStack();

/**
 * 2000 high in a frame of 600, so that there is something to scroll.
 */
const LongPage = () => (
  <ScrollView testID="page" onScroll={useScrollUnderHeader()}>
    <View style={{ height: 2000 }} />
  </ScrollView>
);
const Header = () => <Text>{useIsPageScrolled() ? "Over a scrolled page" : "At the top"}</Text>;

it("the header stands out over a scrolled page, not over the next, and again after the way back", async () => {
  navigation.init(createRootNavigationProxy);
  await render(
    <View style={{ height: 600 }}>
      <Header />
      <NavigationContainer ref={rootNavigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animationEnabled: false }}>
          <Stack.Screen name="Bill" component={LongPage} />
          <Stack.Screen name="Terms" component={LongPage} />
        </Stack.Navigator>
      </NavigationContainer>
    </View>,
  );
  page.getByTestId("page").element().scrollTop = 300;
  await expect.element(page.getByText("Over a scrolled page")).toBeVisible();
  // Bill's blur sets the shared offset to 0, and Terms, never scrolled, adds none of its own.
  madeUpNavigation.navigate("Terms");
  await expect.element(page.getByText("At the top")).toBeVisible();
  // Bill has kept its 300 in a ref and tells it again on focus, with no new scroll event.
  rootNavigation.goBack();
  await expect.element(page.getByText("Over a scrolled page")).toBeVisible();
});
