/*
 * Exports the shop's ShopMakeoverWireless page after passing it through asSkeleton.
 */
import { asSkeleton, shopPages } from "../shop/pages";

export default asSkeleton(shopPages.ShopMakeoverWireless);
