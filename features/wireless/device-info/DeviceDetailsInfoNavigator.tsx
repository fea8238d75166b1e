/*
 * Holds the two screens of the device details modal, the details and the full specifications, in a
 * stack of their own. Shared header options apply to both; the first screen replaces the back
 * button with one that closes the modal, while the second keeps it to return to the details.
 * Titles and analytics data come from the shared device-info state.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { DeviceDetailsInfoStackScreenName } from "@quarvel/features/wireless/names";
import { flatBackground, HeaderCloseButton } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { useColors } from "@quarvel/ui/theme";
import { DeviceDetailsInfo } from "./DeviceDetailsInfo";
import { Specs } from "./Specs";
import { useDeviceDetailsInfo } from "./state";

const Stack = createAppStackNavigator();

const { DEVICE_DETAILS_INFO, DEVICE_DETAILS_INFO_SPECS } = DeviceDetailsInfoStackScreenName;

/**
 * The two backgrounds differ in the bottom border: the specifications header has the line, the
 * details header doesn't. Both are made once, outside the component, so renders reuse them.
 */
const DeviceDetailsInfoHeaderBackground = flatBackground("FLOATING_CARD", {
  elevation: 0,
  borderBottomWidth: 1,
});
const DeviceDetailsInfoHeaderBackgroundNoBorder = flatBackground("FLOATING_CARD", {
  elevation: 0,
  borderBottomWidth: 0,
});

const HEADER: HeaderOptions = {
  headerShown: true,
  headerRightShown: false,
  headerTitleAllowFontScaling: false,
  headerBackButtonOptions: { labelVisible: false },
};

export default function DeviceDetailsInfoNavigator() {
  const { label, analytics } = useDeviceDetailsInfo();
  const { FLOATING_CARD } = useColors();

  // Goes back through the root navigation, not this inner stack, and so leaves the modal as a
  // whole.
  function close() {
    const { closeDeviceDetailsModalLinkClick: click, aalNativePdpPageLoadAnalytics: pageBeneath } =
      analytics ?? {};
    rootNavigation.goBack({ linkClickData: click });
    // Leaving the modal brings the page beneath into view again, so its page load is reported
    // after the step back, if the state holds data for it.
    if (pageBeneath) AnalyticsManager.sendRNPageLoad(pageBeneath, false);
  }

  return (
    <Stack.Navigator
      initialRouteName={DEVICE_DETAILS_INFO}
      screenOptions={{ ...HEADER, cardStyle: { backgroundColor: FLOATING_CARD } }}
    >
      <Stack.Screen
        name={DEVICE_DETAILS_INFO}
        component={DeviceDetailsInfo}
        options={{
          title: label("detailsHeader"),
          headerLeft: () => <HeaderCloseButton onPress={close} />,
          headerBackground: DeviceDetailsInfoHeaderBackgroundNoBorder,
        }}
      />
      <Stack.Screen
        name={DEVICE_DETAILS_INFO_SPECS}
        component={Specs}
        options={{
          title: label("specificationsHeader"),
          headerBackground: DeviceDetailsInfoHeaderBackground,
        }}
      />
    </Stack.Navigator>
  );
}
