import { getZidaruduTabSharedScreens } from "@quarvel/frame/navigation/shared-screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import type { TabStackProps } from "@quarvel/frame/navigation/tab-stacks";
import { ProfilesPage } from "./tabs/DevicesTabs";
import { title } from "./titles";

const Stack = createAppStackNavigator();

/** The profiles tab of the navigation package. */
export default function ProfilesTabLander({ getStackScreens }: TabStackProps) {
  return (
    <Stack.Navigator>
      <Stack.Screen
        name="ProfilesLander"
        component={ProfilesPage}
        options={{ title: title("devicesTitles.profiles"), headerShown: true, headerBackButtonShown: false }}
      />
      {getStackScreens?.(Stack)}
      {getZidaruduTabSharedScreens(Stack)}
    </Stack.Navigator>
  );
}
