/*
 * Registers addAddOns as the guest route that puts add-ons into the cart.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { addAddOns } from "../data/shop/addOnsPage";
import { defineGuestRoutes } from "../frame/routes";

const { baseUrl, addToCart } = QUERY_API_ROUTES.WIRELESS_ADD_ONS;

export default defineGuestRoutes({ [`POST ${baseUrl}/${addToCart}`]: addAddOns });
