import { featureFlagsManager } from "@quarvel/core/flags";
import { ShopMakeoverCardName, ShopMakeoverStackScreenName } from "@quarvel/features/shop/names";
import { lazyComponent, register } from "@quarvel/frame/register";
import { title } from "./titles";

export default {
  init() {
    // Both finders draw the same card.
    if (featureFlagsManager.getFeatureFlag("SVC_ENABLE_FIND_STORE_FS")) {
      register.skeletonCard(
        ShopMakeoverCardName.SHOW_NEW_FIND_A_STORE,
        () => import("@quarvel/features/store-finder/map-finder").then((room) => room.FindStoreFSPage),
        lazyComponent<object>(() =>
          import("@quarvel/features/store-finder/placeholder").then((room) => room.ShimmerSkeletonPage),
        ),
      );
    } else {
      register.skeletonCard(ShopMakeoverCardName.SHOW_NEW_FIND_A_STORE, () =>
        import("@quarvel/features/store-finder/list-finder").then((room) => room.NewFindAStore),
      );
    }
    register.screen(ShopMakeoverStackScreenName.SHOP_MAKEOVER_STORE_DETAILS, {
      at: ["root", "tabs"],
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
