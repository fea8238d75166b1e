import { useAppSelector } from "@quarvel/core/store";
import { DomivoStack } from "@quarvel/features/home-network/names";
import { selectInternetAccount } from "@quarvel/features/support/state";
import { HeaderBackButton } from "@quarvel/frame/navigation/headers/app-header";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { PopupModalProvider } from "@quarvel/ui/library/popup";
import { leaveTest } from "./leaveTest";
import { SpeedTest } from "./SpeedTest";
import { SpeedTestResults } from "./SpeedTestResults";
import { StartSpeedTest } from "./StartSpeedTest";

const Stack = createAppStackNavigator();

/** The support pages' speed test as a flow of its own. Its popups go with it. */
export default function SpeedTestScreen({ route }: ScreenProps<"SpeedTestScreen">) {
  const ownBan = useAppSelector(selectInternetAccount)?.ban;
  const params = { ban: route.params?.ban ?? ownBan, fromZelvo: route.params?.fromZelvo };
  const header: HeaderOptions = {
    title: "",
    headerShown: true,
    headerTransparent: true,
    headerRightShown: false,
    headerLeft: () => <HeaderBackButton labelVisible={false} onPress={() => leaveTest(params)} />,
  };
  return (
    <PopupModalProvider>
      <Stack.Navigator screenOptions={header}>
        <Stack.Screen name={DomivoStack.START_SPEED_TEST} component={StartSpeedTest} initialParams={params} />
        <Stack.Screen name={DomivoStack.SPEED_TEST} component={SpeedTest} initialParams={params} />
        <Stack.Screen
          name={DomivoStack.SPEED_TEST_RESULTS}
          component={SpeedTestResults}
          initialParams={params}
        />
      </Stack.Navigator>
    </PopupModalProvider>
  );
}
