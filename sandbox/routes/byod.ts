/*
 * Ties the bring-your-own-device routes to their answers, for guests too.
 */
import { API_ROUTES, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { categories, deviceInfo, fulfillments, planGroupOf, simInfo } from "../data/byod/flow";
import { defineGuestRoutes } from "../frame/routes";

const { getFulfillments, getPlanGroupId, getSimInfo } = API_ROUTES.BRING_YOUR_DEVICE;
/**
 * Renamed to info because deviceInfo is already the imported handler. These paths need baseUrl in
 * front.
 */
const { baseUrl, deviceCategories, deviceInfo: info } = QUERY_API_ROUTES.BRING_YOUR_DEVICE;

export default defineGuestRoutes({
  [`GET ${baseUrl}/${deviceCategories}`]: categories,
  [`GET ${baseUrl}/${info}`]: deviceInfo,
  [`GET ${getFulfillments}`]: fulfillments,
  // simInfo is a ready value and not a handler, hence the function around it.
  [`GET ${getSimInfo}`]: () => simInfo,
  [`GET ${getPlanGroupId}`]: planGroupOf,
});
