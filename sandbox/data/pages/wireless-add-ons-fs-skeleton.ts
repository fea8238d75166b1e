/*
 * Exports an add-ons page with two extras and a price card.
 */
import { addOnsPage } from "../shop/addOnsPages";

export default addOnsPage(
  {
    extras: ["WIRELESS_ADD_ONS_INSURANCE_CARD", "WIRELESS_ADD_ONS_ACCESSORIES_CARD"],
    price: "WIRELESS_ADD_ONS_PRICE_CARD",
  },
  "DSAAL",
);
