/*
 * Serves the categories and the catalogue of new devices. Both category paths share one handler,
 * as do the GET and the POST of the device selection, so a change to a handler shows on both its
 * routes. The sandbox route merges its body into what wantedCatalogue returns.
 */
import { API_ROUTES, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { deviceCatalogue, wantedCatalogue } from "../data/new-device/catalogue";
import { deviceCategories } from "../data/new-device/categories";
import { defineGuestRoutes } from "../frame/routes";

const { DEVICE_UPGRADE } = API_ROUTES;
const { BUY_A_NEW_DEVICE } = QUERY_API_ROUTES;

export default defineGuestRoutes({
  [`GET ${BUY_A_NEW_DEVICE.baseUrl}/${BUY_A_NEW_DEVICE.deviceCategories}`]: deviceCategories,
  [`GET ${BUY_A_NEW_DEVICE.baseUrl}/${BUY_A_NEW_DEVICE.agnosticCategories}`]: deviceCategories,
  [`GET ${DEVICE_UPGRADE.baseUrl}/${BUY_A_NEW_DEVICE.deviceSelection}`]: deviceCatalogue,
  [`POST ${DEVICE_UPGRADE.baseUrl}/${DEVICE_UPGRADE.deviceSelection}`]: deviceCatalogue,

  /** A catalogue of any length: { count: 300 } */
  "POST /sandbox/catalogue": (call) => Object.assign(wantedCatalogue(call), call.body),
});
