/*
 * Sets up the screens from the categories through the device list to the configuration. The
 * route's params reach the categories in two ways: those of the first render as initial params,
 * later ones through a navigation that the effect makes.
 */
import { useConst } from "@quarvel/core/utils/hooks";
import { BuyANewDeviceStackScreenName as Names } from "@quarvel/features/buying/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { useEffect } from "react";
import { DeviceSelection } from "./catalogue/DeviceSelection";
import { BuyANewDeviceCategories } from "./categories/BuyANewDeviceCategories";
import { BuyNewDeviceCategoriesFS } from "./categories/BuyNewDeviceCategoriesFS";
import { DeviceConfiguration } from "./configuration/DeviceConfiguration";
import { categoriesScreen } from "./headers";

/**
 * Created once for the module. Inside the component each render would make a new navigator type,
 * and React would mount its screens anew.
 */
const Stack = createAppStackNavigator();

/** From a category to a phone on a new line. What a link has brought goes along to the categories. */
export function BuyANewDeviceStack({ route: { params } }: Pick<ScreenProps<"BuyANewDevice">, "route">) {
  // Params that hold "screen" address a nested screen, as React Navigation does it, so they are no
  // visit.
  const visit = params && !("screen" in params) ? params : undefined;
  const firstVisit = useConst(() => visit);
  // The comparison is by reference. On mounting both are the same object and nothing happens; a
  // later object counts as new even with equal contents.
  useEffect(() => {
    // A link that comes while the flow is open begins it again.
    if (visit && visit !== firstVisit) rootNavigation.navigate(categoriesScreen(), visit);
  }, [visit, firstVisit]);
  return (
    <Stack.Navigator initialRouteName={useConst(categoriesScreen)}>
      <Stack.Screen
        name={Names.BUY_A_NEW_DEVICE_CATEGORIES}
        component={BuyANewDeviceCategories}
        initialParams={firstVisit}
      />
      <Stack.Screen
        name={Names.BUY_A_NEW_DEVICE_CATEGORIES_FS}
        component={BuyNewDeviceCategoriesFS}
        initialParams={firstVisit}
      />
      <Stack.Screen name={Names.DEVICE_SELECTION} component={DeviceSelection} />
      <Stack.Screen name={Names.DEVICE_CONFIGURATION} component={DeviceConfiguration} />
    </Stack.Navigator>
  );
}
