import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { getZidaruduTabSharedScreens } from "@quarvel/frame/navigation/shared-screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { type TabStackProps, tabTitle } from "@quarvel/frame/navigation/tab-stacks";
import { DevicesTabs } from "./tabs/DevicesTabs";

const Stack = createAppStackNavigator();

/** The devices tab. The pages that its rows open register themselves as shared screens. */
export default function DevicesTabLander({ getStackScreens }: TabStackProps) {
  return (
    <Stack.Navigator initialRouteName={SupportStackScreenName.DEVICES_MAIN}>
      <Stack.Screen
        name={SupportStackScreenName.DEVICES_MAIN}
        component={DevicesTabs}
        options={() => ({
          title: tabTitle("Devices"),
          headerShown: true,
          headerBackButtonShown: false,
          headerButtonsOptions: { settings: { hideButton: true } },
        })}
      />
      {getStackScreens?.(Stack)}
      {getZidaruduTabSharedScreens(Stack)}
    </Stack.Navigator>
  );
}
