import { TryQuarvelDashboardPageScreen } from "@quarvel/features/trial/names";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import type { TabStackProps } from "@quarvel/frame/navigation/tab-stacks";
import DashboardScreen from "./DashboardScreen";

const { TRY_QUARVEL_DASHBOARD } = TryQuarvelDashboardPageScreen;

const Stack = createAppStackNavigator();

/** The home tab of somebody whose trial runs. */
export default function TryQuarvelDashboardStackScreen({ getStackScreens }: TabStackProps) {
  return (
    <Stack.Navigator initialRouteName={TRY_QUARVEL_DASHBOARD}>
      <Stack.Screen name={TRY_QUARVEL_DASHBOARD} component={DashboardScreen} />
      {/* The dashboard is among the screens that all tabs share. */}
      {getStackScreens?.(Stack).filter(({ key }) => key !== TRY_QUARVEL_DASHBOARD)}
    </Stack.Navigator>
  );
}
