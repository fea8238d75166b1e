/*
 * Routes the checks of a brought device's IMEI and EID, the cart status and the booking of a new
 * line. Both paths that add to the cart end in bookNewLine, so a change there affects both.
 */
import { API_EXPERIENCE, API_ROUTES, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { bookNewLine, cartStatus, checkEid, checkImei } from "../data/shop/newLines";
import { defineGuestRoutes } from "../frame/routes";

const { BRING_YOUR_DEVICE } = API_ROUTES;
const { BUY_A_NEW_DEVICE } = QUERY_API_ROUTES;

export default defineGuestRoutes({
  [`POST ${BRING_YOUR_DEVICE.validateImei}`]: checkImei,
  [`POST ${BRING_YOUR_DEVICE.validateEid}`]: checkEid,
  [`POST ${BRING_YOUR_DEVICE.addToCart}`]: bookNewLine,
  [`GET ${BUY_A_NEW_DEVICE.baseUrl}/${BUY_A_NEW_DEVICE.checkCartStatus}`]: cartStatus,
  [`POST ${API_EXPERIENCE}/v1/${BUY_A_NEW_DEVICE.addToCartDirect}`]: bookNewLine,
});
