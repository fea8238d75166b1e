import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { UnsupportedCustomerHandOffScreenName } from "./screenNames";
import { UnsupportedCustomerHandOffModal } from "./UnsupportedCustomerHandOffModal";

const Stack = createAppStackNavigator();

export function UnsupportedCustomerNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen
        name={UnsupportedCustomerHandOffScreenName.UNSUPPORTED_CUSTOMER_HANDOFF_MODAL}
        component={UnsupportedCustomerHandOffModal}
      />
    </Stack.Navigator>
  );
}
