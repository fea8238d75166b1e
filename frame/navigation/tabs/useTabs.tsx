import { type ScreenEntry, toScreenElements } from "@quarvel/frame/navigation/screen-registry";
import { createStackNavigator } from "@react-navigation/stack";
import { type ComponentType, type ReactElement, useRef } from "react";
import { TabScreenName } from "./tabScreenName";
import type { TabInfo } from "./tabsManager";

interface TabsOfLibrary {
  // biome-ignore lint/suspicious/noExplicitAny: the library types a navigator's screens by its parameter list
  Screen: (props: any) => ReactElement | null;
}

/** One screen for each tab that has any, holding a stack of them. */
export function useTabs(Tab: TabsOfLibrary, tabs: TabInfo): ReactElement[] {
  const stacks = useRef(new Map<string, ComponentType<{ screens: ScreenEntry[] }>>());

  return Object.values(TabScreenName).flatMap((tab) => {
    const screens = tabs[tab]?.screens ?? [];
    if (!screens.length) return [];
    const TabStack = stacks.current.get(tab) ?? createTabStack();
    stacks.current.set(tab, TabStack);
    return (
      <Tab.Screen key={tab} name={tab}>
        {() => <TabStack screens={screens} />}
      </Tab.Screen>
    );
  });
}

function createTabStack() {
  const Stack = createStackNavigator();
  return function TabStack({ screens }: { screens: ScreenEntry[] }) {
    return <Stack.Navigator>{toScreenElements(Stack, screens)}</Stack.Navigator>;
  };
}
