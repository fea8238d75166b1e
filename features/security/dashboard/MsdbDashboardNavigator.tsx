/*
 * Sets up the dashboard's own stack, which starts at the overview and leads on to the score and to
 * a single phone's details.
 */
import {
  MobileSecurityDeviceDetails,
  MsdbSecuritySectionPage,
} from "@quarvel/features/security/device-details";
import { MsdbStackScreenName as Names } from "@quarvel/features/security/names";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { MobileSecurityOverview } from "./MobileSecurityOverview";

/**
 * Created once, outside the component: a stack created while rendering would be a new component
 * type each time and would remount its screens.
 */
const Stack = createAppStackNavigator();

/** Each screen brings its own header, which moves with it. */
export default function MsdbDashboardNavigator() {
  return (
    <Stack.Navigator initialRouteName={Names.MSDB_OVERVIEW}>
      <Stack.Screen name={Names.MSDB_OVERVIEW} component={MobileSecurityOverview} />
      <Stack.Screen name={Names.MSDB_SCORE} component={MsdbSecuritySectionPage} />
      <Stack.Screen name={Names.MSDB_DEVICE_DETAILS} component={MobileSecurityDeviceDetails} />
    </Stack.Navigator>
  );
}
