/*
 * Builds a stack of three screens that leads from the kind of phone, through its ID numbers, to
 * the product page. What the visit brings enters at the first screen only; the later ones get
 * their params from whoever navigates to them.
 */
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { byodHeader } from "../headers";
import { useVisit } from "../useVisit";
import { ByodDeviceCategoriesFS } from "./ByodDeviceCategoriesFS";
import { DeviceValidationFS } from "./DeviceValidationFS";
import { NewByodNativePDPPage } from "./NewByodNativePDPPage";

const Stack = createAppStackNavigator();

/** A phone of one's own, from its kind to the cart, in the newer look. */
export default function ByodStackNavigatorFS({ route }: ScreenProps<"ByodStackNavigator">) {
  // The first screen's name appears here, in initialRouteName and on the screen that takes flow as
  // its params; the three have to stay the same.
  const flow = useVisit(route, "ByodDeviceCategoriesFS");
  return (
    <Stack.Navigator initialRouteName="ByodDeviceCategoriesFS" screenOptions={byodHeader}>
      <Stack.Screen name="ByodDeviceCategoriesFS" component={ByodDeviceCategoriesFS} initialParams={flow} />
      <Stack.Screen name="ByodValidationFS" component={DeviceValidationFS} />
      <Stack.Screen name="ByodNativePDP" component={NewByodNativePDPPage} />
    </Stack.Navigator>
  );
}
