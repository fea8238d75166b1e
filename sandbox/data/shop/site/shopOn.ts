import { speaking } from "../../../frame/language";
import type { GuestCall } from "../../../frame/routes";
import { SITE_ROOT } from "../../web/sitePages";
import { cartPage } from "./cartPage";
import { checkoutPage } from "./checkoutPage";
import { ordersPage } from "./ordersPage";
import { CART_PATH, CHECKOUT_PATH, ORDERS_PATH } from "./parts";
import { shelfOn } from "./shelf";

/** What the shop shows on a page of the site: a shelf, the cart, the checkout, the orders or nothing. */
export function shopOn(call: GuestCall, path: string): string {
  const { customer } = call;
  if (path === CART_PATH) return cartPage(call);
  if (path === CHECKOUT_PATH) return checkoutPage(call);
  if ([ORDERS_PATH, "/buy/order-status"].includes(path))
    return customer ? ordersPage({ ...call, customer }) : "";
  if (path === "/deals") return wayToPhones(call);
  return shelfOn(call, path);
}

const wayToPhones = ({ language }: GuestCall) =>
  `<p><a class="button" href="${SITE_ROOT[language]}/buy/phones">${speaking({ language })("See phones", "Ver teléfonos")}</a></p>`;
