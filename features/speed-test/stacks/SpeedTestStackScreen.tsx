/*
 * Hosts the lander, result and history screens in one nested navigator that serves both the
 * internet and the wireless test. The ban is resolved once and seeds all three screens, while the
 * card and history data queried here goes to the header builder.
 */
import { useAppSelector } from "@quarvel/core/store";
import { SpeedTestHistoryScreen } from "@quarvel/features/speed-test/history";
import { SpeedTestLander } from "@quarvel/features/speed-test/lander";
import { SpeedTestStackScreenName } from "@quarvel/features/speed-test/names";
import { SpeedTestResultScreen } from "@quarvel/features/speed-test/results";
import {
  selectSpeedTestHistoryLabels,
  useInternetSpeedTestCardAndHistoryQuery,
  useTestedBan,
  useWlsSpeedTestCardAndHistoryQuery,
} from "@quarvel/features/speed-test/state";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { speedTestOptionsBuilder } from "./headers";

const Stack = createAppStackNavigator();

const { SPEED_TEST_HISTORY, SPEED_TEST_LANDER, SPEED_TEST_RESULT } = SpeedTestStackScreenName;

export function SpeedTestStackScreen({ route, navigation }: ScreenProps<"speedTestStackScreen">) {
  const { isWireless, phoneNumber, backNavigationScreen, skipDeviceHistoryCall, fromQSTWidget } =
    route.params ?? {};
  const ban = useTestedBan(route.params);
  // React Navigation lays a screen's own params over these, so a call that sends only goTap still
  // leaves the lander its ban and isWireless.
  const initialParams = {
    ban,
    isWireless,
    phoneNumber,
    backNavigationScreen,
    skipDeviceHistoryCall,
    fromQSTWidget,
  };

  const { speedTestTitle: title } = useAppSelector(selectSpeedTestHistoryLabels);
  // Hooks may not be called conditionally, so both queries stand here and skip lets at most one
  // run. With a ban and isWireless undefined, this one runs and the wireless one is skipped;
  // without a ban neither runs.
  const internet = useInternetSpeedTestCardAndHistoryQuery(ban, { skip: !ban || isWireless });
  const wireless = useWlsSpeedTestCardAndHistoryQuery(ban, { skip: !ban || !isWireless });
  const cardAndHistory = (isWireless ? wireless : internet).currentData;
  // The header's arrow has reported itself, and going back would be reported again.
  const closeStack = () => navigation.pop();

  // When the key changes, React mounts a new navigator: it starts at the lander again and takes
  // the initial params of the other test.
  return (
    <Stack.Navigator
      // A link may ask for the other test while this one is open.
      key={isWireless ? "wireless" : "internet"}
      initialRouteName={SPEED_TEST_LANDER}
      screenOptions={(screen) =>
        speedTestOptionsBuilder({ route: screen.route, title, cardAndHistory, closeStack })
      }
    >
      <Stack.Screen name={SPEED_TEST_LANDER} component={SpeedTestLander} initialParams={initialParams} />
      <Stack.Screen
        name={SPEED_TEST_RESULT}
        component={SpeedTestResultScreen}
        initialParams={initialParams}
      />
      <Stack.Screen
        name={SPEED_TEST_HISTORY}
        component={SpeedTestHistoryScreen}
        initialParams={initialParams}
      />
    </Stack.Navigator>
  );
}
