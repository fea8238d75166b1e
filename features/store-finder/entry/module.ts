/*
 * Registers the store finder card and the store details screen when init is called. Their code
 * comes through dynamic imports, so it is not loaded along with this module.
 */
import { ShopMakeoverCardName, ShopMakeoverStackScreenName } from "@quarvel/features/shop/names";
import { lazyComponent, register } from "@quarvel/frame/register";
import { title } from "./titles";

export default {
  init() {
    register.skeletonCard(
      ShopMakeoverCardName.SHOW_NEW_FIND_A_STORE,
      () => import("./StoreFinder"),
      lazyComponent<object>(() =>
        import("@quarvel/features/store-finder/placeholder").then((room) => room.StoreFinderPlaceholder),
      ),
    );
    register.screen(ShopMakeoverStackScreenName.SHOP_MAKEOVER_STORE_DETAILS, {
      at: ["root", "tabs"],
      // An import gives the whole module, so the named component has to be picked out of it.
      load: () => import("@quarvel/features/store-finder/details").then((room) => room.StoreDetails),
      header: () => ({
        title: title("storeFinderTitles.details"),
        headerShown: true,
        headerRightShown: false,
        headerBackButtonOptions: { labelVisible: false },
      }),
    });
  },
};
