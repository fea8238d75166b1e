import { useAppSelector } from "@quarvel/core/store";
import { triggerChatModal } from "@quarvel/features/chat/entry";
import { DomivoStack } from "@quarvel/features/home-network/names";
import { selectInternetAccount } from "@quarvel/features/support/state";
import { HeaderBackButton } from "@quarvel/frame/navigation/headers/app-header";
import { leaveFlow } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator, useBackGuard } from "@quarvel/frame/navigation/stack";
import { PopupModalProvider } from "@quarvel/ui/library/popup";
import { SpeedTest } from "./SpeedTest";
import { SpeedTestResults } from "./SpeedTestResults";
import { StartSpeedTest } from "./StartSpeedTest";

const Stack = createAppStackNavigator();

/** The support pages' speed test as a flow of its own. Its popups go with it, and it leads back to the chat that opened it. */
export default function SpeedTestScreen({ route, navigation }: ScreenProps<"SpeedTestScreen">) {
  const ownBan = useAppSelector(selectInternetAccount)?.ban;
  const params = { ban: route.params?.ban ?? ownBan, fromZelvo: route.params?.fromZelvo };
  const header: HeaderOptions = {
    title: "",
    headerShown: true,
    headerTransparent: true,
    headerRightShown: false,
    headerLeft: () => <HeaderBackButton labelVisible={false} onPress={leaveFlow} />,
  };
  // Also by the phone's own way back. One that closes beneath another page leads nowhere.
  useBackGuard(() => {
    if (params.fromZelvo && navigation.isFocused()) triggerChatModal();
    return true;
  });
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
