/*
 * Mounts a stack of two screens inside the toast provider and compares a toast's lower edge with
 * the top of a footer button. The toast goes up while the page with the footer is in front, and is
 * measured again once a page without one covers it.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { showToast, ToastMessageProvider } from "@quarvel/ui/library/toast";
import { createNavigationContainerRef, NavigationContainer, StackActions } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { Page } from "./Page";

const Stack = createStackNavigator();
const buttons = (
  <>
    <Button label="Save" />
    <Button label="Delete" />
  </>
);
const Editor = () => <Page footer={buttons}>{null}</Page>;
const Next = () => <Page>{null}</Page>;

it("leaves a page's buttons free of toasts, for as long as the page is in front", async () => {
  const navigation = createNavigationContainerRef();
  const screen = await render(
    <SafeAreaProvider style={{ height: window.innerHeight }}>
      <ToastMessageProvider>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="Editor" component={Editor} />
            <Stack.Screen name="Next" component={Next} />
          </Stack.Navigator>
        </NavigationContainer>
      </ToastMessageProvider>
    </SafeAreaProvider>,
  );
  // Measured once, before the toast and the push, so that both comparisons use the same number.
  const save = screen.getByRole("button", { name: "Save" }).element().getBoundingClientRect();
  showToast({ title: "Enter a name", toastCustomTimeout: 60 });
  // Both polls below look up this one toast, so it has to stay up until the second has passed.
  const toast = screen.getByText("Enter a name");
  const lowerEdge = () => toast.element().getBoundingClientRect().bottom;
  await expect.poll(lowerEdge).toBeLessThan(save.top);
  navigation.dispatch(StackActions.push("Next"));
  // Editor stays mounted beneath Next, so it is the loss of focus, not an unmount, that has to
  // give the space back.
  await expect.poll(lowerEdge).toBeGreaterThan(save.top);
});
