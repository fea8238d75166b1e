/*
 * Joins the three pages of the older flow in one stack: categories, then validation, then the
 * product page.
 */
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { byodHeader } from "../headers";
import { useVisit } from "../useVisit";
import { ByodDeviceCategories } from "./ByodDeviceCategories";
import { ByodNativePdpPage } from "./ByodNativePdpPage";
import { ByodValidation } from "./ByodValidation";

const Stack = createAppStackNavigator();

/** A phone of one's own, from its kind to the cart, in the older look. */
export default function ByodStackNavigator({ route }: ScreenProps<"ByodStackNavigator">) {
  // The flow goes to the first page as its initial params. The validation page has none here: it
  // gets isNonWirelessUser from the navigate call in useNativeCategory, so a new flow value has to
  // be added there too.
  const flow = useVisit(route, "ByodDeviceCategories");
  return (
    <Stack.Navigator initialRouteName="ByodDeviceCategories" screenOptions={byodHeader}>
      <Stack.Screen name="ByodDeviceCategories" component={ByodDeviceCategories} initialParams={flow} />
      <Stack.Screen name="ByodValidation" component={ByodValidation} />
      <Stack.Screen name="ByodNativePDP" component={ByodNativePdpPage} />
    </Stack.Navigator>
  );
}
