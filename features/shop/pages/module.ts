import { NativeUrl } from "@quarvel/core/types";
import {
  ShopMakeoverCardName as Cards,
  ShopMakeoverStackScreenName as Screen,
  ShopMakeoverTemplateNames,
} from "@quarvel/features/shop/names";
import { lazyComponent, register } from "@quarvel/frame/register";
import { findStoreOptionsBuilder, innerHeader, landingHeader } from "./headers";

const placeholder = (name: keyof typeof import("./placeholders")) =>
  lazyComponent<object>(() => import("./placeholders").then((file) => file[name]));

const actionButtons = () => import("./wireless/ActionButtons");

export default {
  init() {
    register.headers({
      [Screen.SHOP_MAKEOVER_LANDING]: landingHeader,
      [Screen.SHOP_MAKEOVER_WIRELESS]: innerHeader("wireless"),
      [Screen.SHOP_MAKEOVER_INTERNET]: innerHeader("internet"),
    });
    register.screen(Screen.SHOP_MAKEOVER_FIND_A_STORE, {
      at: ["root", "tabs"],
      load: () => import("./plainPages").then((file) => file.ShopMakeoverFindAStorePage),
      header: findStoreOptionsBuilder,
    });
    register.screenLink(NativeUrl.FIND_STORE, Screen.SHOP_MAKEOVER_FIND_A_STORE);

    register.skeletonCard(
      Cards.SHOP_LANDING_CARD,
      () => import("./landing/ShopLandingCard"),
      placeholder("DefaultShopMakeoverLandingCardSkeleton"),
    );
    register.skeletonCard(
      Cards.SHOP_WIRELESS_ACTION_BUTTONS_CARD,
      () => actionButtons().then((file) => file.ActionButtonsCard),
      placeholder("ActionButtonsPlaceholder"),
    );
    register.skeletonCard(
      ShopMakeoverTemplateNames.SHOP_WIRELESS_ACTION_BUTTON_TEMPLATE,
      () => actionButtons().then((file) => file.SingleActionButtonCard),
      placeholder("SingleActionButtonPlaceholder"),
    );
    register.skeletonCard(Cards.SHOP_WIRELESS_COMBINED_CARD, () => import("./wireless/CombinedCard"));
    register.skeletonCard(Cards.SHOP_DEVICE_LAUNCH_CARD, () => import("./wireless/DeviceLaunchCard"));
    register.skeletonCard(
      Cards.SHOP_WIRELESS_PROMO_CAROUSEL_CARD,
      () => import("./wireless/ShopPromoCarousel"),
      placeholder("ShopPromoCarouselPlaceholder"),
    );
    register.skeletonCard(Cards.SHOP_FIND_STORE_BUTTON_CARD, () =>
      import("./store/FindStoreButton").then((file) => file.FindStoreButtonCard),
    );
    register.skeletonCard(
      Cards.SHOP_INTERNET_CONTENT_CARD,
      () => import("./internet/ShopInternetContentCard"),
      placeholder("ShopCardSkeleton"),
    );
  },
};
