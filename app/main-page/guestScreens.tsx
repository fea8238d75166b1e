import { NavigationTabs } from "@quarvel/frame/navigation/screen-names";
import { type AnyStack, toScreenElements } from "@quarvel/frame/navigation/screen-registry";
import { getTabSharedScreens } from "@quarvel/frame/navigation/shared-screens";
import { MyQuarvelShopMakeoverTab } from "@quarvel/frame/navigation/tab-stacks";

const shop = { name: NavigationTabs.SHOP_MAKEOVER, component: MyQuarvelShopMakeoverTab };

/** What a guest without a home tab can reach beside the sign-in: the shop, and what every tab carries. */
export const getGuestScreens = (Stack: AnyStack) => [
  ...toScreenElements(Stack, [shop]),
  ...getTabSharedScreens(Stack),
];
