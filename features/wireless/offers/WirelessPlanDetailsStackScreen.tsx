/*
 * Builds the stack that holds the plan page, the device page and the offers page. `screen` in the
 * route's parameters picks the page at the bottom of the stack; without it React Navigation starts
 * with the first one declared, the plan page.
 */
import { WirelessDevicePlanDetailsScreens } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { WirelessDeviceDetails, WirelessPlanDetails } from "./hubPages";
import { InstallmentsAndUpgradeDetailsScreens } from "./names";
import { TrevantOffers } from "./TrevantOffers";

const { WIRELESS_PLAN_DETAILS_PAGE, WIRELESS_DEVICE_DETAILS_PAGE } = WirelessDevicePlanDetailsScreens;
/**
 * Created once, outside the component: a navigator made during render would be a new component
 * type each time, and its screens would be remounted and lose their state.
 */
const Stack = createAppStackNavigator();

export default function WirelessPlanDetailsStackScreen({ route }: ScreenProps<"wirelessPlanDetailsStack">) {
  return (
    // It begins with the page that was asked for: a plan page beneath it would have no line.
    <Stack.Navigator initialRouteName={route.params?.screen}>
      <Stack.Screen name={WIRELESS_PLAN_DETAILS_PAGE} component={WirelessPlanDetails} />
      <Stack.Screen name={WIRELESS_DEVICE_DETAILS_PAGE} component={WirelessDeviceDetails} />
      <Stack.Screen
        name={InstallmentsAndUpgradeDetailsScreens.DEVICE_TREVANT_OFFERS}
        component={TrevantOffers}
      />
    </Stack.Navigator>
  );
}
