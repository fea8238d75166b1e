export { cartModule } from "./cartModule";
export {
  CART_ITEMS_ERROR_COUNTER,
  INITIAL_CART_ITEMS_COUNTER,
  selectCartItemsCount,
  selectCartSummaryPageURL,
} from "./state";
