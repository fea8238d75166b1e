/*
 * Makes the shop tab known to the app at start: its stack, the link that leads to it, and the
 * screens that belong under it.
 */
import { NativeUrl } from "@quarvel/core/types";
import {
  ShopMakeoverStackScreenName as Screen,
  ShopLanderV2CardNames,
  ShopLanderV2StackScreenNames,
} from "@quarvel/features/shop/names";
import { registerScreenParent } from "@quarvel/frame/navigation/root";
import { ZidaruduTabScreenName } from "@quarvel/frame/navigation/screen-names";
import { register } from "@quarvel/frame/register";

export default {
  init() {
    // The import sits inside a function, so the navigator's code is not loaded together with this
    // module.
    register.tabStack("shop", () => import("./ShopMakeoverNavigator"), [
      ShopLanderV2CardNames.FIND_THE_PHONE_CARD,
      ShopLanderV2CardNames.WAYS_TO_SAVE_CARD,
    ]);
    register.screenLink(NativeUrl.SHOP, ZidaruduTabScreenName.SHOP);
    // Names the landing screens of both variants, since the flag that chooses between them is only
    // read when the navigator renders.
    registerScreenParent(
      ZidaruduTabScreenName.SHOP,
      ShopLanderV2StackScreenNames.SHOP_LANDER_V2_LANDING,
      Screen.SHOP_MAKEOVER_LANDING,
      Screen.SHOP_MAKEOVER_WIRELESS,
      Screen.SHOP_MAKEOVER_INTERNET,
    );
  },
};
