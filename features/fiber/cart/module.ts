/*
 * Ties the card names that the server's skeletons use to the components that draw them. Nothing is
 * imported until a card's loader is called, so registering costs little at the start. The address
 * cards that are given a placeholder are the first of their kind in the cart and in the checkout;
 * the other cards are registered without one.
 */
import {
  FiberCartSkeletonCards as Card,
  FIBER_CHECKOUT_DELIVERY_ADDRESS_CARD,
  FIBER_CHECKOUT_PRICE_CARD,
  FIBER_CHECKOUT_SERVICE_ADDRESS_CARD,
  FiberCardsFS,
} from "@quarvel/features/fiber/names";
import { FiberCartCardSkeletonLoader } from "@quarvel/features/fiber/placeholder";
import { register } from "@quarvel/frame/register";

/**
 * Several cards share each of these loaders. Repeated imports of a module yield the same instance,
 * so it is loaded once.
 */
const blocks = () => import("@quarvel/features/broadband/cart");
const items = () => import("./itemCards");
const addresses = () => import("@quarvel/features/broadband/checkout");

/** The cards of both carts and of the checkout. The first one's place holds the page open. */
const FiberCartModule = {
  init() {
    register.skeletonCard(
      Card.FIBER_CART_SERVICE_ADDRESS_CARD,
      () => blocks().then((room) => room.BroadbandCartServiceAddressCard),
      FiberCartCardSkeletonLoader,
    );
    register.skeletonCard(Card.FIBER_CART_DELIVERY_ITEMS_CARD, () =>
      items().then((file) => file.FiberCartDeliveryItemsCard),
    );
    register.skeletonCard(Card.FIBER_CART_INSTALLATION_ITEMS_CARD, () =>
      items().then((file) => file.FiberCartInstallationItemsCard),
    );
    register.skeletonCard(Card.FIBER_CART_ADDON_ITEMS_CARD, () =>
      blocks().then((room) => room.BroadbandCartAddonItemsCard),
    );
    // Uses the local wrapper, not the shared card directly: the wrapper clears the page's costs
    // when it unmounts, and without that the drawer would outlive the card.
    register.skeletonCard(Card.FIBER_CART_COST_SUMMARY_CARD, () =>
      import("./FiberCartCostSummaryCard").then((file) => file.FiberCartCostSummaryCard),
    );

    register.skeletonCard(FiberCardsFS.FIBER_CART_DELIVERY_ITEMS_CARD_FS, () =>
      items().then((file) => file.FiberCartDeliveryItemsCardFs),
    );
    register.skeletonCard(FiberCardsFS.FIBER_CART_INSTALLATION_ITEMS_CARD_FS, () =>
      items().then((file) => file.FiberCartInstallationItemsCardFS),
    );
    register.skeletonCard(FiberCardsFS.FIBER_CART_ADDON_ITEMS_CARD_FS, () =>
      blocks().then((room) => room.BroadbandCartAddonItemsCardFs),
    );

    register.skeletonCard(
      FIBER_CHECKOUT_SERVICE_ADDRESS_CARD,
      () => addresses().then((room) => room.BroadbandCheckoutServiceAddressCard),
      FiberCartCardSkeletonLoader,
    );
    register.skeletonCard(FIBER_CHECKOUT_DELIVERY_ADDRESS_CARD, () =>
      addresses().then((room) => room.BroadbandCheckoutDeliveryAddressCard),
    );
    // This card draws nothing itself, but without it the payment bar would have neither amounts
    // nor a link.
    register.skeletonCard(FIBER_CHECKOUT_PRICE_CARD, () =>
      import("./FiberCheckoutPriceCard").then((file) => file.FiberCheckoutPriceCard),
    );
  },
};

export default FiberCartModule;
