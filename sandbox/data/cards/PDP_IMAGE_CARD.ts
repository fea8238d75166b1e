/*
 * Supplies the address of the product picture, for guests too.
 */
import { forGuests } from "../../frame/routes";
import { pictureOf } from "../byod/productCards";

export default forGuests((call) => ({ imageUrl: pictureOf(call) }));
