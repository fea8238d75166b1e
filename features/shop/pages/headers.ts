import { featureFlagsManager } from "@quarvel/core/flags";
import type { HeaderBuilder, HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { title } from "./titles";

const hidden = { hideButton: true };
const shown = { hideButton: false };

/** The pages make room for the ribbon themselves. */
const isRibbon = () => featureFlagsManager.getFeatureFlag("SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER");

/** A guest's settings hold the way to sign in. */
export const landingHeader: HeaderBuilder<"ShopMakeoverLanding"> = ({ route }) => ({
  title: title("shopTitles.landing"),
  headerShown: true,
  headerBackButtonOptions: { labelVisible: false },
  headerButtonsOptions: {
    cart: shown,
    kindrel: hidden,
    chat: hidden,
    settings: { hideButton: !route.params?.isGuest },
  },
});

/** The way back, and the cart. */
export const innerHeader = (page: "wireless" | "internet") => (): HeaderOptions => ({
  title: title(`shopTitles.${page}`),
  headerShown: true,
  headerTransparent: isRibbon(),
  headerBackButtonOptions: { labelVisible: false },
  headerButtonsOptions: {
    cart: shown,
    profile: hidden,
    messageCenter: hidden,
    search: hidden,
    chat: hidden,
    kindrel: hidden,
    settings: hidden,
  },
});

/** The finder with the map has a header of its own. */
export function findStoreOptionsBuilder(): HeaderOptions {
  const isMap = featureFlagsManager.getFeatureFlag("SVC_ENABLE_FIND_STORE_FS");
  return {
    title: title("shopTitles.store"),
    headerShown: !isMap,
    shouldReplaceHeader: isMap,
    headerRightShown: false,
    headerBackButtonOptions: { labelVisible: false },
  };
}
