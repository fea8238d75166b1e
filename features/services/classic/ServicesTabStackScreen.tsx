/*
 * Sets up the stack behind the services tab: the tab's own page first, then the internet page,
 * then whatever screens the caller adds. The caller's function receives this Stack, so its screens
 * are built for the same navigator; without that function nothing is added.
 */
import { ServicesTabRoute } from "@quarvel/features/services/names";
import { text } from "@quarvel/features/services/texts";
import { lazyScreen } from "@quarvel/frame/navigation/screen-registry";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import type { TabStackProps } from "@quarvel/frame/navigation/tab-stacks";
import { ServicesTab } from "./ServicesTab";

/**
 * Created once for the module. Made inside the component, it would be a new navigator on each
 * render and lose its place.
 */
const Stack = createAppStackNavigator();

const ShopMakeoverInternetPage = lazyScreen<ScreenProps<"ShopMakeoverInternet">>(() =>
  import("@quarvel/features/shop/pages").then((room) => room.ShopMakeoverInternetPage),
);

/** The services tab of the older tab sets. The pages that its cards open register themselves as shared screens. */
export default function ServicesTabStackScreen({ getStackScreens }: TabStackProps) {
  return (
    <Stack.Navigator initialRouteName={ServicesTabRoute.MAIN_PAGE}>
      <Stack.Screen
        name={ServicesTabRoute.MAIN_PAGE}
        component={ServicesTab}
        options={() => ({
          title: text("services.title"),
          headerShown: true,
          headerBackButtonShown: false,
          headerButtonsOptions: { settings: { hideButton: true } },
        })}
      />
      <Stack.Screen name={ServicesTabRoute.SHOP_MAKEOVER_INTERNET} component={ShopMakeoverInternetPage} />
      {getStackScreens?.(Stack)}
    </Stack.Navigator>
  );
}
