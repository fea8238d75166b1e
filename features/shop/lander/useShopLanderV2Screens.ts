/*
 * Lists the lander's one stack screen, which opens the skeleton page with empty params.
 */
import { ShopLanderV2StackScreenNames } from "@quarvel/features/shop/names";
import { ShopLanderV2SkeletonPage } from "./ShopLanderV2SkeletonPage";

export const useShopLanderV2Screens = () => [
  {
    name: ShopLanderV2StackScreenNames.SHOP_LANDER_V2_LANDING,
    component: ShopLanderV2SkeletonPage,
    initialParams: {},
  },
];
