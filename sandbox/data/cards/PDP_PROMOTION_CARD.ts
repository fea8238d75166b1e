import { forGuests } from "../../frame/routes";
import { promotions } from "../byod/productCards";

/** Each generation of the card reads its own field. */
export default forGuests((call) => ({ promoCard: promotions(call), data: promotions(call) }));
