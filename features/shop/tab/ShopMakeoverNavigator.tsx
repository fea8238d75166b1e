/*
 * Assembles the screen stack of the shop tab from feature flags. One flag picks both the set of
 * landing screens and the route the stack starts on, so the two change together. Another swaps the
 * makeover pages for their skeleton versions. The hooks at the bottom return lists of screen
 * entries, which the navigator joins and turns into elements before it adds the screens handed in
 * by the tab's owner and those shared between tabs.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useShopLanderV2Screens } from "@quarvel/features/shop/lander";
import {
  ShopMakeoverStackScreenName as Screen,
  ShopLanderV2StackScreenNames,
} from "@quarvel/features/shop/names";
import {
  ShopMakeoverInternetPage,
  ShopMakeoverInternetSkeletonPage,
  ShopMakeoverLandingPage,
  ShopMakeoverLandingSkeletonPage,
  ShopMakeoverWirelessPage,
  ShopMakeoverWirelessSkeletonPage,
} from "@quarvel/features/shop/pages";
import { lazyScreen, type ScreenEntry, toScreenElements } from "@quarvel/frame/navigation/screen-registry";
import { getZidaruduTabSharedScreens } from "@quarvel/frame/navigation/shared-screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import type { TabStackProps } from "@quarvel/frame/navigation/tab-stacks";

const Stack = createAppStackNavigator();

/**
 * Created once, outside the component: a new component type on each render would make React mount
 * the screen afresh.
 */
const GuestOptions = lazyScreen(() => import("@quarvel/features/more").then((room) => room.GuestOptions));

/** The shop tab: the lander, or the older landing and wireless pages. Both lead to the internet page. */
export default function ShopMakeoverNavigator({ getStackScreens }: TabStackProps) {
  const hasLander = useFeatureFlagEnabled("SVC_ENABLE_SHOP_LANDER_V2");
  const shared = useSharedScreens();
  // Both lists are built whatever the flag says, because React needs the same hooks in the same
  // order on every render.
  const lander = useShopLanderV2Screens();
  const makeover = useShopMakeoverScreens();
  // React Navigation reads the initial route when the navigator mounts, so a flag that flips later
  // does not move the customer by itself.
  const first = hasLander
    ? ShopLanderV2StackScreenNames.SHOP_LANDER_V2_LANDING
    : Screen.SHOP_MAKEOVER_LANDING;
  return (
    <Stack.Navigator initialRouteName={first}>
      {toScreenElements(Stack, [
        { name: Screen.GUEST_OPTIONS, component: GuestOptions },
        ...shared,
        ...(hasLander ? lander : makeover),
      ])}
      {getStackScreens?.(Stack)}
      {getZidaruduTabSharedScreens(Stack)}
    </Stack.Navigator>
  );
}

const useInitialParams = () => ({
  addHeaderHeightPadding: useFeatureFlagEnabled("SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER"),
});

const useIsSkeleton = () => useFeatureFlagEnabled("SVC_USE_NEW_SKELETON_SHOP_MAKEOVER");

function useSharedScreens(): ScreenEntry[] {
  const component = useIsSkeleton() ? ShopMakeoverInternetSkeletonPage : ShopMakeoverInternetPage;
  return [{ name: Screen.SHOP_MAKEOVER_INTERNET, component, initialParams: useInitialParams() }];
}

/**
 * Only the wireless entry gets the header padding parameter; the landing entry is registered
 * without initial parameters.
 */
function useShopMakeoverScreens(): ScreenEntry[] {
  const isSkeleton = useIsSkeleton();
  return [
    {
      name: Screen.SHOP_MAKEOVER_LANDING,
      component: isSkeleton ? ShopMakeoverLandingSkeletonPage : ShopMakeoverLandingPage,
    },
    {
      name: Screen.SHOP_MAKEOVER_WIRELESS,
      component: isSkeleton ? ShopMakeoverWirelessSkeletonPage : ShopMakeoverWirelessPage,
      initialParams: useInitialParams(),
    },
  ];
}
