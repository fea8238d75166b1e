/*
 * Sets up the stack of the home tab, with HomeTab as its first screen. Further screens come from
 * getStackScreens, which receives this Stack so that they belong to the same navigator; without it
 * HomeTab is alone.
 */
import { AccountOverviewRoute } from "@quarvel/frame/navigation/screen-names";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import type { TabStackProps } from "@quarvel/frame/navigation/tab-stacks";
import { HomeTab } from "./HomeTab";

const Stack = createAppStackNavigator();

/** The home tab of the older tab sets. */
export default function HomeTabStackScreen({ getStackScreens }: TabStackProps) {
  return (
    <Stack.Navigator initialRouteName={AccountOverviewRoute.MainFeed}>
      <Stack.Screen name={AccountOverviewRoute.MainFeed} component={HomeTab} />
      {getStackScreens?.(Stack)}
    </Stack.Navigator>
  );
}
