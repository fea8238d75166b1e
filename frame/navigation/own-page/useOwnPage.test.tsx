/*
 * Checks the controls that `useOwnPage` gives a page, in real nested stacks: a flow of two steps
 * inside an outer stack, and a page that can lie over it. Each drawn page puts its controls into a
 * shared record under its route name. `openPages` opens the pages in order, and the tests then
 * call the controls of a page that may no longer be in front.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  useRoute,
} from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { View } from "react-native";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { useOwnPage } from ".";

const pages: Record<string, ReturnType<typeof useOwnPage>> = {};
function Page() {
  pages[useRoute().name] = useOwnPage();
  return null;
}

const Outer = createStackNavigator<ParamListBase>();
const Inner = createStackNavigator<ParamListBase>();
const Flow = () => (
  <Inner.Navigator>
    <Inner.Screen name="First" component={Page} />
    <Inner.Screen name="Second" component={Page} />
  </Inner.Navigator>
);

async function openPages(...names: string[]) {
  const navigation = createNavigationContainerRef<ParamListBase>();
  await render(
    <View style={{ height: 600 }}>
      <NavigationContainer ref={navigation}>
        <Outer.Navigator>
          <Outer.Screen name="Home" component={Page} />
          <Outer.Screen name="Flow" component={Flow} />
          <Outer.Screen name="Bill" component={Page} />
        </Outer.Navigator>
      </NavigationContainer>
    </View>,
  );
  for (const name of names) {
    // The second step is known to the inner stack alone, so it is reached through the flow.
    if (name === "Second") navigation.navigate("Flow", { screen: name });
    else navigation.navigate(name);
    // The flow has no controls of its own: its first step stands for it.
    await vi.waitFor(() => expect(pages[name === "Flow" ? "First" : name]).toBeDefined());
  }
  // Only the outer stack's routes, so a closed step does not show here while its flow stays.
  return { navigation, names: () => navigation.getRootState()?.routes.map((route) => route.name) };
}

// In the second case the page is the first of its flow, so the flow goes from beneath: Home, Flow,
// Bill becomes Home, Bill. In the third, the second call no longer finds its page among the routes
// and must not take the flow along.
it.each([
  { when: "it is in front", open: ["Bill"], page: "Bill", isInFront: true, left: ["Home"] },
  { when: "another page lies over its flow", open: ["Flow", "Bill"], page: "First", left: ["Home", "Bill"] },
  {
    when: "it is told to twice",
    open: ["Flow", "Second"],
    page: "Second",
    isInFront: true,
    times: 2,
    left: ["Home", "Flow"],
  },
])("a page closes itself alone when $when", async ({ open, page, isInFront = false, times = 1, left }) => {
  const { names } = await openPages(...open);
  const go = vi.fn();
  expect(pages[page]?.goOn(go)).toBe(isInFront);
  expect(go).toHaveBeenCalledTimes(isInFront ? 1 : 0);
  for (let time = 0; time < times; time += 1) {
    pages[page]?.close();
    await vi.waitFor(() => expect(names()).toEqual(left));
  }
});

it("any step closes its whole flow, and no page that lies over it", async () => {
  const { names } = await openPages("Flow", "Second", "Bill");
  pages.Second?.closeFlow();
  await vi.waitFor(() => expect(names()).toEqual(["Home", "Bill"]));
});

it("the next step waits until the page is seen again, and is taken once", async () => {
  const { navigation } = await openPages("Flow", "Bill");
  const steps: string[] = [];
  pages.First?.goOnInFront(() => steps.push("first answer"));
  // Takes the first one's focus listener away, so that answer never runs.
  pages.First?.goOnInFront(() => steps.push("second answer"));
  expect(steps).toEqual([]);

  navigation.goBack();
  await vi.waitFor(() => expect(steps).toEqual(["second answer"]));
  pages.First?.goOnInFront(() => steps.push("at once"));
  expect(steps).toEqual(["second answer", "at once"]);

  // The entry of the closed page would else end the wait below before the new one is drawn.
  delete pages.Bill;
  navigation.navigate("Bill");
  await vi.waitFor(() => expect(pages.Bill).toBeDefined());
  pages.First?.goOnInFront(() => steps.push("next visit"));
  navigation.goBack();
  await vi.waitFor(() => expect(steps).toEqual(["second answer", "at once", "next visit"]));
});
