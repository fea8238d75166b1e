import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { WalStackScreenName } from "../names";
import { WalLanderPage } from "./WalLanderPage";

const Stack = createAppStackNavigator();

export default function WalNavigator({ route }: ScreenProps<"WAL_STACK_NAVIGATOR">) {
  const { ban, deviceCTN } = route.params ?? {};
  return (
    <Stack.Navigator
      initialRouteName={WalStackScreenName.WAL_LANDER_PAGE}
      screenOptions={{ headerShown: false }}
    >
      <Stack.Screen
        name={WalStackScreenName.WAL_LANDER_PAGE}
        component={WalLanderPage}
        initialParams={{ ban, deviceCTN }}
        // A link to another account changes this stack's parameters, but not those of a screen that is open.
        navigationKey={`account-${ban}`}
      />
    </Stack.Navigator>
  );
}
