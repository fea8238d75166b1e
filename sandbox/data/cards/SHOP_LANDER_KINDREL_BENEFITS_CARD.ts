import { guarded } from "../../frame/guards";
import { forGuests } from "../../frame/routes";
import benefitsCard from "./KINDREL_BENEFITS_CARD";

/** It comes in one request with cards that guests see too. */
export default forGuests((call) => (call.customer ? guarded(benefitsCard, call) : {}));
