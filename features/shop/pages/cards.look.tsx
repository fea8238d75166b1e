/*
 * Scenes that each render a single shop card with the "new" flag set; the buttons also get a
 * customer.
 */
import { renderCard, type Scenes } from "@quarvel/testing/screens";

export default {
  buttons: () => renderCard("SHOP_WIRELESS_ACTION_BUTTONS_CARD", { customer: "jane", flagSet: "new" }),
  launch: () => renderCard("SHOP_DEVICE_LAUNCH_CARD", { flagSet: "new" }),
  carousel: () => renderCard("SHOP_WIRELESS_PROMO_CAROUSEL_CARD", { flagSet: "new" }),
} satisfies Scenes;
