/*
 * Draws the bottom tabs from the list that useTabScreensProps returns. The same list goes to the
 * shop indicator's analytics and to the hook that deals with the tabs' code ahead of time, so a
 * tab added there reaches all three. The remaining hooks supply the navigator's props and keep the
 * header height and the navigation reset going while the tabs are mounted.
 */
import { WAY_FINDER_TAB_NAVIGATOR_ID } from "@quarvel/frame/navigation/ids";
import { pageLayout } from "@quarvel/frame/navigation/page-layout";
import { NavigationTabs } from "@quarvel/frame/navigation/screen-names";
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { useCodeAhead } from "./useCodeAhead";
import { useResetNavigation } from "./useResetNavigation";
import { useShopIndicatorAnalytic } from "./useShopIndicatorAnalytic";
import { useTabNavigatorProps } from "./useTabNavigatorProps";
import { useTabScreensProps } from "./useTabScreensProps";
import { useUpdateHeaderHeight } from "./useUpdateHeaderHeight";

/**
 * Outside the component, so that a render does not make a new navigator and lose the open tabs.
 */
const Tab = createBottomTabNavigator();

/**
 * Set after a tab's own options, so it replaces any tabBarStyle that they bring.
 */
const TAB_BAR_STYLE = { margin: 0, padding: 0 };

export function MainPageTabsScreen() {
  // The function from here goes into the navigator's props below, so this hook has to come first.
  const [pauseResetNavigation] = useResetNavigation();
  useUpdateHeaderHeight();
  const tabs = useTabScreensProps();
  const navigatorProps = useTabNavigatorProps(pauseResetNavigation);
  useShopIndicatorAnalytic(tabs);
  useCodeAhead(tabs);

  // navigatorProps is spread last and so wins over the id, the first tab, the back behaviour and
  // the layout set before it. Tab names must be unique, since they serve as keys and the navigator
  // refuses two screens of one name. A badge of 0 becomes undefined and disappears, while 1 stays
  // 1.
  return (
    <Tab.Navigator
      id={WAY_FINDER_TAB_NAVIGATOR_ID as never}
      initialRouteName={NavigationTabs.HOME}
      // Home is not the first tab in every set: Android's back button leads there, and from there out of the app.
      backBehavior="initialRoute"
      screenLayout={pageLayout}
      {...navigatorProps}
    >
      {tabs.map(({ options, ...tab }) => (
        <Tab.Screen
          key={tab.name}
          {...tab}
          // The standard tab bar would show a 0 too.
          options={{
            ...options,
            ...(options?.tabBarBadge === 0 && { tabBarBadge: undefined }),
            tabBarStyle: TAB_BAR_STYLE,
          }}
        />
      ))}
    </Tab.Navigator>
  );
}
