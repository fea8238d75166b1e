/*
 * Turns a `TabInfo` into a tab navigator with a stack navigator inside each tab. The order of the
 * tabs comes from `TabScreenName`, not from the keys of the given object, and the options builder
 * takes the icons from that same object.
 */
import { WAY_FINDER_TAB_NAVIGATOR_ID } from "@quarvel/frame/navigation/ids";
import { pageLayout } from "@quarvel/frame/navigation/page-layout";
import { type ScreenEntry, toScreenElements } from "@quarvel/frame/navigation/screen-registry";
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { createStackNavigator } from "@react-navigation/stack";
import { TabScreenName } from "./tabScreenName";
import { tabsScreenOptionsBuilder } from "./tabsScreenOptionsBuilder";
import type { TabInfo } from "./types";

/**
 * Created once for the module: made during a render, they would be new component types each time
 * and lose their navigation state.
 */
const Tab = createBottomTabNavigator();
const Stack = createStackNavigator();

/** Bottom tabs, each with a stack of its screens. A tab without screens is left out. */
export default function Tabs({ tabs }: { tabs: TabInfo }) {
  const shown = Object.values(TabScreenName).flatMap((name) => {
    const screens = tabs[name]?.screens ?? [];
    return screens.length ? { name, screens } : [];
  });
  // A navigator without any screen throws, so nothing is drawn until the first one has been added.
  if (!shown.length) return null;

  return (
    <Tab.Navigator
      id={WAY_FINDER_TAB_NAVIGATOR_ID as never}
      screenOptions={tabsScreenOptionsBuilder(tabs)}
      screenLayout={pageLayout}
    >
      {shown.map(({ name, screens }) => (
        <Tab.Screen key={name} name={name}>
          {() => <TabStack screens={screens} />}
        </Tab.Screen>
      ))}
    </Tab.Navigator>
  );
}

const TabStack = ({ screens }: { screens: ScreenEntry[] }) => (
  <Stack.Navigator>{toScreenElements(Stack, screens)}</Stack.Navigator>
);
