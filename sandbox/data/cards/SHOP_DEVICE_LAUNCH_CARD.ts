/*
 * Presents one device with its monthly price and tells the page whether the caller's cart already
 * holds it. Without a device on sale there is no card.
 */
import type { DeviceLaunchData } from "@quarvel/features/shop/pages";
import { speaking } from "../../frame/language";
import { forGuests } from "../../frame/routes";
import { cartOf } from "../shop/cart";
import { deviceOf, devicePictureUrl, devicesOnSale } from "../shop/catalogue/devices";
import { installmentOf } from "../shop/catalogue/items";
import { legalContainerUrl } from "../shop/legal";
import { toSite } from "../shop/links";

export default forGuests((call): { data: DeviceLaunchData } | undefined => {
  // The first entry counts as the newest, so the order of `devicesOnSale` decides what is
  // launched.
  const [newest] = devicesOnSale;
  if (!newest) return undefined;
  const say = speaking(call);
  // The installment is in cents, and two decimals are kept: 3000 becomes "30.00".
  const monthly = (installmentOf(newest) / 100).toFixed(2);
  // Items are compared by the device they resolve to, not by their own id. An item without a
  // device gives undefined and does not match.
  const isInCart = cartOf(call).lines.some(({ items }) =>
    items.some(({ id }) => deviceOf(id)?.id === newest.id),
  );
  return {
    data: {
      status: isInCart ? "POST_LAUNCH_IN_CART" : "POST_LAUNCH_NOT_IN_CART",
      eyebrow: say("Just arrived", "Recién llegado"),
      title: newest.name,
      subTitle: say(
        `Three cameras and a battery for two days, for $${monthly}/mo.`,
        `Tres cámaras y batería para dos días, por $${monthly}/mes.`,
      ),
      image: devicePictureUrl(call, newest),
      buttons: {
        buy: { title: say("Buy now", "Comprar"), ...toSite(call, "Buy now", "/buy/phones") },
        learnMore: { title: say("See deals", "Ver ofertas"), ...toSite(call, "See deals", "/deals") },
        goToCart: say("Go to cart", "Ir al carrito"),
      },
      legalContainerUrl: legalContainerUrl("device-launch"),
    },
  };
});
