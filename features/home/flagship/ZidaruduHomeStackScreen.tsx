/*
 * Builds the navigator of the home tab, with ZidaruduHome as its first screen. The screens from
 * getStackScreens, if the caller gives it, and the shared ones join the same Stack, so they open
 * within this tab.
 */
import { useNotificationQuestion } from "@quarvel/features/home/notification-question";
import { getZidaruduTabSharedScreens } from "@quarvel/frame/navigation/shared-screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import type { TabStackProps } from "@quarvel/frame/navigation/tab-stacks";
import { ZidaruduHomeStackScreenName } from "./names";
import { ZidaruduHome } from "./ZidaruduHome";
import { zidaruduHomeOptionsBuilder } from "./zidaruduHomeOptions";

/**
 * Made once for the module: a navigator made anew at a render would be another component type, and
 * React would drop the mounted screens with their state.
 */
const Stack = createAppStackNavigator();

/** The home tab of a signed-in customer. */
export default function ZidaruduHomeStackScreen({ getStackScreens }: TabStackProps) {
  useNotificationQuestion();
  return (
    <Stack.Navigator initialRouteName={ZidaruduHomeStackScreenName.ZIDARUDU_HOME}>
      <Stack.Screen
        name={ZidaruduHomeStackScreenName.ZIDARUDU_HOME}
        component={ZidaruduHome}
        options={zidaruduHomeOptionsBuilder}
        initialParams={{ addHeaderHeightPadding: true }}
      />
      {getStackScreens?.(Stack)}
      {getZidaruduTabSharedScreens(Stack)}
    </Stack.Navigator>
  );
}
