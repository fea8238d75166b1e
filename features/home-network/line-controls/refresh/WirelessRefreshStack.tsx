import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { PopupModalProvider } from "@quarvel/ui/library/popup";
import { WirelessRefreshStackScreenName as Screens } from "../names";
import { WirelessRefreshProcess, WirelessRefreshResult, WirelessRefreshStart } from "./steps";

const Stack = createAppStackNavigator();

/** Each step takes the place of the one before, so that going back from any of them leaves the flow. */
export default function WirelessRefreshStack() {
  return (
    <PopupModalProvider>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={Screens.START_WIRELESS_REFRESH} component={WirelessRefreshStart} />
        <Stack.Screen name={Screens.WIRELESS_REFRESH} component={WirelessRefreshProcess} />
        <Stack.Screen name={Screens.WIRELESS_REFRESH_RESULT} component={WirelessRefreshResult} />
      </Stack.Navigator>
    </PopupModalProvider>
  );
}
