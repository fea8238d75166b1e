/*
 * Opens the add-to-cart card to guests as well.
 */
import { forGuests } from "../../frame/routes";
import { addToCartCard } from "../byod/productCards";

export default forGuests(addToCartCard);
