/*
 * Registers the security add-on's details with the app: the screen that opens them and the card
 * that the skeleton page shows. Nothing is registered until `init` is called.
 */
import {
  BroadbandBasicVexlonDetailsNavigationPageName,
  VeloraVexlonDetailsSkeletonCards,
} from "@quarvel/features/broadband/names";
import { BroadbandAddonDetailsPageSkeletonLoader } from "@quarvel/features/broadband/placeholder";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { register } from "@quarvel/frame/register";

/** The page that asked for the details stays in view around them. */
const detailsOptions = (): HeaderOptions => ({
  headerShown: false,
  presentation: "transparentModal",
  animation: "none",
  cardStyle: { backgroundColor: "transparent" },
});

export const BroadbandModule = {
  init() {
    register.screen(BroadbandBasicVexlonDetailsNavigationPageName.BASIC_VEXLON_DETAILS, {
      at: "root",
      // The page is imported only when `load` is called, and its named export is picked from the
      // module. The card below is loaded in the same way, with the skeleton loader passed along.
      load: () =>
        import("./BroadbandBasicVexlonDetailsPage").then((file) => file.BroadbandBasicVexlonDetailsPage),
      header: detailsOptions,
    });
    register.skeletonCard(
      VeloraVexlonDetailsSkeletonCards.VELORA_VEXLON_DETAILS_CARD,
      () => import("./BroadbandVexlonDetailsCard").then((file) => file.BroadbandVexlonDetailsCard),
      BroadbandAddonDetailsPageSkeletonLoader,
    );
  },
};
