/*
 * Hands the shop lander's header and its five cards to the app's registry when `init` is called.
 * Cards and placeholders are passed as functions that import them, so registering a card does not
 * load its code. The header is passed as a builder too.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { ShopLanderV2CardNames as Cards, ShopLanderV2StackScreenNames } from "@quarvel/features/shop/names";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { tabTitle } from "@quarvel/frame/navigation/tab-stacks";
import { lazyComponent, register } from "@quarvel/frame/register";

const hidden = { hideButton: true };

/**
 * A function and not a ready object, so the flag and the tab title are read when a header is built
 * and not when this module loads. With the flag off the title is undefined.
 */
const shopLanderV2OptionsBuilder = (): HeaderOptions => ({
  headerShown: true,
  headerTransparent: true,
  title: featureFlagsManager.getFeatureFlag("SVC_ENABLE_SHOP_LANDER_V2") ? tabTitle("Shop") : undefined,
  headerButtonsOptions: { cart: { hideButton: false }, search: hidden, chat: hidden },
});

/**
 * The name is checked against the exports of the placeholders module by a type-only import, so a
 * misspelt one fails to compile. The module itself is loaded only by the inner `import()`.
 */
const placeholder = (name: keyof typeof import("./cards/placeholders")) =>
  lazyComponent<object>(() => import("./cards/placeholders").then((file) => file[name]));

export const ShopLanderV2Module = {
  init() {
    register.headers({ [ShopLanderV2StackScreenNames.SHOP_LANDER_V2_LANDING]: shopLanderV2OptionsBuilder });
    register.skeletonCard(
      Cards.FIND_THE_PHONE_CARD,
      () => import("./cards/ShopLanderV2FindThePhoneCard"),
      placeholder("FindThePhoneCardSkeleton"),
    );
    register.skeletonCard(
      Cards.WAYS_TO_SAVE_CARD,
      () => import("./cards/ShopLanderV2WaysToSaveCard"),
      placeholder("WaysToSaveCardSkeleton"),
    );
    // `placeholder` looks only in this feature's own placeholders, so this one, which belongs to
    // the benefits feature, is wrapped by hand.
    register.skeletonCard(
      Cards.KINDREL_BENEFITS_CARD,
      () => import("./cards/ShopLanderV2KindrelBenefitsCard"),
      lazyComponent<object>(() =>
        import("@quarvel/features/benefits/placeholder").then((file) => file.KindrelBenefitsCardSkeleton),
      ),
    );
    register.skeletonCard(
      Cards.BUTTONS_COMBINED_CARD,
      () => import("./cards/ShopLanderV2CombinedServicesCard"),
      placeholder("CombinedServicesSkeleton"),
    );
    // Registered without a third argument: this card names no placeholder.
    register.skeletonCard(
      Cards.FIND_STORE_BUTTON_CARD,
      () => import("./cards/ShopLanderV2FindStoreButtonCard"),
    );
  },
};
