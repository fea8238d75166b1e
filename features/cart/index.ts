export { cartModule } from "./cartModule";
export { type CartLine, type CartMetaData, completeCart, getCartMetaData } from "./cartService";
export { openWebView } from "./openWebView";
export {
  CART_ITEMS_ERROR_COUNTER,
  INITIAL_CART_ITEMS_COUNTER,
  selectCartItemsCount,
  selectCartLines,
  selectCartSummaryPageURL,
} from "./state";
